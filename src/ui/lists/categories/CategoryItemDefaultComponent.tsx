/*
 * Draws one category name as a tab that passes its id to onSelectItem when pressed. The parent
 * decides through isCurrent whether it looks chosen; nothing is stored here.
 */
import { memo } from 'react'
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createHitSlop } from '@/ui/theme/hit-slops'

export type DefaultCategory<Id> = {
  id: Id
  name?: string | null
  /** Key of the text shown without a name. */
  translate?: string
}

/**
 * Later styles win: the default, the parent's own, the default for the current category, then the
 * parent's for it. A fontSize in itemTextStyle therefore has no effect on the current name, which
 * stays at dw(18) unless currItemTextStyle changes it.
 */
export type CategoryItemStyles = {
  itemStyle?: StyleProp<ViewStyle>
  itemTextStyle?: StyleProp<TextStyle>
  /** Added to the styles above for the current category. */
  currItemStyle?: StyleProp<ViewStyle>
  currItemTextStyle?: StyleProp<TextStyle>
}

/**
 * The component is memoized with a shallow comparison, so a new item, style object or onSelectItem
 * function renders it again.
 */
type Props<Id> = CategoryItemStyles & {
  item: DefaultCategory<Id>
  isCurrent: boolean
  onSelectItem: (id: Id) => void
}

function CategoryItemDefaultView<Id>({ item, isCurrent, onSelectItem, ...own }: Props<Id>) {
  const { id, name, translate } = item
  // Only the first letter changes: "sleep" becomes "Sleep". A null or empty name falls back to the
  // translated text, and without a key either the tab has no text.
  const text = name ? name.charAt(0).toUpperCase() + name.slice(1) : translate && t(translate)
  return (
    <TouchableComponent
      role="tab"
      aria-selected={isCurrent}
      hitSlop={WHOLE_STRIP}
      onPress={() => onSelectItem(id)}
      style={[styles.item, own.itemStyle, isCurrent && [styles.currItem, own.currItemStyle]]}
    >
      <TextComponent
        numberOfLines={1}
        style={[styles.text, own.itemTextStyle, isCurrent && [styles.currText, own.currItemTextStyle]]}
      >
        {text}
      </TextComponent>
    </TouchableComponent>
  )
}

/** The name of a category; the chosen one is larger and underlined. */
export const CategoryItemDefaultComponent = memo(CategoryItemDefaultView) as typeof CategoryItemDefaultView

const WHOLE_STRIP = createHitSlop(dw(10), { top: dw(12), bottom: dw(12) })

const styles = StyleSheet.create({
  item: { maxWidth: dw(220), marginHorizontal: dw(10) },
  currItem: { borderBottomWidth: dw(1.5), borderColor: COLORS.BLACK },
  text: { color: COLORS.SCORPION, fontSize: dw(16), letterSpacing: dw(-0.41) },
  currText: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.BLACK, fontSize: dw(18), letterSpacing: dw(-0.46) },
})
