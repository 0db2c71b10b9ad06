/*
 * Lays out an entry for reading: titles, mood, spheres, then each question with its answer.
 * Sections without data are left out, so the page closes up without gaps. It renders from its
 * props alone and leaves the scrolling to the sheet around it.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { getMoodText, type Mood } from '@/features/journal/state/moods'
import type { LifeSphere } from '@/features/journal/state/records'
import type { ReflectionQuestion } from '@/features/journal/state/views'
import { ReadingText } from '@/ui/text/ReadingText'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { MoodIcon } from '../moods/MoodIcon'
import { SphereIcon } from '../spheres/SphereIcon'

type Props = {
  title: string
  subtitle?: string
  mood?: Mood | null
  spheres: readonly LifeSphere[]
  /**
   * Paired with `answers` by index, so both lists must keep the same order. Answers beyond the
   * last question aren't shown.
   */
  questions: readonly ReflectionQuestion[]
  answers: readonly (string | null)[]
}

/** The complete entry about a day or a habit. The person's own text has the strongest contrast. */
export const ReflectionInfoDiary = memo(function ReflectionInfoDiary(props: Props) {
  const { title, subtitle, mood, spheres, questions, answers } = props
  // The heading above the spheres contains the mood's text, so without a mood the spheres appear
  // without a heading. A sphere's own title is preferred; the text looked up by its id is used if
  // the title is null or undefined, but not if it is empty. For the questions, take a second one
  // without text: with the answer "Slept well" the answer stands alone, and with null the whole
  // part is skipped. A question that has text but no answer shows "-".
  return (
    <View style={styles.page}>
      <ReadingText role="heading" style={styles.title}>
        {title}
      </ReadingText>
      {subtitle ? <ReadingText style={styles.subtitle}>{subtitle}</ReadingText> : null}
      {mood ? (
        <View style={styles.mood}>
          <MoodIcon name={mood.icon} style={styles.face} />
          <ReadingText style={styles.moodText}>{getMoodText(mood)}</ReadingText>
        </View>
      ) : null}
      {spheres.length ? (
        <View style={styles.part}>
          {mood ? (
            <ReadingText style={styles.question}>
              {t('REFLECTION.SETTINGS.DAY.SPHERE', { mood: getMoodText(mood).toLowerCase() })}
            </ReadingText>
          ) : null}
          <View style={styles.spheres}>
            {spheres.map((sphere, index) => (
              <View key={index} style={styles.sphere}>
                <SphereIcon name={sphere.name} style={styles.sphereIcon} />
                <ReadingText style={styles.sphereName}>{sphere.title ?? t(`SPHERES.SPHERE_${sphere.id}`)}</ReadingText>
              </View>
            ))}
          </View>
        </View>
      ) : null}
      {questions.map(({ id, question }, index) =>
        // Some entries have no second question.
        question || answers[index] ? (
          <View key={id} style={styles.part}>
            {question ? <ReadingText style={styles.question}>{question}</ReadingText> : null}
            <ReadingText selectable style={styles.answer}>
              {answers[index] || '-'}
            </ReadingText>
          </View>
        ) : null,
      )}
    </View>
  )
})

/**
 * A sphere takes at least half the width, so two short names share a line and a longer one may get
 * a line to itself. `sphereName` can shrink, which makes a very long name wrap beside its icon.
 * Each `part` carries its own top margin, so an omitted part leaves no space behind.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: dw(25), paddingTop: dh(18) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(28), lineHeight: dw(36), letterSpacing: dw(-0.72) },
  subtitle: { color: COLORS.COCOA, fontSize: dw(15), lineHeight: dw(20) },
  mood: { flexDirection: 'row', alignItems: 'center', marginTop: dh(18) },
  face: { width: dw(44), height: dw(44), marginRight: dw(12), resizeMode: 'contain' },
  moodText: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), letterSpacing: dw(-0.46) },
  part: { marginTop: dh(24) },
  question: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.COCOA, fontSize: dw(16), lineHeight: dw(22) },
  spheres: { flexDirection: 'row', flexWrap: 'wrap', marginTop: dh(4) },
  sphere: { flexDirection: 'row', alignItems: 'center', minWidth: '50%', marginTop: dh(8) },
  sphereIcon: { width: dw(36), height: dw(36), marginRight: dw(10), resizeMode: 'contain' },
  sphereName: { flexShrink: 1, fontSize: dw(17) },
  answer: { marginTop: dh(4), fontSize: dw(17), lineHeight: dw(26) },
})
