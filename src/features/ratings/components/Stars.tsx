/*
 * Draws a row of five stars and turns the first tap into one of two callbacks. The row alone holds
 * the chosen index; the stars get their lit state and a shared handler from it and keep no state.
 */
import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import type { Picture } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

const STAR: Picture = require('./star.png')
const GLOW: Picture = require('./star-glow.png')
const INDEXES = [0, 1, 2, 3, 4]
/**
 * Lies below the lowest index, so `index <= chosen` lights no star before a tap.
 */
const NONE = -1

type RowProps = {
  /** Called for five stars. */
  onSuccess?: () => void
  /** Called for fewer stars. */
  onCancel?: () => void
}

/** Five stars to choose from. Only the first tap counts. */
export function StarWrapperComponent({ onSuccess, onCancel }: RowProps) {
  const [chosen, setChosen] = useState(NONE)
  const choose = (index: number) => {
    // Nothing sets `chosen` back, so the row stays locked until it is mounted anew.
    if (chosen !== NONE) return
    setChosen(index)
    // A tap on the third star passes index 2, lights 0 to 2 and calls onCancel; index 4 calls
    // onSuccess.
    if (index === INDEXES.length - 1) onSuccess?.()
    else onCancel?.()
  }
  return (
    <View style={styles.row}>
      {INDEXES.map(index => (
        <StarItemComponent key={index} index={index} isActive={index <= chosen} onPress={choose} />
      ))}
    </View>
  )
}

type StarProps = { index: number; isActive: boolean; onPress: (index: number) => void }

const StarItemComponent = ({ index, isActive, onPress }: StarProps) => (
  <TouchableComponent
    onPress={() => onPress(index)}
    accessibilityLabel={t('CONTROLS.STARS', { number: index + 1 })}
    style={styles.item}
  >
    {isActive && <Image source={GLOW} style={styles.glow} />}
    <Image source={STAR} tintColor={isActive ? COLORS.SALOMIE : undefined} style={styles.star} />
  </TouchableComponent>
)

/**
 * The glow measures 70 against the star's 50, so an offset of -10 centres it: (70 - 50) / 2 = 10.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  item: { width: dw(50), height: dw(50), marginHorizontal: dw(5) },
  // The picture has a margin of 5 around the star.
  star: { width: dw(50), height: dw(50) },
  glow: { position: 'absolute', left: dw(-10), top: dw(-10), width: dw(70), height: dw(70) },
})
