/*
 * Renders the main button of a greeting and, if the store says so, a line below it that leads to
 * the sign-in. The greeting owns the animated value and the disabled state, and passes both in.
 * The main button hands control back through `onPress`, while the sign-in link tracks its own
 * event and navigates by itself.
 */
import { Animated, StyleSheet } from 'react-native'
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { WELCOME_LIST_TYPE } from '@/core/remote-config/defaults'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { selectIsShowSignInPhrase } from '@/features/onboarding/state/flow-selectors'
import { NextButtonComponent } from '@/ui/buttons/NextButtonComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_15 } from '@/ui/theme/hit-slops'

/**
 * `animationValue` runs from 0 to 1 and also serves as the opacity of the sign-in line. `type`
 * chooses the text colour and is sent with the sign-in event.
 */
type Props = {
  animationValue: Animated.Value
  disabled: boolean
  onPress: () => unknown
  title: string
  type: string
}

/** Starts the onboarding, or opens the sign-in for people with an account. */
export function WelcomeButtonComponent({ animationValue, disabled, onPress, title, type }: Props) {
  // Decides two things at once: whether the line is rendered, and whether the button needs a
  // bottom margin of its own in place of that line.
  const isSignInShown = useAppSelector(selectIsShowSignInPhrase)
  // White replaces the taupe on the picture greeting, where the line lies over the meadow. In the
  // other cases the second entry is `false`, which React Native ignores in a style array.
  const textStyle = [styles.text, type === WELCOME_LIST_TYPE.NEW_SCREEN && styles.textOnPicture]
  // `screenFrom` tells the sign-in screen that it was opened from the welcome step.
  const openSignIn = () => {
    trackEvent(AC.ONBOARDING, AE.ONBOARDING.WELCOME.signIn, { type })
    navigationService.navigate(ROUTES.SIGN_IN, { screenFrom: AP.SIGN_IN_UP.screen.screenFrom.welcome })
  }
  // `disabled` reaches just the main button, so the sign-in link can be pressed while the entrance
  // still runs. The arrow around `onPress` drops the press event, so the callback gets no
  // arguments.
  return (
    <>
      <NextButtonComponent
        title={title}
        animationValue={animationValue}
        disabled={disabled}
        onPress={() => onPress()}
        style={!isSignInShown && styles.alone}
      />
      {isSignInShown && (
        <Animated.View style={[styles.line, { opacity: animationValue }]}>
          <TextComponent style={textStyle}>{`${t('SETTINGS.HAVE_ACCOUNT')} `}</TextComponent>
          <TouchableTextComponent
            text={t('SETTINGS.SIGN_IN')}
            textStyle={[textStyle, styles.link]}
            onPress={openSignIn}
            hitSlop={HIT_SLOP_15}
          />
        </Animated.View>
      )}
    </>
  )
}

/**
 * `link` comes after `textStyle` in the array, so it adds weight and underline but keeps the
 * colour chosen there.
 */
const styles = StyleSheet.create({
  alone: { marginBottom: dw(30) },
  line: { flexDirection: 'row', justifyContent: 'center', marginVertical: dw(15) },
  text: { color: COLORS.DARK_TAUPE, fontSize: dw(16) },
  textOnPicture: { color: COLORS.WHITE },
  link: { ...FONT_STYLE.SEMI_BOLD, textDecorationLine: 'underline' },
})
