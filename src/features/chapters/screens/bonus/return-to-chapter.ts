import { navigationService } from '@/core/navigation/navigation-service'
import type { ScreenResult } from '@/core/navigation/route-params'
import { ROUTES, type RouteName } from '@/core/navigation/routes'

/** Returns to the chapter with a result. The chapter only continues if `finished` is true. */
export const returnToChapter = (route: RouteName, finished: boolean) =>
  navigationService.navigate<string>(ROUTES.CHAPTER, { result: { finished, route } satisfies ScreenResult })
