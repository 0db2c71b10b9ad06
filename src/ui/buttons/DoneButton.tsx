import { memo } from 'react'
import { Image, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { IMAGES } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { TouchableComponent } from './TouchableComponent'

type Props = { onPress?: () => unknown; disabled?: boolean; style?: StyleProp<ViewStyle> }

/** The round tick that confirms what was entered. */
export const DoneButton = memo(function DoneButton({ onPress, disabled, style }: Props) {
  return (
    <TouchableComponent
      onPress={() => onPress?.()}
      disabled={disabled}
      accessibilityLabel={t('CONTROLS.DONE')}
      style={[styles.body, style]}
    >
      <Image source={IMAGES.ICON_DONE_WHITE} style={styles.icon} />
    </TouchableComponent>
  )
})

const styles = StyleSheet.create({
  body: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-end',
    width: dw(50),
    height: dw(50),
    marginRight: dw(20),
    marginBottom: dw(50),
    borderRadius: dw(50),
    backgroundColor: COLORS.BLUE_GREEN,
  },
  icon: { width: dw(25), height: dw(18) },
})
