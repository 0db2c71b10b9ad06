import { navigationService } from '@/core/navigation/navigation-service'
import type { ScreenResult } from '@/core/navigation/route-params'
import { ROUTES, type RouteName } from '@/core/navigation/routes'

/** Tells the chapter how the page above it ended; only a finished one lets it go on. */
export const returnToChapter = (route: RouteName, finished: boolean) =>
  navigationService.navigate<string>(ROUTES.CHAPTER, { result: { finished, route } satisfies ScreenResult })
