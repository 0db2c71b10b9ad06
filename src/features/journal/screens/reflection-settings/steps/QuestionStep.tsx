import { useEffect, useImperativeHandle, useMemo, useRef, useState, type Ref } from 'react'
import { Animated, PixelRatio, StyleSheet, View, type TextStyle } from 'react-native'
import { THEMES, type Theme } from '@/features/journal/components/themes'
import { TEXT_LIMITS } from '@/core/texts/limits'
import { HideableView } from '@/ui/animations/HideableView'
import { between } from '@/ui/animations/between'
import { CharactersLeft } from '@/ui/inputs/CharactersLeft'
import { TextInput, type TextInputHandle } from '@/ui/inputs/TextInput'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE, LARGEST_READING_ZOOM } from '@/ui/theme/fonts'
import { RuledLines } from './RuledLines'
import type { StepHandle } from './step-handle'
import { StepTitle, type StepProgress } from './StepTitle'

type Props = {
  ref: Ref<StepHandle>
  question: string
  /** The start of a sentence, shown until the person types. */
  placeholder: string
  /** Initial text of the field. */
  answer: string
  color: Theme
  /** Shows the text field and focuses it. */
  isAnswer: boolean
  numberOfLines: number
  maxLength?: number
  /** The question appears up to 0.5, then the field. */
  animValue: StepProgress
  onTyped: (text: string) => void
}

/** A question with a text field for the answer. */
export function QuestionStep(props: Props) {
  const { ref, question, placeholder, answer, color, isAnswer, numberOfLines, animValue } = props
  const { maxLength = TEXT_LIMITS.REFLECTION_ANSWER, onTyped } = props
  const [text, setText] = useState(answer)
  const field = useRef<TextInputHandle>(null)
  useImperativeHandle(ref, () => ({ getData: () => text }), [text])
  useEffect(() => {
    if (isAnswer) field.current?.focus()
  }, [isAnswer])

  const [scrolled] = useState(() => new Animated.Value(0))
  const opacity = useMemo(() => between(animValue, 0.5, 1), [animValue])
  // Scaled here, because phones may enlarge the letters and the height of their lines differently.
  const zoom = Math.min(PixelRatio.getFontScale(), LARGEST_READING_ZOOM)
  // Whole, because Safari rounds the height of lines in text fields: they would drift away from the ruled ones.
  const lineHeight = dw(33.5 * zoom, true)
  const hintColor = color.name === THEMES.GREEN.name ? COLORS.BLUE_GREEN : COLORS.COCOA
  return (
    <View style={styles.step}>
      <StepTitle animValue={animValue} end={0.5}>
        {question}
      </StepTitle>
      <HideableView isHidden={!isAnswer} style={[styles.paper, { opacity, height: numberOfLines * lineHeight }]}>
        <RuledLines count={numberOfLines} lineHeight={lineHeight} scrolled={scrolled} />
        <TextInput
          ref={field}
          value={text}
          onChangeText={typed => {
            setText(typed)
            onTyped(typed)
          }}
          onScroll={({ nativeEvent }) => scrolled.setValue(readOffset(nativeEvent))}
          editable={isAnswer}
          multiline={numberOfLines > 1}
          maxLength={maxLength}
          placeholder={placeholder}
          placeholderTextColor={hintColor}
          accessibilityLabel={question}
          selectionColor={COLORS.BLUE_GREEN}
          textAlignVertical="top"
          allowFontScaling={false}
          style={[styles.text, { fontSize: dw(22) * zoom, lineHeight }]}
        />
      </HideableView>
      {maxLength === TEXT_LIMITS.REFLECTION_TITLE ? (
        <CharactersLeft
          isAnimated
          aria-hidden={!isAnswer}
          count={maxLength - text.trim().length}
          style={[styles.counter, { opacity, color: hintColor }]}
        />
      ) : null}
    </View>
  )
}

/** Phones pass the offset in the event, browsers the scrolled element. */
const readOffset = (event: { contentOffset?: { y: number }; target?: unknown }) =>
  event.contentOffset?.y ?? (event.target as { scrollTop?: number } | undefined)?.scrollTop ?? 0

const OVERHANG = dw(4)

const styles = StyleSheet.create({
  step: { flexShrink: 1, minHeight: 0 },
  paper: { flexShrink: 1, marginTop: dh(28), marginHorizontal: dw(30) },
  text: {
    flex: 1,
    // A field cuts off what leaves its box, and the hook of a "J" begins before its line.
    marginHorizontal: -OVERHANG,
    paddingHorizontal: OVERHANG,
    paddingVertical: 0,
    textAlign: 'left',
    // Browsers only.
    ...({ caretColor: COLORS.BLUE_GREEN } as TextStyle),
  },
  counter: { ...FONT_STYLE.SEMI_BOLD, marginTop: dh(8), marginRight: dw(30), fontSize: dw(14), textAlign: 'right' },
})
