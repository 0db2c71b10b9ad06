/*
 * Draws one picture of the grid as a button, with a dimmed layer and a check mark on top when it
 * is selected. It keeps no state: a tap hands its id to the parent, which answers with a new
 * selected prop.
 */
import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

type Props = {
  id: number
  /** URL of the thumbnail. */
  picture: string
  label: string
  selected?: boolean
  onPress?: (id: number) => void
}

export const VisualMotivationPicture = memo(function VisualMotivationPicture(props: Props) {
  const { id, picture, label, selected = false, onPress } = props
  return (
    <TouchableComponent
      accessibilityLabel={label}
      accessibilityState={selected ? SELECTED : undefined}
      aria-pressed={selected}
      style={styles.cell}
      onPress={() => onPress?.(id)}
    >
      <CachedImage source={{ uri: picture }} resizeMode="cover" style={styles.picture} />
      {selected ? (
        <View style={styles.overlay}>
          <Image source={require('../icon-select.png')} style={styles.mark} />
        </View>
      ) : null}
    </TouchableComponent>
  )
})

/**
 * One shared object, so its identity stays the same between renders. It is read only while
 * rendering, after the module has been evaluated.
 */
const SELECTED = { selected: true }

/**
 * The percentage is of the row, the margins are fixed, so the list's padding has to suit both.
 */
const styles = StyleSheet.create({
  cell: { width: '30%', height: dw(197), marginHorizontal: dw(5), marginBottom: dw(10) },
  picture: { width: '100%', height: '100%', backgroundColor: COLORS.VERY_LIGHT_PINK },
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: getColorAlpha(COLORS.DARK_TAUPE, 0.5) },
  mark: { position: 'absolute', right: dw(8), bottom: dw(7), width: dw(24), height: dw(24) },
})
