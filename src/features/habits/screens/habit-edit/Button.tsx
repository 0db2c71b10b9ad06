import { memo } from 'react'
import { Image, LayoutAnimation, StyleSheet, View } from 'react-native'
import { upperFirst } from '@/core/texts/text-helpers'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { SettingsRow } from '@/ui/lists/SettingsRow'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { createShadow } from '@/ui/theme/shadow'

type Props = {
  /** "next" opens an existing setting, "add" creates one, "delete" removes it. */
  type?: 'add' | 'delete' | 'next'
  title: string
  subTitle?: string | null
  /** A short text before the icon, such as "1/3". */
  info?: string | null
  /** Time of the reminder. */
  reminder?: string | null
  /** The row itself is a reminder. */
  isShowBell?: boolean
  /** The action of the row is still running. */
  isBusy?: boolean
  disabled?: boolean
  onPress?: () => unknown
}

const BELL = require('./icon-notification-bell.png')

/** A row of the edit screen: mint for existing settings, white for adding one. */
export const Button = memo(function Button(props: Props) {
  const {
    type = 'next',
    title,
    subTitle,
    info,
    reminder,
    isShowBell = false,
    isBusy = false,
    disabled,
    onPress,
  } = props
  const sign = SIGNS[type]
  return (
    <SettingsRow
      title={upperFirst(title)}
      value={info}
      icon={isShowBell ? BELL : undefined}
      iconStyle={[styles.largeBell, disabled && styles.disabledSign]}
      right={
        isBusy ? (
          <DoubleBounceLoader size={dw(15)} color={COLORS.BLUE_GREEN} />
        ) : (
          <Image source={sign.source} style={[sign.size, disabled && styles.disabledSign]} />
        )
      }
      disabled={disabled || isBusy}
      onPress={onPress}
      style={[styles.row, type === 'add' && styles.add, disabled && styles.disabled]}
      titleStyle={disabled && styles.disabledText}
    >
      {reminder ? (
        <View style={styles.reminder}>
          <Image source={BELL} style={styles.smallBell} />
          <TextComponent style={styles.reminderText}>{reminder}</TextComponent>
        </View>
      ) : null}
      {subTitle ? <TextComponent style={styles.subTitle}>{subTitle}</TextComponent> : null}
    </SettingsRow>
  )
})

/** The layout animation for a deleted row. */
export const SHRINK = LayoutAnimation.create(200, 'easeOut', 'scaleY')

const SIGNS = {
  add: { source: require('./icon-plus.png'), size: { width: dw(15), height: dw(15) } },
  delete: { source: require('./icon-delete.png'), size: { width: dw(34), height: dw(34) } },
  next: { source: require('./icon-next.png'), size: { width: dw(9), height: dw(15) } },
}

const styles = StyleSheet.create({
  row: {
    minHeight: dw(45),
    marginBottom: dw(10),
    paddingVertical: dw(10),
    paddingRight: dw(15),
    borderRadius: dw(10),
    backgroundColor: COLORS.DUCK_EGG_BLUE,
    ...createShadow({ color: COLORS.PROPER_BLACK, opacity: 0.1, radius: dw(4), offset: dh(1) }),
  },
  add: { backgroundColor: COLORS.WHITE },
  disabled: { opacity: 1, backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR },
  disabledText: { color: COLORS.MUSHROOM },
  disabledSign: { tintColor: COLORS.MUSHROOM },
  largeBell: { width: dw(25), height: dw(25), marginRight: dw(10) },
  reminder: { flexDirection: 'row', alignItems: 'center', marginTop: dw(5) },
  smallBell: { width: dw(13), height: dw(14), marginRight: dw(5), resizeMode: 'contain' },
  reminderText: { letterSpacing: dw(-0.36) },
  subTitle: { marginTop: dw(4), color: COLORS.COCOA, fontSize: dw(12), lineHeight: dw(16), letterSpacing: dw(-0.36) },
})
