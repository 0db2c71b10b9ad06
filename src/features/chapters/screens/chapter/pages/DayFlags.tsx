import { useState } from 'react'
import { Animated, Easing, Image, StyleSheet, View, type ImageSourcePropType } from 'react-native'
import { DAYS_NAMES_LIST, type Weekday } from '@/core/dates/constants'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { getDaysWeek } from '@/ui/pickers/days-week'
import { dw } from '@/ui/theme/dimensions'

const FLAGS: ImageSourcePropType[] = [
  require('../flags/0.png'),
  require('../flags/1.png'),
  require('../flags/2.png'),
  require('../flags/3.png'),
  require('../flags/4.png'),
  require('../flags/5.png'),
  require('../flags/6.png'),
]

/** Shows a flag above the chip of every chosen day. */
export function DayFlags({ days }: { days: Weekday[] }) {
  const [order] = useState(getDaysWeek)
  return (
    <View aria-hidden style={styles.masts}>
      <Image source={require('../flags/masts.webp')} style={styles.picture} />
      {order.map((day, i) => (
        <View key={day} style={[styles.place, { left: dw(9 + i * 50) }]}>
          <Flag source={FLAGS[DAYS_NAMES_LIST.indexOf(day)]} isUp={days.includes(day)} />
        </View>
      ))}
    </View>
  )
}

const UP_MS = 300
const DOWN_MS = 200

function Flag({ source, isUp }: { source: ImageSourcePropType; isUp: boolean }) {
  const height = useFollowingValue(isUp, { duration: isUp ? UP_MS : DOWN_MS, easing: Easing.ease })
  const translateY = height.interpolate({ inputRange: [0, 1], outputRange: [dw(38), 0] })
  return <Animated.Image source={source} style={[styles.flag, { opacity: height, transform: [{ translateY }] }]} />
}

const styles = StyleSheet.create({
  masts: { width: dw(345), height: dw(78), pointerEvents: 'none' },
  picture: { width: dw(345), height: dw(78) },
  place: { position: 'absolute', top: dw(9) },
  flag: { width: dw(34), height: dw(28) },
})
