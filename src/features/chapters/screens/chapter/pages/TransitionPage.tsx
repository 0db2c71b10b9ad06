import { useEffect } from 'react'
import { Easing, StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import { Vector } from '@/platform/vector-animation/Vector'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useSound } from '@/ui/players/use-sound'
import { BALANCED_LINES } from '@/ui/text/balanced-lines'
import { TextComponent } from '@/ui/text/TextComponent'
import { dh, dw, HEADER_HEIGHT } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { AUDIO } from '@/ui/theme/sounds'
import { FadeInVertical } from '../../../components/FadeInVertical'
import { WrapperContent } from '../../../components/WrapperContent'
import { DURATION } from '../page-look'
import type { PageProps } from './page-props'

const TRANSITION_ANIMATIONS = {
  STEP_1: require('../../../../../../assets/animations/first-step.json'),
  STEP_2: require('../../../../../../assets/animations/second-step.json'),
}

/** An animation of an opening lock after a completed chapter. */
export function TransitionPage({ data, animValue }: PageProps<'transition'>) {
  const step = data.content.typeTransition
  const name = useAppSelector(selectUserNameWithoutDefault)
  const opening = { from: 0, duration: DURATION.TRANSITION, easing: Easing.linear, useNativeDriver: false }
  const progress = useFollowingValue(1, opening)
  const playSound = useLatestCallback(useSound(AUDIO.GREEN_LOCK))
  useEffect(() => playSound(), [playSound])

  return (
    <WrapperContent button={data.button} style={styles.page}>
      <FadeInVertical progress={animValue} window={[0, 0.1]} style={styles.picture}>
        <Vector source={TRANSITION_ANIMATIONS[step]} progress={progress} style={styles.animation} />
      </FadeInVertical>
      <View style={styles.texts}>
        <FadeInVertical progress={animValue} window={[0.1, 0.2]}>
          <TextComponent role="heading" style={styles.title}>
            {withName(step, 'TITLE', name)}
          </TextComponent>
        </FadeInVertical>
        <FadeInVertical progress={animValue} window={[0.2, 0.3]}>
          <TextComponent style={styles.message}>{withName(step, 'MESSAGE', name)}</TextComponent>
        </FadeInVertical>
      </View>
    </WrapperContent>
  )
}

/** Two of the texts contain the person's name and have a variant without it. */
function withName(step: keyof typeof TRANSITION_ANIMATIONS, part: 'TITLE' | 'MESSAGE', name: string | null) {
  const hasName = (step === 'STEP_1') === (part === 'MESSAGE')
  const key = `CHAPTER.TRANSITION.${step}.${part}`
  return t(hasName && !name ? `${key}_WITHOUT_NAME` : key, { name })
}

const styles = StyleSheet.create({
  page: { justifyContent: 'flex-start' },
  picture: { marginTop: -HEADER_HEIGHT },
  animation: { width: dw(375), height: dw(375) },
  texts: { flexGrow: 1, justifyContent: 'center', marginTop: dh(-50), paddingHorizontal: dw(50) },
  title: { ...FONT_STYLE.BOLD, fontSize: dw(28), letterSpacing: dw(-0.72), textAlign: 'center' },
  message: {
    marginTop: dh(8),
    fontSize: dw(20),
    lineHeight: dw(30),
    letterSpacing: dw(-0.51),
    textAlign: 'center',
    ...BALANCED_LINES,
  },
})
