import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES, type RouteName } from '@/core/navigation/routes'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { REFLECTION_TYPES } from '@/features/journal/state/constants'
import { DAY_SUBJECT, transformReflectionForCreate } from '@/features/journal/state/drafts'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

const { reflection_type: TYPE, source } = AP.REFLECTION.start.success
const FINISHED_ROUTES: RouteName[] = [ROUTES.REFLECTION_LIST]

/** Opens the wizard for the day or for the given habit. */
export const useWriteReflection = (badgeType: string, userHabit: UserHabitMerged | null) =>
  useLatestCallback(() => {
    const track = (params: object) =>
      trackEvent(AC.REFLECTION, AE.REFLECTION.start.success, { ...params, source: source.tracking })

    if (badgeType === REFLECTION_TYPES.DAILY) {
      track({ reflection_type: TYPE.day })
      const data = transformReflectionForCreate(DAY_SUBJECT)
      return navigationService.navigate(ROUTES.REFLECTION_SETTINGS_DAY, { data, finishedRoutes: FINISHED_ROUTES })
    }
    if (!userHabit) return
    const data = transformReflectionForCreate(userHabit)
    track({
      reflection_type: badgeType === REFLECTION_TYPES.ROUTINE ? TYPE.routine : TYPE.habit,
      habit_id: data.habit_id,
      custom: data.is_custom,
    })
    navigationService.navigate(ROUTES.REFLECTION_SETTINGS_HABIT, {
      data,
      from: ROUTES.TODAY,
      finishedRoutes: FINISHED_ROUTES,
    })
  })
