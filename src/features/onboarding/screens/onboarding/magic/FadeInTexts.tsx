import { useMemo } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { between } from '@/ui/animations/between'
import { getCrossingStartEndValues } from '@/ui/animations/crossing-windows'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = { animValue: Animated.Value; data: string[] }

/** The row fades in up to the first fraction of its time, its tick up to the second. */
const ROW = 0.465
const TICK = 0.93

/** Sentences that fade in one by one, each followed by its tick. */
export function FadeInTexts({ animValue, data }: Props) {
  const windows = getCrossingStartEndValues(data.length, { crossing: 0 })
  return (
    <View>
      {data.map((item, i) => (
        <FadeText key={item} animValue={animValue} start={windows[i][0]} end={windows[i][1]} item={item} />
      ))}
    </View>
  )
}

function FadeText({
  animValue,
  start,
  end,
  item,
}: {
  animValue: Animated.Value
  start: number
  end: number
  item: string
}) {
  const { row, tick } = useMemo(() => {
    const [rowEnd, tickEnd] = [ROW, TICK].map(part => start + part * (end - start))
    return {
      row: {
        opacity: between(animValue, start, rowEnd),
        transform: [{ translateY: between(animValue, start, rowEnd, dw(80), 0) }],
      },
      tick: { opacity: between(animValue, rowEnd, tickEnd) },
    }
  }, [animValue, start, end])
  return (
    <Animated.View style={[styles.row, row]}>
      <Animated.Image source={IMAGES.ICON_DONE} resizeMode="contain" style={[styles.tick, tick]} />
      <TextComponent style={styles.text}>{item}</TextComponent>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: dw(10) },
  tick: { width: dw(15), height: dw(12), marginRight: dw(10) },
  text: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.WHITE, fontSize: dw(16) },
})
