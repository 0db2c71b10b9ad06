import { memo, useEffect, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { NATIVE_DRIVER } from '@/platform/device/os'
import { t } from '@/core/texts'
import { getMoodText, type Mood } from '@/features/journal/state/moods'
import { useReducedMotion } from '@/ui/animations/reduced-motion'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import type { Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import type { ThemeName } from '../themes'
import { MOOD_COLORS } from './mood-colors'
import { MoodIcon } from './MoodIcon'

type Props = {
  item: Mood
  /** This mood is chosen. */
  isActive?: boolean
  /** Another mood is chosen. */
  isInactive?: boolean
  /** The theme for moods that aren't chosen. */
  color: ThemeName
  /** Shows a short name below each mood. */
  rateUs?: boolean
  activeMoodHandler: (mood: Mood) => void
}

/** A mood that can be chosen. */
export const MoodItem = memo(function MoodItem(props: Props) {
  const { item, isActive = false, isInactive = false, color, rateUs = false, activeMoodHandler } = props
  const size = isActive ? LARGEST : isInactive ? SMALL : USUAL
  const scale = useSpring(size / LARGEST)
  return (
    <TouchableComponent
      role="radio"
      aria-checked={isActive}
      accessibilityLabel={getMoodText(item)}
      onPress={() => activeMoodHandler(item)}
      style={styles.item}
    >
      <Glow color={MOOD_COLORS[item.id]} isShown={isActive} />
      <Animated.View style={[styles.box, { transform: [{ scale }] }]}>
        <MoodIcon name={item.icon} style={styles.face} />
        {/* On top of the coloured icon, so that fading it in cross-fades the two. */}
        <MutedFace item={item} color={color} isShown={isInactive} />
      </Animated.View>
      {rateUs || isActive ? (
        <TextComponent style={[styles.label, rateUs && styles.shortLabel, rateUs && isActive && styles.chosenLabel]}>
          {rateUs ? t(item.translateShort) : t(item.translate).replace(' ', '\n')}
        </TextComponent>
      ) : null}
    </TouchableComponent>
  )
})

function Glow({ color, isShown }: { color: string; isShown: boolean }) {
  const opacity = useSpring(isShown ? 1 : 0)
  return <Animated.Image source={GLOW} tintColor={color} style={[styles.glow, { opacity }]} />
}

function MutedFace({ item, color, isShown }: { item: Mood; color: ThemeName; isShown: boolean }) {
  const opacity = useSpring(isShown ? 1 : 0)
  return (
    <Animated.View style={[styles.muted, { opacity }]}>
      <MoodIcon name={item.icon} type={color} style={styles.face} />
    </Animated.View>
  )
}

/** Animates to `toValue` with a spring, or sets it at once if reduced motion is on. */
function useSpring(toValue: number) {
  const [value] = useState(() => new Animated.Value(toValue))
  const isReduced = useReducedMotion()
  useEffect(() => {
    if (isReduced) return value.setValue(toValue)
    const animation = Animated.spring(value, { toValue, speed: 24, bounciness: 7, useNativeDriver: NATIVE_DRIVER })
    animation.start()
    return () => animation.stop()
  }, [value, toValue, isReduced])
  return value
}

const GLOW: Picture = require('./glow.webp')

const LARGEST = dw(54)
const USUAL = dw(44)
const SMALL = dw(40)

const styles = StyleSheet.create({
  item: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: { alignItems: 'center', justifyContent: 'center', width: LARGEST, height: LARGEST },
  glow: { position: 'absolute', top: dw(-25), width: dw(104), height: dw(104), pointerEvents: 'none' },
  face: { width: LARGEST, height: LARGEST, resizeMode: 'contain' },
  muted: { position: 'absolute', top: 0, left: 0 },
  label: { ...FONT_STYLE.SEMI_BOLD, marginTop: dw(8), fontSize: dw(15), lineHeight: dw(19), textAlign: 'center' },
  shortLabel: { ...FONT_STYLE.REGULAR, color: COLORS.COCOA, fontSize: dw(13) },
  chosenLabel: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.PROPER_BLACK },
})
