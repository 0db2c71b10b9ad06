/*
 * Puts a tick into an `IconButton`, which supplies the round shape, the colour and the place at
 * the end of the row or column.
 */
import { memo } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { IMAGES } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'
import { IconButton } from './IconButton'

/**
 * A press without a handler does nothing, and the handler gets no event.
 */
type Props = { onPress?: () => unknown; disabled?: boolean; style?: StyleProp<ViewStyle> }

/** The round tick that confirms what was entered. */
export const DoneButton = memo(function DoneButton({ onPress, disabled, style }: Props) {
  return (
    <IconButton
      icon={IMAGES.ICON_DONE_WHITE}
      iconStyle={styles.icon}
      accessibilityLabel={t('CONTROLS.DONE')}
      onPress={() => onPress?.()}
      disabled={disabled}
      style={[styles.body, style]}
    />
  )
})

/**
 * The margins keep the circle off the edges of its parent.
 */
const styles = StyleSheet.create({
  body: { marginRight: dw(20), marginBottom: dw(20) },
  icon: { width: dw(25), height: dw(18) },
})
