/*
 * Looks up a catalogue entry by the route's params and shows it as a scrollable page that can be
 * pulled down to close. The outer component handles a missing entry, and the inner one runs the
 * hooks that need an existing one. Two animated values connect the parts: the scroll position
 * drives the layout and is passed on to the gesture wrapper, while the pull changes the look of
 * the page. One loading flag disables the gesture, both close buttons, the start button and going
 * back.
 */
import type { StackScreenProps } from '@react-navigation/stack'
import { memo, useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import type { RouteParams } from '@/core/navigation/route-params'
import { SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { useAppSelector } from '@/core/store/hooks'
import { between } from '@/ui/animations/between'
import { GestureCloseWrapper, type GestureCloseHandle } from '@/ui/articles/GestureCloseWrapper'
import { LayoutWithImageComponent } from '@/ui/articles/LayoutWithImageComponent'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useNoWayBack } from '@/ui/screens/use-no-way-back'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { dw, WINDOW } from '@/ui/theme/dimensions'
import { HabitImageComponent } from '../../components/HabitImageComponent'
import { getHabit, getRoutine } from '../../state/getters'
import { TYPES_HABIT } from '../../state/habit-constants'
import type { CatalogueHabit } from '../../state/records'
import { BodyComponent } from './BodyComponent'
import { BottomBtnComponent, HEIGHT_CONTAINER } from './BottomBtnComponent'
import { DroppingHeaderComponent, HeaderComponent } from './HeaderComponent'
import { leaveHabitInfo, useHabitInfoActions } from './use-habit-info-actions'
import { useStatusBar } from './use-status-bar'

type Props = StackScreenProps<Pick<RouteParams, 'HABIT_INFO'>>

/** The page of a catalogue habit or routine, with a button to start it. */
export const HabitInfoScreenComponent = memo(function HabitInfoScreenComponent(props: Props) {
  const { habitId, type, fromRoute } = props.route.params
  // `habitId` holds a routine's id when the type is ROUTINE, so the type must be passed along with
  // it to search the right records.
  const habit = useAppSelector(state =>
    type === TYPES_HABIT.ROUTINE ? getRoutine(state, { routineId: habitId }) : getHabit(state, { habitId }),
  )
  const leave = useLatestCallback(() => {
    // After the session has ended, the habits are removed and another screen is already open.
    if (props.navigation.isFocused()) leaveHabitInfo(fromRoute)
  })
  // Leaving is a navigation, a side effect, so it runs after rendering and not during it.
  useEffect(() => {
    // The habit may be missing, because loading has failed or the catalogue has changed.
    if (!habit) leave()
  }, [habit, leave])
  // The inner component is mounted only while the habit exists, so its hooks can rely on it. If
  // the habit disappears, the page is unmounted and the effect above leaves the screen.
  return habit && <HabitInfo {...props} habit={habit} />
})

function HabitInfo({ route, navigation, habit }: Props & { habit: CatalogueHabit }) {
  // The shared elements are matched by id, so this key must equal the one used by the card. The
  // catalogue builds it from the habit and the tab: habit 12 in category 3 gives "12/3". Without a
  // key, the habit's id alone is used.
  const { keyShare = String(habit.id), fromRoute } = route.params
  const { isLoading, start, close } = useHabitInfoActions(habit, fromRoute)
  const setIsBarDark = useStatusBar(navigation)
  const wrapper = useRef<GestureCloseHandle>(null)
  // The initialisers run only on the first render, so the animated values and the styles derived
  // from them stay the same objects while the page is mounted.
  const [scrollValue] = useState(() => new Animated.Value(0))
  const [panValue] = useState(() => new Animated.Value(0))
  const [look] = useState(() => getPulledStyle(panValue))

  // Passes each scroll position to the wrapper through its ref, without rendering the page again.
  // The ref is null while the wrapper isn't mounted, hence the `?.`. The cleanup removes just this
  // listener, as the layout uses the same value.
  useEffect(() => {
    const listener = scrollValue.addListener(({ value }) => wrapper.current?.setScrollVal(value))
    return () => scrollValue.removeListener(listener)
  }, [scrollValue])
  // Blocks going back while the habit is created, because another screen opens after that.
  useNoWayBack(isLoading)

  // The bottom bar is a sibling of the gesture wrapper and not its child, so the rounding and
  // clipping of the pulled page don't affect it. It comes last, so it is drawn over the page.
  return (
    <View style={styles.screen}>
      <GestureCloseWrapper
        ref={wrapper}
        panValue={panValue}
        isEnabled={!isLoading}
        onClose={close}
        style={styles.screen}
      >
        <Animated.View style={[styles.page, look.page]}>
          <LayoutWithImageComponent
            preview={
              <>
                <HabitImageComponent
                  habitId={habit.id}
                  icon={habit.icon_active}
                  type={habit.type}
                  keyShare={keyShare}
                  style={styles.picture}
                />
                <SharedElement id={`${ID.EMPTY_LABEL}/${keyShare}`} style={styles.emptyLabel} />
              </>
            }
            heightPreview={HEIGHT_PREVIEW}
            header={<HeaderComponent keyShare={keyShare} isCloseDisabled={isLoading} onClose={close} />}
            droppingHeader={<DroppingHeaderComponent title={habit.name} isCloseDisabled={isLoading} onClose={close} />}
            body={<BodyComponent habit={habit} keyShare={keyShare} />}
            scrollValue={scrollValue}
            scrollIndicatorInsets={INDICATOR_INSETS}
            styleBg={look.background}
            onSwitchVisibleDroppingHeader={setIsBarDark}
          />
        </Animated.View>
      </GestureCloseWrapper>
      <BottomBtnComponent isLoading={isLoading} keyShare={keyShare} onPress={start} />
    </View>
  )
}

/** Rounds the corners of the page while it is pulled down. */
function getPulledStyle(panValue: Animated.Value) {
  // The corners reach dw(15) at a pull of 0.02, while the background is already transparent at
  // 0.001, so it is gone before the rounding can be noticed.
  const corner = between(panValue, 0, 0.02, 0, dw(15))
  return {
    page: { borderTopLeftRadius: corner, borderTopRightRadius: corner },
    background: { opacity: between(panValue, 0, 0.001, 1, 0) },
  }
}

const HEIGHT_PREVIEW = dw(170)
/**
 * Ends the scroll indicator above the bottom bar, which would otherwise cover its lower part.
 */
const INDICATOR_INSETS = { bottom: HEIGHT_CONTAINER }

/**
 * The picture's minimum height is dw(15) more than the preview's, so it reaches below the preview.
 * `overflow: 'hidden'` on the page is what makes the rounded corners cut off its content.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1, overflow: 'hidden' },
  picture: {
    flexGrow: 1,
    width: WINDOW.width,
    height: undefined,
    minHeight: HEIGHT_PREVIEW + dw(15),
  },
  /** The target of the card's badge in the transition. */
  emptyLabel: { position: 'absolute', top: dw(15), left: -dw(5), width: dw(56), height: dw(54), pointerEvents: 'none' },
})
