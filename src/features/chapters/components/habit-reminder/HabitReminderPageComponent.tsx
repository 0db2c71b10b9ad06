import { useRef, useState } from 'react'
import { TIME_FORMAT } from '@/core/dates/constants'
import { formatDate } from '@/core/dates/date'
import { timeSubtraction } from '@/core/dates/time'
import type { PageContents } from '@/features/courses/state/page-records'
import type { PageDraft, PageDraftContent } from '@/features/courses/state/records'
import { useSelectCurrentUserHabit } from '@/features/habits/state/description-hooks'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { usePermissionRequest } from '@/features/reminders/components/use-permission-request'
import { NOTIFICATION_EVENT_SOURCES } from '@/features/reminders/state/constants'
import { IS_IOS } from '@/platform/device/os'
import { FullScreenLoaderComponent } from '@/ui/animations/FullScreenLoaderComponent'
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time'
import { DateTimePicker } from '@/ui/pickers/DateTimePicker'
import { useIsHere } from '@/ui/screens/use-is-here'
import { dw } from '@/ui/theme/dimensions'
import { WheelPage, type WheelPageProps } from '../WheelPage'
import { CardComponent } from './CardComponent'
import { SkipHabitReminderModalComponent } from './SkipHabitReminderModalComponent'
import { useReminderEvents } from './use-reminder-events'

type Props = Omit<WheelPageProps, 'onNext' | 'onSkip'> & {
  data: { content: PageContents['habit_reminder'] }
  draft?: PageDraft | null
  userHabitId: number
  /** Where the reminder is set, for events. Without it no events are sent. */
  getCourseEventParams?: () => { sourceHabitReminder: string } | undefined
  onNext: (result: { draft: PageDraftContent }) => unknown
}

const REMIND_BEFORE = '00:10'
const USUAL_TIME = '10:00'

const suggestTime = (habit: UserHabitMerged | null) =>
  (habit?.time && timeSubtraction(REMIND_BEFORE, habit.time)) || habit?.reminder_time || USUAL_TIME

/** Asks for the time of the habit's reminder and the permission. Skipping needs a confirmation. */
export function HabitReminderPageComponent(props: Props) {
  const { data, draft, userHabitId, getCourseEventParams, onNext, ...page } = props
  const { title, subtitle, hidden_card } = data.content
  const habit = useSelectCurrentUserHabit(userHabitId)
  const [time, setTime] = useState(() => draft?.content.time || suggestTime(habit))
  const [isSkipping, setIsSkipping] = useState(false)
  const afterDialog = useRef<() => void>(undefined)
  const permission = usePermissionRequest(NOTIFICATION_EVENT_SOURCES.HABIT)
  const events = useReminderEvents(habit, getCourseEventParams)
  const { isLong, run } = useOneAtATime()
  const isHere = useIsHere()

  const finish = (has_notify: boolean) => onNext({ draft: { has_notify, time, id: draft?.content.id } })
  const remind = () =>
    run(async () => {
      events.trackSuccess()
      // Skips the explanation if the system's dialog was just refused.
      const answer = await permission.request(
        ({ skipNotificationPermissionsModal }) => IS_IOS && !skipNotificationPermissionsModal,
      )
      if (answer !== 'dismissed' && isHere()) finish(answer === 'allowed')
    })
  const closeDialog = (next?: () => void) => () => {
    afterDialog.current = next
    setIsSkipping(false)
  }
  const skip = () => {
    events.trackSkip()
    finish(false)
  }
  const wheel = (
    <DateTimePicker
      mode={DateTimePicker.MODE.TIME}
      selectTime={time}
      onChange={date => setTime(formatDate(date, TIME_FORMAT))}
    />
  )
  return (
    <>
      <WheelPage
        {...page}
        title={title}
        subtitle={subtitle}
        wheel={wheel}
        card={hidden_card ? null : <CardComponent userHabitId={userHabitId} />}
        titleStyle={TITLE}
        crossing={0.5}
        onNext={remind}
        onSkip={() => setIsSkipping(true)}
      />
      <SkipHabitReminderModalComponent
        visible={isSkipping}
        onClose={closeDialog()}
        onSuccess={closeDialog(remind)}
        onReject={closeDialog(skip)}
        onModalHide={() => afterDialog.current?.()}
      />
      <FullScreenLoaderComponent isLoading={isLong} />
      {permission.dialog}
    </>
  )
}

const TITLE = { fontSize: dw(22), lineHeight: dw(30) }
