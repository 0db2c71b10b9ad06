import { memo, useEffect, useImperativeHandle, useRef, useState, type ComponentType, type Ref } from 'react'
import {
  Animated,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { TEXT_LIMITS } from '@/core/texts/limits'
import { afterTransitions } from '@/platform/app-life/transitions'
import type { EndResult } from '@/ui/animations/combinators'
import { NextButton } from '@/ui/buttons/NextButton'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { TextComponent } from '@/ui/text/TextComponent'
import { TitleComponent } from '@/ui/text/TitleComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE, LARGEST_ZOOM } from '@/ui/theme/fonts'
import { KeyboardAvoider, useIsKeyboardShown } from './keyboard'
import { TextInput, type TextInputHandle } from './TextInput'
import { useStepAnimations } from './use-step-animations'

export type TextSubmission = { value: string; params: { eventParams: { chars_num: number } } }

export type TextContainerHandle = {
  /** The text as typed, including spaces at its ends. */
  getInputValue: () => string
  /** A step accepts one submission each time it gains focus. This allows another one. */
  allowSubmission: () => void
  fadeInAnimation: (onEnd?: (result: EndResult) => void) => void
  fadeOutAnimation: (onEnd?: (result: EndResult) => void) => void
}

type ForwardButton = ComponentType<{ disabled?: boolean; style?: StyleProp<ViewStyle>; onPress: () => void }>

type Props = Pick<TextInputProps, 'multiline' | 'autoCapitalize' | 'accessibilityLabel' | 'maxFontSizeMultiplier'> & {
  ref?: Ref<TextContainerHandle>
  ButtonType?: ForwardButton
  title?: string
  titleStyle?: StyleProp<TextStyle>
  /** A text above the field. */
  prefix?: string
  /** The initial text. */
  value?: string
  /** Also submitted in place of an empty text, if that is allowed. */
  placeholder?: string
  placeholderColor?: string
  inputStyle?: StyleProp<TextStyle>
  maxLength?: number | null
  blurOnSubmit?: boolean
  /** The shortest text that can be submitted, without spaces at its ends. */
  numCharToVisibleNextBtn?: number
  /** The step is visible. */
  isFocused?: boolean
  onFadeInCallback?: (result: EndResult) => void
  setText?: (text: string) => void
  /** Called at every change. */
  onTyped?: (text: string) => void
  onNext: (submission: TextSubmission) => void
}

/** A whole screen for one question and one text. */
export const TextContainer = memo(function TextContainer({
  ref,
  ButtonType = NextButton,
  title,
  titleStyle,
  prefix,
  value,
  placeholder,
  placeholderColor = COLORS.REDDISH_GREY,
  inputStyle,
  maxLength,
  multiline = false,
  blurOnSubmit = false,
  autoCapitalize = 'sentences',
  accessibilityLabel = title || placeholder,
  maxFontSizeMultiplier = LARGEST_ZOOM,
  numCharToVisibleNextBtn,
  isFocused = false,
  onFadeInCallback,
  setText,
  onTyped,
  onNext,
}: Props) {
  const input = useRef<TextInputHandle>(null)
  const [text, setTypedText] = useState(value ?? '')
  const hasKeyboard = useIsKeyboardShown()
  const canGoOn = text.trim().length >= (numCharToVisibleNextBtn ?? 1)
  const animations = useStepAnimations(canGoOn)

  const canSubmit = useRef(true)
  const submit = () => {
    if (!canGoOn || !canSubmit.current) return
    canSubmit.current = false
    const trimmed = text.trim()
    if (text !== value) setText?.(trimmed)
    onNext({ value: trimmed || placeholder || '', params: { eventParams: { chars_num: text.length } } })
  }

  const fadeIn = useLatestCallback(() => animations.fadeIn(onFadeInCallback))
  useEffect(() => {
    if (!isFocused) return
    canSubmit.current = true
    fadeIn()
    // Opens the keyboard after the screen's transition. That starts in this moment too, hence the timeout.
    let cancel = () => clearTimeout(timer)
    const timer = setTimeout(() => {
      cancel = afterTransitions(() => input.current?.focus())
    })
    return () => cancel()
  }, [isFocused, fadeIn])

  useImperativeHandle(ref, () => ({
    getInputValue: () => text,
    allowSubmission: () => {
      canSubmit.current = true
    },
    fadeInAnimation: animations.fadeIn,
    fadeOutAnimation: animations.fadeOut,
  }))

  return (
    <KeyboardAvoider style={styles.step}>
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        style={styles.step}
        contentContainerStyle={styles.content}
      >
        <Pressable accessible={false} tabIndex={-1} onPress={() => input.current?.focus()} style={styles.page} />
        {title ? (
          <TitleComponent isAnimated style={[styles.title, titleStyle, animations.titleStyle]}>
            {title}
          </TitleComponent>
        ) : null}
        <Animated.View style={[styles.input, animations.inputStyle]}>
          {prefix ? <TextComponent style={styles.prefix}>{prefix}</TextComponent> : null}
          <TextInput
            ref={input}
            value={text}
            onChangeText={typed => {
              setTypedText(typed)
              onTyped?.(typed)
            }}
            onSubmitEditing={multiline && !blurOnSubmit ? undefined : submit}
            placeholder={placeholder}
            placeholderTextColor={placeholderColor}
            accessibilityLabel={accessibilityLabel}
            maxLength={maxLength ?? TEXT_LIMITS.TEXT_CONTAINER}
            style={[styles.text, inputStyle]}
            multiline={multiline}
            blurOnSubmit={blurOnSubmit}
            autoCapitalize={autoCapitalize}
            maxFontSizeMultiplier={maxFontSizeMultiplier}
          />
        </Animated.View>
        <View style={styles.besideButton} />
      </ScrollView>
      <Animated.View style={[styles.button, animations.buttonStyle]}>
        <ButtonType disabled={!canGoOn} onPress={submit} style={hasKeyboard && styles.buttonAboveKeyboard} />
      </Animated.View>
    </KeyboardAvoider>
  )
})

const styles = StyleSheet.create({
  step: { flex: 1 },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    pointerEvents: 'none',
    marginHorizontal: dw(38),
    fontSize: dw(28),
    letterSpacing: dw(-0.72),
  },
  content: { flexGrow: 1 },
  page: StyleSheet.absoluteFill,
  // The field is centred in the upper 80 % of the space above the keyboard; the rest is for the button.
  input: { flexGrow: 4, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  besideButton: { flexGrow: 1, pointerEvents: 'none' },
  prefix: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(28), textAlign: 'center' },
  text: { width: '100%', paddingHorizontal: dw(15), fontSize: dw(28) },
  button: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  buttonAboveKeyboard: { marginRight: dh(10), marginBottom: dh(10) },
})
