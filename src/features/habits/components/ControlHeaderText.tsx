import { memo, useMemo } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { t } from '@/core/texts'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createHitSlop } from '@/ui/theme/hit-slops'
import { createShadow } from '@/ui/theme/shadow'

type Props = {
  onBack: () => unknown
  onSave: () => unknown
  isSaveDisabled?: boolean
  isSaveShow?: boolean
  isShowTitle?: boolean
  /** Disables all buttons while saving. */
  isSaving?: boolean
  /** The scroll offset of the content below the header. */
  animValue?: AnimatedNodeInput
}

const AT_TOP = new Animated.Value(0)

/** The header of an edit screen with "Cancel", a title and "Save". */
export const ControlHeaderText = memo(function ControlHeaderText(props: Props) {
  const { onBack, onSave, isSaveDisabled = false, isSaveShow = true, isShowTitle = true } = props
  const { isSaving = false, animValue = AT_TOP } = props
  const { top } = useSafeAreaInsets()
  const opacity = useMemo(
    () => animValue.interpolate({ inputRange: [0, dh(15)], outputRange: [0, 1], extrapolate: 'clamp' }),
    [animValue],
  )
  return (
    <View style={[styles.bar, { marginTop: -top, paddingTop: top + dw(10) }]}>
      <Animated.View style={[styles.background, { opacity }]} />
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

const REACH = createHitSlop(10)

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', zIndex: 1, paddingHorizontal: dw(15), paddingBottom: dw(10) },
  background: {
    ...StyleSheet.absoluteFill,
    backgroundColor: COLORS.VERY_LIGHT_PINK_FIVE,
    ...createShadow({ color: COLORS.GREYISH, opacity: 0.3, radius: dw(4), offset: dh(2) }),
  },
  side: { flex: 1, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  text: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), letterSpacing: dw(-0.46) },
  action: { color: COLORS.SPRUCE },
  disabled: { opacity: 0.3 },
})
