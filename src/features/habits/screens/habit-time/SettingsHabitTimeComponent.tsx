/*
 * Asks for a time of the habit on one page and for its reminder on the next, then stores both in
 * one slot of the habit's times. The first page changes only local state; the slot is updated when
 * the second is finished. Opened from the edit screen, it leaves saving to that screen and goes
 * back. With `autoSave` it saves the habit itself and clears the draft when it unmounts. Turning a
 * page fades the old one out, swaps it and fades the new one in.
 */
import type { StackScreenProps } from '@react-navigation/stack'
import { useEffect, useState } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { minutesOf, timeSubtraction } from '@/core/dates/time'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { useAnimationPagesController } from '@/features/chapters/components/engine/AnimationPagesController'
import { PageContainer } from '@/features/chapters/components/engine/PageContainer'
import { HabitReminderPageComponent } from '@/features/chapters/components/habit-reminder/HabitReminderPageComponent'
import { PAGE_BACKGROUND } from '@/features/chapters/components/layout/BgComponent'
import { Header } from '@/features/chapters/components/layout/Header'
import { PagesWrapper } from '@/features/chapters/components/layout/PagesWrapper'
import { PickerPageComponent } from '@/features/chapters/components/PickerPageComponent'
import { REMINDER_BUTTON } from '@/features/chapters/state/page-buttons'
import { TYPES_PICKER } from '@/features/courses/state/constants'
import type { PageButton } from '@/features/courses/state/page-records'
import type { PageDraftContent } from '@/features/courses/state/records'
import { useBackButton } from '@/ui/screens/use-back-button'
import { useClosingWithHabit } from '../../components/use-closing-with-habit'
import { useHabitEdit } from '../../components/use-habit-edit'
import { selectUserHabitEvenDeleted } from '../../state/selectors'
import { createUserHabitDraftAC } from '../../state/slice'
import { DaySky } from './DaySky'

type Props = StackScreenProps<Pick<RouteParams, 'SETTINGS_HABIT_TIME'>>

const USUAL_TIME = '10:00'
const REMIND_BEFORE = '00:05'

/**
 * The default reminder time. It must be on the same day, so for times just after midnight it isn't earlier than 00:00.
 */
const presetReminder = (time: string) =>
  minutesOf(time) < minutesOf(REMIND_BEFORE) ? '00:00' : timeSubtraction(REMIND_BEFORE, time)

/** Two pages to set a time of the habit and its reminder. */
export function SettingsHabitTimeComponent({ route }: Props) {
  const { currentUserHabitId, timeIndex, nameTranslate, autoSave = false } = route.params
  const dispatch = useAppDispatch()
  const { orderTimes, updateTime, updateTimes, saveTime, isSaving } = useHabitEdit()
  const habit = useAppSelector(state => selectUserHabitEvenDeleted(state, { userHabitId: currentUserHabitId }))
  useClosingWithHabit(habit)
  // A local copy of the slot. Going back from the first page discards it, and returning from the
  // second shows the time chosen before.
  const [time, setTime] = useState(route.params.time)
  const [page, setPage] = useState(0)
  const [isTurning, setIsTurning] = useState(false)
  const fades = useAnimationPagesController()
  // Blocks the page buttons and going back, so that a second tap can't turn the page twice or
  // interrupt saving.
  const isBusy = isSaving || isTurning

  useEffect(() => {
    // Fades in each page after it was rendered.
    void fades.fadeInAnimation()
  }, [fades, page])
  useEffect(() => {
    // Without an edit screen below, this screen must clear the draft.
    if (autoSave) return () => void dispatch(createUserHabitDraftAC())
  }, [autoSave, dispatch])

  // The page may change only after the fade-out, otherwise the new content would be seen fading
  // away. Changing it runs the effect above, which fades it in.
  const showPage = async (next: number) => {
    setIsTurning(true)
    await fades.fadeOutAnimation()
    setPage(next)
    setIsTurning(false)
  }
  // Checks `isBusy` itself, since the header is disabled only while saving and `useBackButton`
  // calls this too. From the second page it leads to the first; from there it leaves the screen.
  const goBack = () => {
    if (isBusy) return
    if (page > 0) void showPage(page - 1)
    else navigationService.goBack()
  }
  useBackButton(goBack)

  const takeTime = ({ draft }: { draft: PageDraftContent }) => {
    const chosen = draft.time ?? USUAL_TIME
    // The preset replaces any earlier reminder, even if the time is the same: 07:30 gives 07:25,
    // while 00:03 gives 00:00. The other fields of the slot are kept.
    setTime({ ...time, time: chosen, reminder: presetReminder(chosen) })
    void showPage(1)
  }
  // Both ways out update the slot first. The edit screen finds it in place after `goBack`, and
  // `saveTime` needs it before it runs.
  const takeReminder = async ({ draft }: { draft: PageDraftContent }) => {
    const has_notify = Boolean(draft.has_notify)
    trackEvent(AC.HABIT_SETTINGS, AE.HABIT_SETTINGS.time.save)
    // A refused reminder is stored as null, not with the time that the wheel showed.
    updateTime({ ...time, reminder: has_notify ? (draft.time ?? null) : null, has_notify }, timeIndex)
    if (!autoSave) navigationService.goBack()
    // Restores the slots, otherwise another try would add the time again.
    else if (!(await saveTime())) updateTimes(orderTimes)
  }

  // Shared by both pages, so that they fade with the same values and are disabled together.
  const common = {
    animValue: fades.animValuePage,
    animValueButton: fades.animValueFooter,
    disabledButtons: isBusy,
  }
  // A null or empty time starts the wheel at 10:00. The reminder page thus has a time to offer
  // even if the slot had none.
  const draftOf = (shown: string | null) => ({ idPage: -1, content: { time: shown || USUAL_TIME, has_notify: true } })
  return (
    <PagesWrapper
      backgroundImage={PAGE_BACKGROUND}
      header={<Header count={2} current={page} showClose={false} onBack={goBack} disabled={isSaving} />}
    >
      <PageContainer animValue={fades.animValuePageFadeOut}>
        {page === 0 ? (
          <PickerPageComponent
            {...common}
            data={{
              content: {
                title: t('SETTINGS_HABIT_TIME.TIME.TITLE'),
                // The edit screen has named the habit already.
                subtitle: autoSave ? habit?.name : undefined,
                ...TIME_WHEEL,
              },
            }}
            button={NEXT}
            draft={draftOf(time.time)}
            onNext={takeTime}
            renderTime={renderSky}
          />
        ) : (
          <HabitReminderPageComponent
            {...common}
            data={{
              content: {
                title: t(`SETTINGS_HABIT_TIME.REMINDER.${nameTranslate}.TITLE`),
                subtitle: t('SETTINGS_HABIT_TIME.REMINDER.SUBTITLE'),
                hidden_card: true,
              },
            }}
            button={REMINDER_BUTTON}
            draft={draftOf(time.reminder)}
            userHabitId={currentUserHabitId}
            getCourseEventParams={() => ({ sourceHabitReminder: autoSave ? 'habit_time_settings' : 'habit_settings' })}
            onNext={takeReminder}
          />
        )}
      </PageContainer>
    </PagesWrapper>
  )
}

/**
 * Defined outside the component, so the page gets the same function on each render.
 */
const renderSky = (shown: string) => <DaySky time={shown} />
const TIME_WHEEL = { picker_type: TYPES_PICKER.TIME, dayCycle: true }
const NEXT: PageButton = { type: 'small' }
