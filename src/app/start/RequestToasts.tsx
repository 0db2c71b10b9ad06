import { lazy, Suspense } from 'react'
import { selectAreLogsShown } from '@/core/remote-config/selectors'
import { useAppSelector } from '@/core/store/hooks'

/** The app goes on without them where they cannot be fetched. */
const ToastsComponent = lazy(() =>
  import('@/features/developer-tools/components/ToastsComponent').then(
    file => ({ default: file.ToastsComponent }),
    () => ({ default: () => null }),
  ),
)

/** For developers who have switched on the log. Nobody else fetches the code. */
export function RequestToasts() {
  const areLogsShown = useAppSelector(selectAreLogsShown)
  return (
    areLogsShown && (
      <Suspense>
        <ToastsComponent />
      </Suspense>
    )
  )
}
