/*
 * Connects the sheet for a diary entry to editing and deletion. The wrapper supplies the header,
 * the menu and the error message, while this component supplies the two actions and the content.
 * Editing navigates to a settings screen with the entry as a parameter; deletion dispatches a
 * thunk and hands its result back to the wrapper.
 */
import { Image, StyleSheet } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES, type RouteName } from '@/core/navigation/routes'
import { useAppDispatch } from '@/core/store/hooks'
import { REFLECTION_TYPES } from '@/features/journal/state/constants'
import type { ReflectionDraft } from '@/features/journal/state/drafts'
import { ABOUT_DAY, getAboutHabit } from '@/features/journal/state/event-sources'
import { deleteReflection } from '@/features/journal/state/saving'
import type { Mood } from '@/features/journal/state/moods'
import type { ReflectionDiaryData, ReflectionQuestion } from '@/features/journal/state/views'
import type { Picture } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'
import type { ThemeName } from '../themes'
import { ModalReflectionInfoWrapper } from './ModalReflectionInfoWrapper'
import { ReflectionInfoDiary } from './ReflectionInfoDiary'

type Props = {
  visible: boolean
  data: ReflectionDiaryData | ReflectionDraft
  questions: readonly ReflectionQuestion[]
  type: string
  color: ThemeName
  canEditInfo?: boolean
  /** The routes to return to after editing. */
  finishedRoutes: readonly RouteName[]
  onClose: (then?: () => void) => void
  onHidden?: () => void
}

/** Shows an entry about a day or a habit. */
export function ModalReflectionInfoDiary(props: Props) {
  const { visible, data, questions, type, color, canEditInfo, finishedRoutes, onClose, onHidden } = props
  const { id, title, subtitle, mood, spheres, answers, date, user_habit_id, is_custom } = data
  const dispatch = useAppDispatch()
  const isDaily = type === REFLECTION_TYPES.DAILY

  // `onClose` gets no callback here, so navigation starts right away instead of waiting until the
  // sheet has gone.
  const edit = () => {
    onClose()
    // The event depends on the entry's own fields, whereas the route depends on `type`. An entry
    // with a `user_habit_id` is tracked as a habit even if `type` is "daily", which still leads to
    // the settings for a day.
    const isDay = !user_habit_id && !is_custom
    trackEvent(AC.REFLECTION, AE.REFLECTION.view.edit_open, isDay ? ABOUT_DAY : getAboutHabit(data))
    // `secondQuestion` is undefined if there are fewer than two questions. The routes are copied,
    // so the screen gets an array of its own.
    navigationService.navigate(isDaily ? ROUTES.REFLECTION_SETTINGS_DAY : ROUTES.REFLECTION_SETTINGS_HABIT, {
      isEdit: true,
      data,
      secondQuestion: questions[1],
      finishedRoutes: [...finishedRoutes],
    })
  }
  // An entry without an id has nothing stored to delete. It returns false without dispatching,
  // which the wrapper reports as a failed deletion.
  const remove = async () => {
    trackEvent(AC.REFLECTION, AE.REFLECTION.view.delete, isDaily ? ABOUT_DAY : getAboutHabit(data))
    return id !== undefined && dispatch(deleteReflection(id))
  }
  // The habit's name takes the place of an empty title and is then left out as the subtitle, as on
  // the card. The picture comes before the text so that the text is drawn over it.
  return (
    <ModalReflectionInfoWrapper
      visible={visible}
      canEditInfo={canEditInfo}
      color={color}
      date={date}
      onClose={onClose}
      onHidden={onHidden}
      onEdit={edit}
      onDelete={remove}
    >
      {mood ? <Image source={PAINTS[mood.id]} style={styles.paint} /> : null}
      <ReflectionInfoDiary
        title={title || subtitle}
        subtitle={title ? subtitle : undefined}
        mood={mood}
        spheres={spheres}
        questions={questions}
        answers={answers}
      />
    </ModalReflectionInfoWrapper>
  )
}

/** Background pictures by mood. They scroll with the text. */
const PAINTS: Record<Mood['id'], Picture> = {
  TERRIBLE: require('./paint-1.webp'),
  BAD: require('./paint-2.webp'),
  OKAY: require('./paint-3.webp'),
  GOOD: require('./paint-4.webp'),
  SUPER: require('./paint-5.webp'),
}

/**
 * The absolute position takes the picture out of the layout, so the text starts at the same height
 * with or without a mood.
 */
const styles = StyleSheet.create({
  paint: { position: 'absolute', top: 0, left: 0, width: dw(375), height: dw(200), pointerEvents: 'none' },
})
