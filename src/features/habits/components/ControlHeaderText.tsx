/*
 * Arranges a bar from two flexible sides and an optional title between them. The left side holds
 * Cancel, and the right one shows the loader, Save or nothing. `isSaving` takes precedence over
 * the other flags: it locks and dims Cancel and puts the loader in the place of Save, even where
 * `isSaveShow` is false.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createHitSlop } from '@/ui/theme/hit-slops'

type Props = {
  onBack: () => unknown
  onSave: () => unknown
  /**
   * Dims and blocks Save alone; Cancel still works.
   */
  isSaveDisabled?: boolean
  isSaveShow?: boolean
  isShowTitle?: boolean
  /** Disables all buttons while saving. */
  isSaving?: boolean
}

/** The header of an edit screen with "Cancel", a title and "Save". */
export const ControlHeaderText = memo(function ControlHeaderText(props: Props) {
  const { onBack, onSave, isSaveDisabled = false, isSaveShow = true, isShowTitle = true, isSaving = false } = props
  return (
    <View style={styles.bar}>
      <View style={styles.side}>
        <TouchableTextComponent
          text={t('HABIT_EDIT.HEADER.CANCEL')}
          textStyle={[styles.text, styles.action, isSaving && styles.disabled]}
          disabled={isSaving}
          hitSlop={REACH}
          onPress={onBack}
        />
      </View>
      {isShowTitle && (
        <TextComponent role="heading" style={styles.text}>
          {t('HABIT_EDIT.HEADER.EDIT')}
        </TextComponent>
      )}
      <View style={[styles.side, styles.right]}>
        {isSaving && <DoubleBounceLoader size={dw(24)} color={COLORS.SPRUCE} />}
        {isSaveShow && !isSaving && (
          <TouchableTextComponent
            text={t('HABIT_EDIT.HEADER.SAVE')}
            textStyle={[styles.text, styles.action, isSaveDisabled && styles.disabled]}
            disabled={isSaveDisabled}
            hitSlop={REACH}
            onPress={onSave}
          />
        )}
      </View>
    </View>
  )
})

/**
 * Created once for both buttons. It may stand below the component, because it is read only at
 * render, after the module has loaded.
 */
const REACH = createHitSlop(10)

/**
 * `flex: 1` gives both sides the same width whatever their texts measure, which keeps the title in
 * the middle, also while the right side is empty.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingVertical: dw(10), paddingHorizontal: dw(15) },
  side: { flex: 1, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  text: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), letterSpacing: dw(-0.46) },
  action: { color: COLORS.SPRUCE },
  disabled: { opacity: 0.3 },
})
