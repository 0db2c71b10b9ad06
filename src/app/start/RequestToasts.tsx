import { lazy, Suspense } from 'react'
import { selectAreLogsShown } from '@/core/remote-config/selectors'
import { useAppSelector } from '@/core/store/hooks'

/** If the code cannot be loaded, nothing is shown. */
const ToastsComponent = lazy(() =>
  import('@/features/developer-tools/components/ToastsComponent').then(
    file => ({ default: file.ToastsComponent }),
    () => ({ default: () => null }),
  ),
)

/** For developers who have switched on the request log. Nobody else loads the code. */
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
