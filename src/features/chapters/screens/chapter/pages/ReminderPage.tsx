import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AE } from '@/core/analytics/names'
import { TIME_FORMAT } from '@/core/dates/constants'
import { formatDate } from '@/core/dates/date'
import { timeAddition } from '@/core/dates/time'
import { useAppSelector } from '@/core/store/hooks'
import type { PageContents } from '@/features/courses/state/page-records'
import { useSelectCurrentUserHabit } from '@/features/habits/state/description-hooks'
import { usePermissionRequest } from '@/features/reminders/components/use-permission-request'
import { NOTIFICATION_EVENT_SOURCES } from '@/features/reminders/state/constants'
import { IS_IOS } from '@/platform/device/os'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { DateTimePicker } from '@/ui/pickers/DateTimePicker'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { WheelPage } from '../../../components/WheelPage'
import { trackCourseEventWithCheck } from '../../../state/course-events'
import { HourWindow } from './HourWindow'
import type { PageProps } from './page-props'

const EVENTS = AE.COURSE.reminder
const GLOW = getColorAlpha(COLORS.LIGHT_PEACH, 0.55)

/** Asks for the time of a reminder: for the course, the daily journal or the habit's journal. */
export function ReminderPage({ data, userHabitId, onNext, onSkip, ...page }: PageProps<'reminder'>) {
  const { title, notification_type } = data.content
  const [time, setTime] = useState(useStartTime(data.content, userHabitId) || WHEEL_START)
  const permission = usePermissionRequest(NOTIFICATION_EVENT_SOURCES.COURSE)

  const habit = useSelectCurrentUserHabit(userHabitId)
  const track = useLatestCallback((event: string) =>
    trackCourseEventWithCheck(event, {
      habit_id: habit?.habit_id ?? null,
      custom: Boolean(habit?.is_custom),
      reminder_type: notification_type,
    }),
  )
  useEffect(() => track(EVENTS.open), [track, data.id])

  const remind = async () => {
    let isExplained = false
    const answer = await permission.request(() => (isExplained = IS_IOS))
    if (isExplained && answer !== 'allowed') return
    // Opening the phone's settings has its own event.
    if (!isExplained) track(EVENTS.success)
    await onNext({ draft: { time } })
  }
  const skip = () => {
    track(EVENTS.skip)
    return onSkip()
  }
  const wheel = (
    <View style={styles.wheel}>
      {(title ?? '').length <= TWO_LINES && <HourWindow time={time} />}
      <View style={styles.glow} />
      <DateTimePicker
        mode={DateTimePicker.MODE.TIME}
        selectTime={time}
        height={dh(160)}
        colorCurrentRow={COLORS.WHITE}
        onChange={date => setTime(formatDate(date, TIME_FORMAT))}
      />
    </View>
  )
  return (
    <>
      <WheelPage {...page} title={title} wheel={wheel} crossing={0} onNext={remind} onSkip={skip} />
      {permission.dialog}
    </>
  )
}

const USUAL_TIME = '10:00'
const WHEEL_START = '20:00'
/** For longer titles there is no space for the picture. */
const TWO_LINES = 50

const styles = StyleSheet.create({
  wheel: { alignSelf: 'center', width: dw(300), gap: dh(20) },
  // Makes the white lines of the wheel visible.
  glow: {
    position: 'absolute',
    bottom: dh(45),
    alignSelf: 'center',
    width: dw(190),
    height: dh(70),
    borderRadius: dh(35),
    backgroundColor: GLOW,
    boxShadow: `0px 0px ${dh(45)}px ${dh(25)}px ${GLOW}`,
  },
})

/** The current time of this reminder, or a suitable default. */
function useStartTime({ notification_type, picker_time }: PageContents['reminder'], userHabitId: number) {
  const habit = useSelectCurrentUserHabit(userHabitId)
  const { back_to_course_reminder_time, daily_reflection_reminder_time } = useAppSelector(state => state.user)
  switch (notification_type) {
    case 'habit_reflection':
      return habit?.reflection_reminder_time || (habit?.time ? timeAddition('01:00', habit.time) : USUAL_TIME)
    case 'back_to_course':
      return back_to_course_reminder_time || picker_time
    case 'daily_reflection':
      return daily_reflection_reminder_time || picker_time
    default:
      return picker_time
  }
}
