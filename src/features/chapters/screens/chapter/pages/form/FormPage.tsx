import { useEffect, useMemo } from 'react'
import { Animated, Easing, Keyboard, StyleSheet, View } from 'react-native'
import { useAppDispatch } from '@/core/store/hooks'
import { setChapterDraft } from '@/features/courses/state/slice'
import { watchAppState } from '@/platform/app-life/app-state'
import { HideableView } from '@/ui/animations/HideableView'
import { between } from '@/ui/animations/between'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useScrollEvent } from '@/ui/lists/use-scroll-event'
import { Card } from '@/ui/pictures/Card'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw, HEADER_HEIGHT } from '@/ui/theme/dimensions'
import { PAPER_SHADOW } from '@/ui/theme/shadow'
import { FadeInVertical } from '../../../../components/FadeInVertical'
import { HEIGHT_SMALL } from '../../../../components/page-buttons/page-button-styles'
import { SmallButton } from '../../../../components/page-buttons/RoundButton'
import { PageTitle } from '../../../../components/PageTitle'
import type { PageProps } from '../page-props'
import { Examples } from './Examples'
import { Field } from './Field'
import { getFields, useAnswers, type Answers } from './use-answers'
import { useKeepInView } from './use-keep-in-view'

/** A page with text fields: one within a sentence, or several with labels. */
export function FormPage(props: PageProps<'form_single' | 'form_multiple'>) {
  const { data, draft, userHabitId, animValue, animHeaderValue, disabledButtons, onNext, setIsEdited } = props
  const fields = useMemo(() => getFields(data), [data])
  const form = useAnswers(fields, data.type === 'form_single', draft?.content as Answers | undefined)
  useEffect(() => setIsEdited(form.isEdited), [setIsEdited, form.isEdited])
  const dispatch = useAppDispatch()
  useLeavingApp(() => {
    if (form.isEdited && data.id)
      dispatch(setChapterDraft({ userHabitId, idPage: data.id, content: form.answers, isUnsent: true }))
  })
  const { scroll, content, field: writtenField, keepInView, setHeight } = useKeepInView()
  const examples = useMemo(() => [...new Set(data.content.examples)], [data])
  const examplesOpacity = useMemo(() => between(animValue, 0.66, 1), [animValue])
  const onScroll = useScrollEvent(animHeaderValue)
  const hasExamples = examples.length > 0 && form.canTakeExample
  const canSubmit = form.isAnswered && form.focusedField === null
  const submit = () => {
    Keyboard.dismiss()
    return onNext({ draft: form.answers })
  }
  // The second of two quick presses on the arrow reaches the example below it.
  const takeExample = (text: string) => disabledButtons || form.takeExample(text)
  return (
    <>
      <Animated.ScrollView
        ref={scroll}
        onScroll={onScroll}
        scrollEventThrottle={16}
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.page, examples.length > 0 && styles.aboveExamples]}
      >
        <View ref={content} style={[styles.content, !examples.length && styles.aboveButton]}>
          <FadeInVertical progress={animValue} window={[0, 0.5]}>
            <PageTitle text={data.content.title} />
          </FadeInVertical>
          <FadeInVertical progress={animValue} window={[0.5, 1]}>
            <Card isShadowVisible={false} style={styles.card}>
              {fields.map((field, i) => (
                <View key={i} style={i > 0 && styles.below}>
                  <Field
                    {...field}
                    ref={i === form.openField ? writtenField : undefined}
                    text={form.texts[i] ?? ''}
                    isOpen={i === form.openField}
                    onOpen={() => form.open(i)}
                    onChangeText={text => form.write(i, text)}
                    onFocus={() => form.focus(i)}
                    onBlur={() => form.close(i)}
                    onResize={keepInView}
                  />
                </View>
              ))}
            </Card>
          </FadeInVertical>
        </View>
      </Animated.ScrollView>
      {hasExamples && (
        <Examples examples={examples} onPress={takeExample} opacity={examplesOpacity} isBehindButton={canSubmit} />
      )}
      <NextButton isShown={canSubmit} disabled={disabledButtons} onPress={submit} />
    </>
  )
}

/** In the background the system may end the app at any time. */
function useLeavingApp(keepAnswers: () => void) {
  const keep = useLatestCallback(keepAnswers)
  useEffect(() => watchAppState(state => state !== 'active' && keep()), [keep])
}

const FADE_MS = 200

type NextButtonProps = { isShown: boolean; disabled: boolean; onPress: () => unknown }

/** Hidden while the person types. */
function NextButton({ isShown, disabled, onPress }: NextButtonProps) {
  const opacity = useFollowingValue(isShown, { from: 0, duration: FADE_MS, easing: Easing.ease })
  // Uses the range from 2 to 1, so that the button fades in without sliding.
  const value = useMemo(() => opacity.interpolate({ inputRange: [0, 1], outputRange: [2, 1] }), [opacity])
  return (
    <HideableView isHidden={!isShown} style={styles.button}>
      <SmallButton animValue={value} disabled={disabled || !isShown} onPress={onPress} />
    </HideableView>
  )
}

const styles = StyleSheet.create({
  // Extends below the header.
  page: { flex: 1, marginTop: -HEADER_HEIGHT },
  content: { paddingTop: HEADER_HEIGHT + dh(13), paddingBottom: dh(15) },
  aboveExamples: { marginBottom: HEIGHT_SMALL },
  aboveButton: { paddingBottom: HEIGHT_SMALL },
  card: { marginTop: dh(20), paddingTop: dw(20), paddingBottom: dw(16), ...PAPER_SHADOW },
  below: { marginTop: dw(10), paddingTop: dw(10), borderTopWidth: 1, borderTopColor: COLORS.LINEN },
  button: { position: 'absolute', right: 0, bottom: 0, pointerEvents: 'box-none' },
})
