import { isNumber, listOf, mapOf, recordOf } from '@/core/store/shapes'

export const milestones = mapOf(recordOf({ days_streak: isNumber, milestone: isNumber }))
export const milestoneDays = listOf(isNumber)
