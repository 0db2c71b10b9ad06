/*
 * Puts the Today page together and connects its parts. useToday supplies the shared state and
 * handlers, and this component hands them to the header, the calendar, the habits and the
 * carousel. The scroll value goes from the scroll view to the header, and the lock on the mode
 * switch goes from the habits to the header. The sheet and the modals are siblings of the page,
 * outside its scroll view.
 */
import { useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { appTasks } from '@/core/store/app-tasks'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { selectActiveDayIsToday } from '@/features/habits/state/calendar-selectors'
import { selectAreHabitsMissing } from '@/features/habits/state/today-selectors'
import { FailedLoad } from '@/ui/lists/FailedLoad'
import { COLORS } from '@/ui/theme/colors'
import { dh } from '@/ui/theme/dimensions'
import { EDGES_VERTICAL } from '@/ui/theme/safe-area-edges'
import { TAB_BAR_HEIGHT } from '@/ui/theme/tab-bar'
import { CarouselComponent } from '../../components/discover/CarouselComponent'
import { CourseDoneModal } from '../../components/goal/CourseDoneModal'
import { GoalModalComponent } from '../../components/goal/GoalModalComponent'
import { PreparedSheet } from '../../components/PreparedSheet'
import { Calendar } from './calendar/Calendar'
import { CoachedHabits } from './CoachedHabits'
import { Header } from './Header'
import { TodayBackground } from './TodayBackground'
import { useToday } from './use-today'

/** The Today screen: calendar, habits, the coach and a carousel of content. */
export function TodayScreen() {
  // What isn't named here stays in "today", such as the refs of the calendar and the carousel and
  // the handler of the mode switch.
  const { scroll, content, courseDone, fadeIn, modeMany, currentUserHabitId, ...today } = useToday()
  const { setCurrentHabit } = today
  const isToday = useAppSelector(selectActiveDayIsToday)
  // If the habits are missing, the message with a retry replaces the cards and the coach, while
  // the calendar and the carousel stay.
  const areHabitsMissing = useAppSelector(selectAreHabitsMissing)
  const dispatch = useAppDispatch()
  // Repeats the app's initial load, not just the request for habits.
  const loadAgain = () => dispatch(appTasks().initAppData())
  // Kept here because the habits set it and the header reads it. The header's switch is also
  // locked while a new habit fades in, so either reason is enough.
  const [disabledChangeMode, setDisabledChangeMode] = useState(false)

  // The background comes first and so lies behind everything else. The header is outside the
  // scroll view, which keeps it in place.
  return (
    <View style={[styles.screen, styles.paper]}>
      <TodayBackground />
      <SafeAreaView edges={EDGES_VERTICAL} style={styles.screen}>
        <Header
          isToday={isToday}
          modeMany={modeMany}
          disabledChangeMode={disabledChangeMode || fadeIn.isFading}
          scrollYAnimatedValue={scroll.scrollYAnimatedValue}
          onPressMode={today.handlePressMode}
        />
        <Animated.ScrollView {...scroll.pageProps} contentContainerStyle={styles.content}>
          <View style={styles.top}>
            <Calendar ref={today.calendar} />
            {areHabitsMissing ? (
              <FailedLoad message={t('HABIT_ERRORS.NOT_LOADED')} onTryAgain={loadAgain} style={styles.failed} />
            ) : (
              <CoachedHabits
                currentUserHabitId={currentUserHabitId}
                modeMany={modeMany}
                fadeIn={fadeIn}
                setCurrentHabit={setCurrentHabit}
                setDisabledChangeMode={setDisabledChangeMode}
                scrollTo={scroll.scrollTo}
                toSuperstory={content.toStory}
              />
            )}
          </View>
          <CarouselComponent
            ref={today.carousel}
            userHabitId={currentUserHabitId}
            isModeMany={modeMany}
            scrollTo={scroll.scrollTo}
            toItem={content.toItem}
            onAddToWatched={content.trackPreviewEvent}
          />
        </Animated.ScrollView>
      </SafeAreaView>
      <PreparedSheet userHabitId={currentUserHabitId} isModeMany={modeMany} />
      <CourseDoneModal visible={courseDone.isVisible} onClose={courseDone.close} />
      <GoalModalComponent />
    </View>
  )
}

/**
 * The paddings keep the content clear of the header and the tab bar at both ends of the scroll. On
 * a tall screen "flexGrow" stretches the content to the full height, so the carousel sits at the
 * bottom and the failure message is centred in the space left.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  // Below the picture, if a browser's window gets taller.
  paper: { backgroundColor: COLORS.VERY_LIGHT_PINK_FIVE },
  content: { flexGrow: 1, justifyContent: 'space-between', paddingTop: dh(40), paddingBottom: TAB_BAR_HEIGHT },
  top: { flexGrow: 1 },
  failed: { flexGrow: 1, justifyContent: 'center' },
})
