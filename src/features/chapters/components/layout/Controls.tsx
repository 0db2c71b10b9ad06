import { memo } from 'react'
import { Image, StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native'
import { t } from '@/core/texts'
import { COLORS_CONTROLS, type ColorControls } from '@/features/courses/state/constants'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { IMAGES, type Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_20 } from '@/ui/theme/hit-slops'

export type ControlsProps = {
  color?: ColorControls
  showBack?: boolean
  showClose?: boolean
  /** Shows "Skip" instead of the close icon. */
  showSkip?: boolean
  onBack?: () => unknown
  onClose?: () => unknown
  onSkip?: () => unknown
  customBackIcon?: Picture
  customBackStyle?: StyleProp<ImageStyle>
  customBackLabel?: string
  customCloseIcon?: Picture
  customCloseStyle?: StyleProp<ImageStyle>
  customCloseLabel?: string
  disabledBack?: boolean
  disabledClose?: boolean
}

/** The back button on the left, and close or "Skip" on the right. */
export const Controls = memo(function Controls(props: ControlsProps) {
  const { color = COLORS_CONTROLS.BROWN, showBack = true, showClose = true, showSkip = false } = props
  const isWhite = color === COLORS_CONTROLS.WHITE
  // With a shadow, because the background of white icons may become light.
  const backIcon = props.customBackIcon ?? (isWhite ? IMAGES.ICON_BACK_WHITE_SHADOW : IMAGES.ICON_BACK_BROWN)
  const closeIcon = props.customCloseIcon ?? (isWhite ? IMAGES.ICON_CLOSE_WHITE_SHADOW : IMAGES.ICON_CLOSE_BROWN)
  return (
    <View style={styles.row}>
      {showBack && (
        <TouchableComponent
          onPress={props.onBack}
          disabled={props.disabledBack}
          hitSlop={HIT_SLOP_20}
          accessibilityLabel={props.customBackLabel ?? t('CONTROLS.BACK')}
        >
          <Image source={backIcon} style={[styles.back, props.customBackStyle]} />
        </TouchableComponent>
      )}
      <View style={styles.middle} />
      {(showClose || showSkip) && (
        <TouchableComponent
          onPress={showSkip ? props.onSkip : props.onClose}
          disabled={props.disabledClose}
          hitSlop={HIT_SLOP_20}
          accessibilityLabel={showSkip ? undefined : (props.customCloseLabel ?? t('CONTROLS.CLOSE'))}
        >
          {showSkip ? (
            <TextComponent style={[styles.skip, isWhite && styles.skipWhite]}>{t('CHAPTER.SKIP_BUTTON')}</TextComponent>
          ) : (
            <Image source={closeIcon} style={[styles.close, props.customCloseStyle]} />
          )}
        </TouchableComponent>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: dw(15), paddingRight: dw(14) },
  back: { width: dw(18), height: dw(18) },
  middle: { flex: 1 },
  close: { width: dw(28), height: dw(28) },
  skip: { fontSize: dw(18), color: COLORS.COCOA },
  skipWhite: { color: COLORS.WHITE },
})
