import { memo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { MOODS_LIST, type Mood } from '@/features/journal/state/moods'
import { dw } from '@/ui/theme/dimensions'
import { THEMES_NAMES, type ThemeName } from '../themes'
import { MoodItem } from './MoodItem'

type Props = {
  activeMood?: Mood | null
  /** Called on every press. The parent holds the chosen mood. */
  activeMoodHandler: (mood: Mood) => void
  color?: ThemeName
  /** Shows a short name below each mood. */
  rateUs?: boolean
  style?: StyleProp<ViewStyle>
}

function MoodPickerView({ activeMood, activeMoodHandler, color = THEMES_NAMES.GREEN, rateUs, style }: Props) {
  return (
    <View role="radiogroup" style={[styles.row, style]}>
      {MOODS_LIST.map(item => (
        <MoodItem
          key={item.id}
          item={item}
          isActive={item === activeMood}
          isInactive={Boolean(activeMood) && item !== activeMood}
          color={color}
          rateUs={rateUs}
          activeMoodHandler={activeMoodHandler}
        />
      ))}
    </View>
  )
}

/** The five moods in a row. */
export const MoodPicker = Object.assign(memo(MoodPickerView), { COLORS: THEMES_NAMES })

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-around', paddingHorizontal: dw(15) },
})
