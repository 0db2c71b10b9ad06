/*
 * Shows a card that opens the course map and names the chapter that comes next. The course is read
 * from the store by the habit's id and reduced to one line of text inside the selector. The card
 * is wrapped in the coach's tip, which reports its opening to analytics and its closing to the
 * parent. The parent decides whether the tip is wanted, and navigation is left to it too.
 */
import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { CoachTutorialWithSmallMessageComponent } from '@/features/coach/components/CoachTutorialWithSmallMessageComponent'
import { ALIGN_SMALL_COACH_BTN } from '@/features/coach/state/constants'
import { selectCourseForJourney } from '@/features/courses/state/journey-selectors'
import { findNextChapter } from '@/features/courses/state/next-chapter'
import type { JourneyModule } from '@/features/courses/state/records'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'

type Props = {
  userHabitId: number
  /**
   * The tip appears only while this and `showCoach` are both true, so it can be wanted before the
   * screen is ready for it.
   */
  isReady: boolean
  showCoach: boolean
  onCloseCoach: () => void
  onPress: () => void
}

/** The button to the map of the habit's course, with the next chapter. The coach can highlight it. */
export const JourneyButtonComponent = memo(function JourneyButtonComponent(props: Props) {
  const { userHabitId, isReady, showCoach, onCloseCoach, onPress } = props
  // The selector returns the finished text rather than the course. Strings are compared by value,
  // so changes in the course that leave the text alone don't cause a render.
  const nextChapter = useAppSelector(state => describeNextChapter(selectCourseForJourney(state, { userHabitId })))
  return (
    <CoachTutorialWithSmallMessageComponent
      visible={isReady && showCoach}
      title={t('COACH.TUTORIAL.VOYAGE_MAP.TITLE')}
      message={t('COACH.TUTORIAL.VOYAGE_MAP.MESSAGE')}
      btnText={t('COACH.TUTORIAL.VOYAGE_MAP.BTN')}
      alignBtn={ALIGN_SMALL_COACH_BTN.BOTTOM}
      wrapperPadding={0}
      onModalWillShow={trackCoach}
      onPressResolve={onCloseCoach}
      style={styles.place}
    >
      <TouchableComponent style={styles.card} onPress={onPress}>
        <Image source={require('../map.png')} style={styles.map} />
        <View style={styles.texts}>
          <TextComponent style={styles.title}>{t('JOURNEY.YOUR_VOYAGE_MAP')}</TextComponent>
          <TextComponent numberOfLines={2} style={styles.next}>
            {nextChapter}
          </TextComponent>
        </View>
        <Image source={IMAGES.ICON_BACK_BLACK} style={styles.arrow} />
      </TouchableComponent>
    </CoachTutorialWithSmallMessageComponent>
  )
})

/** Undefined while the course isn't loaded. */
function describeNextChapter(course: JourneyModule[]) {
  // An empty course must be caught before the search, or finding no next chapter would be taken
  // for a completed course.
  if (!course.length) return ''
  const next = findNextChapter(course)
  // The course has modules but no chapter is left in it.
  if (!next) return t('HABIT_STATS.JOURNEY_BUTTON.COURSE_COMPLETED')
  const chapterName = next.chapter.journey_title
  // A chapter without a title leaves the line blank instead of putting an empty name into the
  // sentence.
  return chapterName ? t('HABIT_STATS.JOURNEY_BUTTON.NEXT_CHAPTER', { chapterName }) : ''
}

/**
 * Counterpart of the `success` event that `useJourneyCoach` sends when a wanted tip is closed.
 */
const trackCoach = () => trackEvent(AC.JOURNEY, AE.JOURNEY.tutorial_0.open)

/**
 * The card's width and the side margins add up to 15 + 345 + 15 = 375 before `dw`. The arrow is
 * the "back" icon turned by 180 degrees. The second line has a minimum height of one line and
 * grows if the chapter's name needs two.
 */
const styles = StyleSheet.create({
  place: { marginTop: dw(10), marginHorizontal: dw(15), marginBottom: dw(12) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    width: dw(345),
    paddingVertical: dw(22),
    paddingRight: dw(15),
    paddingLeft: dw(13),
    borderRadius: dw(15),
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.COCOA, opacity: 0.1, radius: 4, offset: 2 }),
  },
  map: { width: dw(50), height: dw(50), resizeMode: 'contain' },
  texts: { flex: 1, marginHorizontal: dw(13) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), letterSpacing: dw(-0.46) },
  // Keeps its line while the course is loading, so that the title stays in place.
  next: { marginTop: dh(6), minHeight: dw(16), fontSize: dw(12), lineHeight: dw(16) },
  arrow: { width: dw(18), height: dw(18), resizeMode: 'contain', transform: [{ rotate: '180deg' }] },
})
