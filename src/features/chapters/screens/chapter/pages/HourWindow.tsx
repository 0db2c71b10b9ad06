import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { PAPER_SHADOW } from '@/ui/theme/shadow'
import { Appearing } from '../../../components/Appearing'

const VIEWS = {
  dawn: require('../hours/dawn.webp'),
  day: require('../hours/day.webp'),
  dusk: require('../hours/dusk.webp'),
  night: require('../hours/night.webp'),
} as const

function getView(time: string): keyof typeof VIEWS {
  const hour = parseInt(time, 10)
  if (hour < 5 || hour >= 20) return 'night'
  if (hour < 9) return 'dawn'
  return hour < 17 ? 'day' : 'dusk'
}

const FADE_MS = 400

/** A picture of the coast at the chosen time of day. */
export function HourWindow({ time }: { time: string }) {
  const view = getView(time)
  const [shown, setShown] = useState({ view, before: view })
  if (view !== shown.view) setShown({ view, before: shown.view })
  return (
    <View aria-hidden style={styles.rim}>
      <Image source={VIEWS[shown.before]} style={styles.picture} />
      <View style={styles.above}>
        <Appearing key={view} duration={FADE_MS}>
          <Image source={VIEWS[view]} style={styles.picture} />
        </Appearing>
      </View>
    </View>
  )
}

const RIM = dw(7)
const SIZE = dw(160)
const INNER = SIZE - 2 * RIM

const styles = StyleSheet.create({
  rim: {
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    padding: RIM,
    borderRadius: SIZE / 2,
    backgroundColor: COLORS.WHITE,
    pointerEvents: 'none',
    ...PAPER_SHADOW,
  },
  above: { position: 'absolute', top: RIM, left: RIM },
  picture: { width: INNER, height: INNER, borderRadius: INNER / 2 },
})
