/*
 * Asks for a rating of the current state and moves on with the first tap, without a button. The
 * category picks the title and the pictures, while the answer texts are shared. The chosen rating
 * goes to analytics and is not stored here; `onNext` follows directly.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { t } from '@/core/texts'
import { questionImages } from '@/features/onboarding/components/question-images'
import { dw } from '@/ui/theme/dimensions'
import { AnswerRow } from './AnswerRow'
import { QuestionFrame } from './QuestionFrame'
import type { QuestionProps } from './types'

const EVENTS = AE.ONBOARDING.current_state
const { ICON_GREAT, ICON_GREAT_PH, ICON_FINE, ICON_OK, ICON_OK_SECOND, ICON_NOT_GREAT } = questionImages

/** How people rate their health. */
enum CURRENT_STATE_RATING {
  /**
   * Numeric members can be looked up in reverse, which the rows use for their ids:
   * `CURRENT_STATE_RATING[1]` is "OK".
   */
  NOT_GREAT,
  OK,
  FINE,
  GREAT,
}

/**
 * In the order of display, best first. The keys MENTAL and PHYSICAL must equal the category
 * values, because the rows read their picture with `[category]`.
 */
const GRADES = [
  { grade: CURRENT_STATE_RATING.GREAT, text: 'A', MENTAL: ICON_GREAT, PHYSICAL: ICON_GREAT_PH },
  { grade: CURRENT_STATE_RATING.FINE, text: 'B', MENTAL: ICON_FINE, PHYSICAL: ICON_FINE },
  { grade: CURRENT_STATE_RATING.OK, text: 'C', MENTAL: ICON_OK_SECOND, PHYSICAL: ICON_OK },
  { grade: CURRENT_STATE_RATING.NOT_GREAT, text: 'D', MENTAL: ICON_NOT_GREAT, PHYSICAL: ICON_NOT_GREAT },
]

/** Asks how people feel today. */
export function ReflectionRating({ category, onNext }: QuestionProps) {
  const common = { category_type: category.toLowerCase() }
  // Reads the current category without making it a dependency, so opening is tracked once per
  // mount.
  const trackOpen = useEffectEvent(() => trackEvent(AC.ONBOARDING, EVENTS.open, common))
  useEffect(() => trackOpen(), [])

  // Receives the id of the row, so a tap on C reports "ok".
  const answer = (name: string) => {
    trackEvent(AC.ONBOARDING, EVENTS.success, { ...common, response: name.toLowerCase() })
    onNext()
  }
  return (
    <QuestionFrame title={t(`ONBOARDING.QUESTION_CATEGORY.${category}_TITLE`)}>
      <View style={styles.rows}>
        {GRADES.map(({ grade, text, [category]: image }) => (
          <AnswerRow
            key={text}
            id={CURRENT_STATE_RATING[grade]}
            title={t(`ONBOARDING.QUESTION_CATEGORY.ANSWERS.${text}`)}
            subtitle={t(`ONBOARDING.QUESTION_CATEGORY.SUBTITLES.${text}`)}
            image={image}
            onPress={answer}
          />
        ))}
      </View>
    </QuestionFrame>
  )
}

const styles = StyleSheet.create({ rows: { gap: dw(10) } })
