/*
 * Lets a person edit a habit on two pages that sit side by side under a shared header. The route
 * gives the id of the habit, the draft in the store holds the changes, and the stored habit fills
 * in where the draft has no name or no custom icon matches. One animated value, place, drives both
 * the marker in the tab bar and the shift of the pages, so the two move together. Saving goes
 * through useHabitEdit, whose isSaving also blocks touches on the pages, and leaving goes through
 * useLeaving, whose isAsking shows the exit dialog.
 */
import type { StackScreenProps } from '@react-navigation/stack'
import { memo, useEffect, useMemo, useState } from 'react'
import { Animated, Easing, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { between } from '@/ui/animations/between'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { ExitModal } from '@/ui/dialogs/ExitModal'
import { ShadowComponent } from '@/ui/headers/ShadowComponent'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { ControlHeaderText } from '../../components/ControlHeaderText'
import { useClosingWithHabit } from '../../components/use-closing-with-habit'
import { useHabitEdit } from '../../components/use-habit-edit'
import { interruptDraft } from '../../state/edit-draft'
import { getCustomIcons, getUserHabitDraft } from '../../state/getters'
import { userHabitIsRoutine } from '../../state/predicates'
import { selectUserHabitEvenDeleted } from '../../state/selectors'
import { GuidePageComponent } from './guide/GuidePageComponent'
import { Header } from './Header'
import { HEADER_TABS_TYPE, HeaderTabsComponent, type HeaderTab } from './HeaderTabsComponent'
import { ReinforcementPageComponent } from './reinforcement/ReinforcementPageComponent'
import { TabPage } from './TabPage'
import { useFollowingDraft } from './use-following-draft'
import { useLeaving } from './use-leaving'

type Props = StackScreenProps<Pick<RouteParams, 'HABIT_EDIT'>>

const { GUIDE, REINFORCEMENT } = HEADER_TABS_TYPE
const EVENTS = AE.HABIT_SETTINGS.screen

/** The edit screen of a habit. Changes stay in a draft until "Save" is pressed. */
export const HabitEdit = memo(function HabitEdit({ route: { params } }: Props) {
  const { currentUserHabitId: userHabitId, withSlideAnimation, source, interruptedDraft } = params
  const dispatch = useAppDispatch()
  const draft = useAppSelector(getUserHabitDraft)
  const habit = useAppSelector(state => selectUserHabitEvenDeleted(state, { userHabitId }))
  useClosingWithHabit(habit)
  useFollowingDraft(userHabitId)
  // Stays undefined while there is no draft or when the icon is not one of the custom icons. The
  // header then takes the icon of the stored habit.
  const ownIcon = useAppSelector(getCustomIcons).find(({ id }) => id === draft?.icon_id)
  // The null check comes first because the predicate needs a habit. TypeScript also carries it
  // over to habit.jobs in the header, so that access needs no check of its own.
  const isRoutine = habit !== null && userHabitIsRoutine(habit)
  const nameTranslate = isRoutine ? 'ROUTINE' : 'HABIT'
  const { isSaving, saveTime } = useHabitEdit()
  // Both answers of the dialog just close it. Going back waits for onModalHide and needs the
  // ACCEPT action, so the screen is not left while the dialog is still visible.
  const { isAsking, stopAsking, cancel } = useLeaving({ isSaving, canSwipeBack: !withSlideAnimation })
  const tabs = useTabs()
  const { bottom } = useSafeAreaInsets()

  const trackOpening = useLatestCallback(() =>
    trackEvent(AC.HABIT_SETTINGS, EVENTS.open, { habit_id: habit?.habit_id, custom: habit?.is_custom, source }),
  )
  // The callback is the sole dependency, so a later change of the habit or the source resends the
  // event only if it changes the identity of the callback.
  useEffect(trackOpening, [trackOpening])
  // The result of dispatch becomes the cleanup of the effect, so interruptDraft has to lead to a
  // function or to nothing.
  useEffect(() => dispatch(interruptDraft(interruptedDraft)), [dispatch, interruptedDraft])

  // The promise is not awaited because progress arrives through isSaving. The button is disabled
  // while the draft is missing or has no times.
  const save = () => {
    trackEvent(AC.HABIT_SETTINGS, EVENTS.save)
    void saveTime()
  }
  return (
    <ScreenFrame
      background={null}
      color={COLORS.VERY_LIGHT_PINK_FIVE}
      header={
        <View style={styles.head}>
          <ControlHeaderText onBack={cancel} onSave={save} isSaving={isSaving} isSaveDisabled={!draft?.times?.length} />
          <Header
            icon={ownIcon?.icon_active ?? habit?.icon_active}
            isCustom={draft?.is_custom}
            jobs={isRoutine ? habit.jobs : null}
            title={draft?.name || habit?.name}
          />
          <HeaderTabsComponent activeTab={tabs.active} onPress={tabs.show} place={tabs.place} />
          <ShadowComponent scrollYAnimatedValue={tabs.scrollValues[tabs.active]} />
        </View>
      }
    >
      {/* The pages extend to the bottom edge of the screen. */}
      <View style={[styles.window, { marginBottom: -bottom }, isSaving && styles.untouchable]}>
        <Animated.View style={[styles.pages, { transform: [{ translateX: tabs.offset }] }]}>
          <TabPage isShown={tabs.active === GUIDE} scrollValue={tabs.scrollValues.guide}>
            <GuidePageComponent isRoutine={isRoutine} nameTranslate={nameTranslate} params={params} />
          </TabPage>
          <TabPage isShown={tabs.active === REINFORCEMENT} scrollValue={tabs.scrollValues.reinforcement} hasFooter>
            <ReinforcementPageComponent nameTranslate={nameTranslate} />
          </TabPage>
        </Animated.View>
      </View>
      <ExitModal
        visible={isAsking}
        onAccept={stopAsking}
        onCancel={stopAsking}
        onModalHide={({ action }) => action === ExitModal.ACTIONS.ACCEPT && navigationService.goBack()}
      />
    </ScreenFrame>
  )
})

/** Slides between two pages that are side by side. */
function useTabs() {
  const [active, show] = useState<HeaderTab>(GUIDE)
  // Runs from 0 for the guide to 1 for reinforcement in 200 ms, at constant speed.
  const place = useFollowingValue(active !== GUIDE, { duration: 200, easing: Easing.linear })
  // The initializer keeps the same two values for the life of the screen. With one per tab, the
  // header shadow follows the scroll offset of the page that is shown.
  const [scrollValues] = useState(() => ({ guide: new Animated.Value(0), reinforcement: new Animated.Value(0) }))
  // One page is dw(375) wide, so place 1 moves the row left by exactly one page, and place 0.5
  // shows half of each.
  const offset = useMemo(() => between(place, 0, 1, 0, -dw(375)), [place])
  return { active, place, offset, scrollValues, show }
}

const styles = StyleSheet.create({
  head: { zIndex: 1 },
  // The last two are for browsers, which would otherwise scroll to a focused row of the hidden page.
  window: { flex: 1, overflow: 'hidden', overflowX: 'clip', overflowY: 'clip' } as ViewStyle,
  // Changes during saving would be lost.
  untouchable: { pointerEvents: 'none' },
  pages: { flex: 1, flexDirection: 'row', width: dw(750) },
})
