import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '@/core/texts'
import { IMAGES } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'
import { IconButton, type IconButtonProps } from './IconButton'

type Props = Omit<IconButtonProps, 'icon' | 'onPress'> & { onPress: () => unknown }

/** The round arrow button that opens the next step. */
export const NextButton = memo(function NextButton({ onPress, style, ...rest }: Props) {
  return (
    <IconButton
      accessibilityLabel={t('CONTROLS.NEXT')}
      {...rest}
      icon={IMAGES.ICON_NEXT}
      iconStyle={styles.icon}
      onPress={() => onPress()}
      style={[styles.body, style]}
    />
  )
})

const styles = StyleSheet.create({
  body: { width: dw(65), height: dw(65), marginRight: dw(20), marginBottom: dw(20) },
  icon: { width: dw(23), height: dw(17) },
})
