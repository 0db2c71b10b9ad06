/*
 * Shows a titled box that opens a list of items below itself and reports the chosen value. The
 * component keeps the choice itself: the parent hears of it through `onChangeValue` but cannot
 * preset or clear it by a prop. While the list is open, a transparent area behind it catches
 * presses elsewhere and closes it.
 */
import { useState } from 'react'
import { Image, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { createShadow, PAPER_SHADOW } from '@/ui/theme/shadow'
import { FieldTitle } from './FieldTitle'

/**
 * Values must be unique within a list, since they serve as React keys and identify the chosen
 * item.
 */
type Item<Value> = { label: string; value: Value }

type Props<Value> = {
  items: readonly Item<Value>[]
  title: string
  /** Shown until something is chosen. */
  placeholder: string
  onChangeValue: (value: Value) => void
  style?: StyleProp<ViewStyle>
  /** Of the closed box. */
  styleDropDown?: StyleProp<ViewStyle>
}

/** A drop-down menu. Its list covers what follows, so give it a higher `zIndex` than the next elements. */
export function CustomDropDown<Value extends string | number>(props: Props<Value>) {
  const { items, title, placeholder, onChangeValue, style, styleDropDown } = props
  const [isOpen, setIsOpen] = useState(false)
  const [value, setValue] = useState<Value | null>(null)
  // Looked up anew on each render, so a changed label shows at once. If the items no longer
  // contain the value, the placeholder returns, although the value is still stored.
  const chosen = items.find(item => item.value === value)

  // Closes the list first, so pressing the row that is already chosen also closes it, but without
  // calling `onChangeValue` again.
  const choose = (next: Value) => {
    setIsOpen(false)
    if (next === value) return
    setValue(next)
    onChangeValue(next)
  }
  // The catching area comes before the box and the list, so these lie above it and still receive
  // their own presses. It is hidden from screen readers and the tab order; there, pressing the box
  // again closes the list.
  return (
    <View style={[styles.above, style]}>
      <FieldTitle>{title}</FieldTitle>
      {isOpen && <Pressable accessible={false} tabIndex={-1} onPress={() => setIsOpen(false)} style={styles.around} />}
      <View>
        <TouchableComponent
          onPress={() => setIsOpen(!isOpen)}
          hasOpacity={false}
          accessibilityLabel={`${title} ${chosen?.label ?? placeholder}`}
          aria-expanded={isOpen}
          style={[styles.box, isOpen && styles.boxOpen, styleDropDown]}
        >
          <TextComponent numberOfLines={1} style={[styles.text, !chosen && styles.placeholder]}>
            {chosen?.label ?? placeholder}
          </TextComponent>
          <Image source={IMAGES.ICON_BACK_BROWN} style={[styles.arrow, isOpen && styles.arrowUp]} />
        </TouchableComponent>
        {isOpen && (
          <View style={styles.list}>
            {items.map(item => (
              <TouchableComponent
                key={item.value}
                onPress={() => choose(item.value)}
                aria-selected={item === chosen}
                style={[styles.row, item === chosen && styles.chosen]}
              >
                <TextComponent>{item.label}</TextComponent>
              </TouchableComponent>
            ))}
          </View>
        )}
      </View>
    </View>
  )
}

/**
 * The list is positioned absolutely, so opening it does not move the form. It starts at dw(56),
 * which leaves dw(2) below the box of dw(54). It does not scroll: five rows of dw(38) take dw(190)
 * plus the borders, so it suits short lists.
 */
const styles = StyleSheet.create({
  above: { zIndex: 1 },
  // Covers the form, so that a press outside the list closes it.
  around: { position: 'absolute', top: dh(-667), bottom: dh(-300), left: dw(-15), right: dw(-15) },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: dw(54),
    paddingHorizontal: dw(15),
    borderWidth: dw(1),
    borderRadius: dw(10),
    borderColor: COLORS.WHITE,
    backgroundColor: COLORS.WHITE,
    ...PAPER_SHADOW,
  },
  boxOpen: { borderColor: COLORS.SEA },
  text: { flex: 1 },
  placeholder: { color: getColorAlpha(COLORS.BLACK, 0.4) },
  arrow: { width: dw(14), height: dw(14), transform: [{ rotate: '-90deg' }] },
  arrowUp: { transform: [{ rotate: '90deg' }] },
  list: {
    position: 'absolute',
    top: dw(56),
    left: 0,
    right: 0,
    overflow: 'hidden',
    borderWidth: dw(1),
    borderRadius: dw(10),
    borderColor: COLORS.SEA,
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.GREYISH, opacity: 0.3, radius: 6, offset: 3 }),
  },
  row: { justifyContent: 'center', height: dw(38), paddingHorizontal: dw(15) },
  chosen: { backgroundColor: COLORS.LIGHT_BLUE_GREY },
})
