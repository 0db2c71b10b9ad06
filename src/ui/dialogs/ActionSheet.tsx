import { memo, useImperativeHandle, useState, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { t } from '@/core/texts'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { Modal } from './Modal'

export type ActionSheetHandle = { show: () => void }

type Props = {
  ref?: Ref<ActionSheetHandle>
  title?: string
  options: readonly string[]
  /** Also passed to `onPress` when the sheet is closed without a choice. */
  cancelButtonIndex: number
  /** Highlights an option that cannot be undone. */
  destructiveButtonIndex?: number
  onPress: (index: number) => void
}

/** A sheet with a short list of actions. */
export const ActionSheet = memo(function ActionSheet(props: Props) {
  const { ref, title, options, cancelButtonIndex, destructiveButtonIndex, onPress } = props
  const insets = useSafeAreaInsets()
  const [isOpen, setIsOpen] = useState(false)
  useImperativeHandle(ref, () => ({ show: () => setIsOpen(true) }), [])

  const choose = (index: number) => {
    // Ignores a second press while the sheet is closing.
    if (!isOpen) return
    setIsOpen(false)
    onPress(index)
  }
  const titleStyle = (index: number) => [
    styles.option,
    index === destructiveButtonIndex && styles.destructive,
    index === cancelButtonIndex && styles.cancel,
  ]
  return (
    <Modal visible={isOpen} label={t('CONTROLS.MENU')} onClose={() => choose(cancelButtonIndex)}>
      <View style={{ paddingBottom: insets.bottom + dh(10) }}>
        {title ? (
          <TextComponent role="heading" style={styles.title}>
            {title}
          </TextComponent>
        ) : null}
        {options.map((option, index) => (
          <TouchableTextComponent
            key={option}
            text={option}
            textStyle={titleStyle(index)}
            style={[styles.row, (title || index > 0) && styles.separated]}
            onPress={() => choose(index)}
          />
        ))}
      </View>
    </Modal>
  )
})

const styles = StyleSheet.create({
  title: {
    paddingHorizontal: dw(35),
    paddingTop: dh(22),
    paddingBottom: dh(14),
    color: COLORS.GRAY,
    lineHeight: dw(20),
    textAlign: 'center',
  },
  row: { minHeight: dw(54), alignItems: 'center', justifyContent: 'center' },
  separated: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: COLORS.GRAY_LIGHT },
  option: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.BLUE_GREEN, fontSize: dw(18) },
  destructive: { color: COLORS.BROWNISH_ORANGE },
  cancel: { ...FONT_STYLE.REGULAR, color: COLORS.BLACK },
})
