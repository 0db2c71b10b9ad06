/*
 * Puts the map together: it selects the habit and its course by the route's parameters, and draws
 * the modules in a scrolling list under the picture. Hooks hold the behaviour, and the screen
 * connects them: the tutorial chooses a module to explain, the scrolling hook gets the measured
 * positions, and the presses open a chapter or the dialog about locked ones. The header, the large
 * button and the dialog come after the list and so lie on top of it.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import type { RouteParams } from '@/core/navigation/route-params'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import { useClosingWithHabit } from '@/features/habits/components/use-closing-with-habit'
import { selectUserHabitEvenDeleted } from '@/features/habits/state/selectors'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'
import { LoadAgainComponent } from '@/ui/lists/LoadAgainComponent'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw, WINDOW } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { LockedChapterModal } from '../../components/LockedChapterModal'
import { selectCourseForJourney } from '../../state/journey-selectors'
import { getJourneyForHabit } from '../../state/loading'
import { isCourseCompleted, isCourseStarted, isModuleAvailable } from './course-progress'
import { JourneyHeader, JourneyPicture } from './JourneyHeader'
import { JoyButton, ROOM_FOR_BUTTON } from './JoyButton'
import { MIN_HEIGHT_OF_MODULES } from './layout'
import { ModuleItemComponent } from './ModuleItemComponent'
import { TYPES_COACH, useTutorial } from './tutorial'
import { useChapterPresses } from './use-chapter-presses'
import { useJourneyList } from './use-journey-list'
import { useFirstOpening, useOpening } from './use-opening'
import { useScrollToOpenModule } from './use-scroll-to-open-module'

/** The map of a habit's course with its modules, and a button to continue. */
export function JourneyScreen() {
  const dispatch = useAppDispatch()
  const { params } = useRoute<RouteProp<RouteParams, 'JOURNEY'>>()
  const habit = useAppSelector(state => selectUserHabitEvenDeleted(state, params))
  useClosingWithHabit(habit)
  const course = useAppSelector(state => selectCourseForJourney(state, params))
  const userName = useAppSelector(selectUserNameWithoutDefault)

  const [isLockedModalVisible, setIsLockedModalVisible] = useState(false)
  // Goes from false to true and not back. Either the list reveals the button through `reveal`, or
  // a new course does so at once.
  const [isRevealed, setIsRevealed] = useState(false)
  // The bubble is shown only while the screen has focus, so it can't lie over a chapter that was
  // opened from here.
  const isFocused = useIsScreenFocused()
  const tutorial = useTutorial(course, isFocused)
  const isExplaining = tutorial.kind !== TYPES_COACH.NONE
  // Extra space below the list, so that the last module can be scrolled up to the coach's tip.
  const roomBelow = useLasting(isExplaining) ? WINDOW.height : 0
  const reveal = useCallback(() => setIsRevealed(true), [])
  const list = useJourneyList(reveal, roomBelow)
  useFirstOpening(params, habit)
  useOpening(params, habit, tutorial.start)
  const { scrollTo } = list
  // A module's top is measured from the container of the modules, and the container's from the
  // start of the list. With the container at 400 and a module at 300, the module is at 700 in the
  // list.
  const { setStart, setTop } = useScrollToOpenModule({ course, opening: params, isFocused, isExplaining, scrollTo })

  const presses = useChapterPresses(habit, course, () => setIsLockedModalVisible(true))
  // These four go to every module. The modules are memoized and skip a render only if each of
  // their props is still the same.
  const onChapterPress = useLatestCallback(presses.pressChapter)
  const onLockedChapterPress = useLatestCallback(presses.pressLockedChapter)
  const onTutorialOpen = useLatestCallback(tutorial.trackOpen)
  const onNextCoach = useLatestCallback(tutorial.goOn)
  // For a new course, the state is set during the render below. React then renders again at once,
  // and `!isRevealed` keeps this from repeating. When the first chapter is done, `isStarted` turns
  // true and the button changes its caption.
  const isStarted = isCourseStarted(course)
  // Stays visible after the first chapter.
  if (course.length && !isStarted && !isRevealed) setIsRevealed(true)

  // `tutorial.module` is compared by reference, so it has to be an object of the current `course`;
  // a copy would show no bubble.
  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        {...list.listProps}
        contentContainerStyle={styles.content}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
      >
        <JourneyPicture scrollValue={list.scrollValue} />
        <TextComponent role="heading" style={styles.title}>
          {t('JOURNEY.YOUR_VOYAGE_MAP')}
        </TextComponent>
        <View style={styles.modules} onLayout={({ nativeEvent }) => setStart(nativeEvent.layout.y)}>
          {habit && !course.length && (
            // Keeps it at the top: the list is higher than the screen.
            <View>
              <LoadAgainComponent load={() => dispatch(getJourneyForHabit(habit.id))} />
            </View>
          )}
          {course.map((module, i) => (
            <ModuleItemComponent
              key={module.id}
              module={module}
              isAvailable={isModuleAvailable(course, i)}
              isExplained={isFocused && module === tutorial.module}
              userName={userName}
              scrollTo={scrollTo}
              getScrollValueY={list.getScrollValueY}
              onTopKnown={setTop}
              onModalWillShow={onTutorialOpen}
              onChapterPress={onChapterPress}
              onLockedChapterPress={onLockedChapterPress}
              onNextCoach={onNextCoach}
            />
          ))}
        </View>
        <View style={{ height: roomBelow }} />
      </Animated.ScrollView>
      <JourneyHeader scrollValue={list.scrollValue} />
      {isRevealed && !isCourseCompleted(course) && <JoyButton isStarted={isStarted} onPress={presses.pressButton} />}
      <LockedChapterModal visible={isLockedModalVisible} onClose={() => setIsLockedModalVisible(false)} />
    </View>
  )
}

/** Turns false with a delay, so that the list can scroll back first. */
function useLasting(isOn: boolean) {
  const [isStillOn, setIsStillOn] = useState(false)
  // Turning on needs no wait, as the result includes `isOn` itself. After turning off, `isStillOn`
  // holds the result at true for another 500 ms.
  useEffect(() => {
    const timer = setTimeout(() => setIsStillOn(isOn), isOn ? 0 : 500)
    // Drops the pending change if `isOn` changes first. If a second bubble opens 200 ms after the
    // first has closed, the space below the list doesn't vanish in between.
    return () => clearTimeout(timer)
  }, [isOn])
  return isOn || isStillOn
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  content: { paddingBottom: ROOM_FOR_BUTTON },
  title: { ...FONT_STYLE.SEMI_BOLD, margin: dw(20), fontSize: dw(28), letterSpacing: dw(-0.72) },
  modules: { minHeight: MIN_HEIGHT_OF_MODULES, paddingBottom: dh(20) },
})
