import { lazy, Suspense, type ComponentType } from 'react'
import { isReadyApplication } from '@/core/app-status/readiness'
import { selectAreLogsShown } from '@/core/remote-config/selectors'
import { useAppSelector } from '@/core/store/hooks'
import { whenCalm } from '@/platform/app-life/idle'

/** Loading fails in browsers only, without a connection. The app works without these components. */
const lazyOrNothing = (load: () => Promise<ComponentType>) =>
  lazy(async () => ({ default: await load().catch(() => () => null) }))

/** Can open above many screens. Their code is loaded once the first screen is ready for use. */
const RatingDialogs = lazyOrNothing(async () => {
  await isReadyApplication()
  await whenCalm()
  return (await import('@/features/ratings/components/RatingDialogs')).RatingDialogs
})

/** For developers who have switched on the request log. Nobody else loads the code. */
const ToastsComponent = lazyOrNothing(
  async () => (await import('@/features/developer-tools/components/ToastsComponent')).ToastsComponent,
)

export function LaterDialogs() {
  const areLogsShown = useAppSelector(selectAreLogsShown)
  return (
    <>
      <Suspense>
        <RatingDialogs />
      </Suspense>
      <Suspense>{areLogsShown && <ToastsComponent />}</Suspense>
    </>
  )
}
