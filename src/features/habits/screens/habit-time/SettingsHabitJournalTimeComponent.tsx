/*
 * Sets the time of the reminder to write about a habit by showing the reminder page of the
 * chapters outside a chapter. The route params supply the starting time, and the page hands its
 * draft to `save` when the user goes on. `save` writes to the habit draft and closes the screen;
 * leaving through the header changes nothing.
 */
import type { StackScreenProps } from '@react-navigation/stack'
import { Animated } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { PageContainer } from '@/features/chapters/components/engine/PageContainer'
import { HabitReminderPageComponent } from '@/features/chapters/components/habit-reminder/HabitReminderPageComponent'
import { PAGE_BACKGROUND } from '@/features/chapters/components/layout/BgComponent'
import { Header } from '@/features/chapters/components/layout/Header'
import { PagesWrapper } from '@/features/chapters/components/layout/PagesWrapper'
import type { PageButton } from '@/features/courses/state/page-records'
import { updateUserHabitDraft } from '../../state/slice'

type Props = StackScreenProps<Pick<RouteParams, 'SETTINGS_HABIT_JOURNAL_TIME'>>

const USUAL_TIME = '21:00'

/** Sets the time of the reminder to write about the habit. */
export function SettingsHabitJournalTimeComponent({ route }: Props) {
  const { currentUserHabitId, journalTime, nameTranslate } = route.params
  const dispatch = useAppDispatch()
  // The default applies if the page hands over no time. Saving also turns the reminder on,
  // whatever the draft held before.
  const save = (reflection_reminder_time = USUAL_TIME) => {
    trackEvent(AC.HABIT_SETTINGS, AE.HABIT_SETTINGS.journal_reminder.save)
    dispatch(updateUserHabitDraft({ reflection_reminder_time, has_reflection_notify: true }))
    navigationService.goBack()
  }
  // The page starts from a draft built here, in which a null or empty `journalTime` becomes 21:00.
  return (
    <PagesWrapper
      backgroundImage={PAGE_BACKGROUND}
      header={<Header showClose={false} onBack={navigationService.goBack} />}
    >
      <PageContainer animValue={SHOWN}>
        <HabitReminderPageComponent
          data={{
            content: {
              title: t(`SETTINGS_HABIT_TIME.REMINDER.${nameTranslate}.TITLE_JOURNAL`),
              subtitle: t('SETTINGS_HABIT_TIME.REMINDER.SUBTITLE'),
              hidden_card: true,
            },
          }}
          button={REMIND}
          draft={{ idPage: -1, content: { time: journalTime || USUAL_TIME, has_notify: true } }}
          userHabitId={currentUserHabitId}
          onNext={({ draft }) => save(draft.time)}
        />
      </PageContainer>
    </PagesWrapper>
  )
}

/**
 * Stays at 1, as this single page needs no fading between pages. It is shared by all renders and
 * nothing here animates it.
 */
const SHOWN = new Animated.Value(1)
const REMIND: PageButton = { type: 'big', name: 'SETTINGS_HABIT_TIME.REMINDER.ACCESS' }
