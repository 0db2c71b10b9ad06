/*
 * Draws an entry, saved or still a draft, as a card whose parts fade and expand when the data
 * changes. One animated value drives both collapsible rows, and its `isOpen` flag holds the mood
 * and spheres back until the rows have their full height. Pressing the card tracks the event and
 * opens a sheet with the same data. The sheet is rendered beside the card, and its visibility and
 * removal come from `useCardSheet`.
 */
import { memo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { formatDate } from '@/core/dates/date'
import { ROUTES, type RouteName } from '@/core/navigation/routes'
import type { ReflectionDraft } from '@/features/journal/state/drafts'
import { getSourceForEvent } from '@/features/journal/state/event-sources'
import { getMoodText } from '@/features/journal/state/moods'
import type { ReflectionDiaryData, ReflectionQuestion } from '@/features/journal/state/views'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { Card } from '@/ui/pictures/Card'
import { dw } from '@/ui/theme/dimensions'
import { ModalReflectionInfoDiary } from '../info/ModalReflectionInfoDiary'
import { useCardSheet } from '../info/use-card-sheet'
import { THEMES_NAMES, type ThemeName } from '../themes'
import { AnswersElement } from './AnswersElement'
import { DateElement } from './DateElement'
import { MoodAndSpheresComponent } from './MoodAndSpheresComponent'
import { OpeningRow, useOpeningRows } from './OpeningRow'
import { TitlesElement } from './TitlesElement'

/**
 * A pressable date needs `canShowInfo` to be false, because otherwise the whole content, date
 * included, lets touches through to the button behind it.
 */
type Props = {
  data: ReflectionDiaryData | ReflectionDraft
  questions?: readonly ReflectionQuestion[]
  /** "daily", "habit" or "routine". */
  type?: string
  /** The theme of the sheet that opens. */
  color?: ThemeName
  /** Pressing the card opens the whole entry. */
  canShowInfo?: boolean
  /** The opened entry can be edited and deleted. */
  canEditInfo?: boolean
  /** The date is a button. */
  isPressableDate?: boolean
  onPressDate?: () => void
  /** The routes to return to after editing. */
  finishedRoutes?: readonly RouteName[]
  onOpenModal?: () => void
  onCloseModal?: () => void
  /** Shows placeholders for the remaining answers. */
  hasPlaces?: boolean
  /** The compact layout for lists. */
  isSmall?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * A shared constant keeps the default's identity between renders. An array literal in the
 * parameters would be new each time and make the memoized answers render again.
 */
const NO_QUESTIONS: ReflectionQuestion[] = []
const TO_TODAY: RouteName[] = [ROUTES.TODAY]

function ReflectionCardLargeView(props: Props) {
  const { data, questions = NO_QUESTIONS, type = 'daily', canShowInfo = true, isPressableDate = false } = props
  const { finishedRoutes = TO_TODAY, isSmall = false, style } = props
  const { date, mood, spheres, answers, title, subtitle } = data
  const sheet = useCardSheet(props)
  // A mood or a single sphere opens both rows; answers alone don't. When the last of them is
  // removed, `isOpen` turns false at once and the icons fade for 450 ms, and the rows start to
  // collapse after that same delay.
  const rows = useOpeningRows(Boolean(mood) || spheres.length > 0)

  // The first of the finished routes determines the source in the event, so the order of that list
  // matters.
  const open = () => {
    const source = getSourceForEvent(finishedRoutes[0])
    trackEvent(AC.REFLECTION, AE.REFLECTION.view.open, { reflection_date: formatDate(date), source })
    sheet.open()
  }
  // With `canShowInfo` the button fills the card and speaks for it: its label joins title,
  // subtitle, mood and date, leaving out empty parts, and the visible content is hidden from
  // screen readers so that it isn't read twice. Without it there is no such button, and the
  // content is read and touched directly.
  return (
    <>
      <Card style={[styles.card, isSmall && styles.smallCard, style]}>
        {/* Behind the rest, so that the date can be a separate button. */}
        {canShowInfo ? (
          <TouchableComponent
            hasOpacity={false}
            onPress={open}
            accessibilityLabel={[title, subtitle, getMoodText(mood), formatDate(date, 'D MMMM')]
              .filter(Boolean)
              .join(', ')}
            style={StyleSheet.absoluteFill}
          />
        ) : null}
        <View aria-hidden={canShowInfo} style={canShowInfo && styles.passing}>
          <View style={styles.head}>
            <View style={styles.left}>
              <TitlesElement title={title} subtitle={subtitle} isSmall={isSmall} />
              <OpeningRow value={rows.value} height={ICONS_HEIGHT}>
                <View style={styles.icons}>
                  <MoodAndSpheresComponent mood={mood} spheres={spheres} isOpen={rows.isOpen} />
                </View>
              </OpeningRow>
            </View>
            <DateElement date={date} isPressableDate={isPressableDate} onPressDate={props.onPressDate} />
          </View>
          <OpeningRow value={rows.value} height={ANSWERS_HEIGHT}>
            <AnswersElement questions={questions} answers={answers} type={type} hasPlaces={props.hasPlaces} />
          </OpeningRow>
        </View>
      </Card>
      {sheet.isMounted ? (
        <ModalReflectionInfoDiary
          data={data}
          questions={questions}
          type={type}
          finishedRoutes={finishedRoutes}
          color={props.color ?? THEMES_NAMES.GREEN}
          canEditInfo={props.canEditInfo}
          visible={sheet.isOpen}
          onClose={sheet.close}
          onHidden={sheet.remove}
        />
      ) : null}
    </>
  )
}

/** An entry about a day or a habit. Its parts are animated while it is being written. */
export const ReflectionCardLarge = Object.assign(memo(ReflectionCardLargeView), { COLORS: THEMES_NAMES })

/**
 * The sum of the top padding in `icons` and the icon height in `MoodAndSpheresComponent`, 22 + 22.
 * The row clips its content, so a change to either must be repeated here.
 */
const ICONS_HEIGHT = dw(22) + dw(22)
/**
 * Fits one line of chips: 9 of top padding leaves 22 for them. Chips that wrap to a second line
 * are clipped.
 */
const ANSWERS_HEIGHT = dw(31)

/**
 * `left` may shrink, so a long title wraps instead of pushing the date out of the card.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: dw(15) },
  smallCard: { paddingHorizontal: dw(16) },
  passing: { pointerEvents: 'none' },
  head: { flexDirection: 'row', justifyContent: 'space-between' },
  left: { flexShrink: 1, marginRight: dw(10) },
  icons: { flexDirection: 'row', paddingTop: dw(22) },
})
