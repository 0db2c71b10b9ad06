/*
 * Lays out a header row in three columns and passes presses on to the parent's callbacks. It holds
 * no state: which controls appear, and whether they react, follows from the props. A back press
 * without a callback goes to the navigation service, while a close press without one does nothing.
 * On the right, a component from the parent wins over the built-in control, even if `isShowClose`
 * is false.
 */
import { memo, type ReactNode } from 'react'
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw, HEADER_HEIGHT, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10, HIT_SLOP_15 } from '@/ui/theme/hit-slops'

export const RIGHT_SIDE_TYPE = { CLOSE: 'close', DONE: 'done' } as const

type Props = {
  /**
   * An empty string counts as no title, and the middle column is then left out.
   */
  title?: string
  isShowBack?: boolean
  isShowClose?: boolean
  /** Goes back one screen when left out. */
  onPressBack?: () => unknown
  onPressClose?: () => unknown
  onPressTitle?: () => unknown
  disabledBack?: boolean
  /**
   * Blocks the press in both forms, but only the "Done" text gets a dimmed style here.
   */
  disabledClose?: boolean
  rightSideType?: (typeof RIGHT_SIDE_TYPE)[keyof typeof RIGHT_SIDE_TYPE]
  /** Drawn instead of the right-hand control. */
  rightSideComponent?: ReactNode
  /**
   * Applied after the row's own style, so it can override the height and the margins.
   */
  style?: StyleProp<ViewStyle>
}

/** The control row of forms and full-screen steps: back, title, and a cross or "Done". */
export const ControlHeaderIconComponent = memo(function ControlHeaderIconComponent({
  title,
  isShowBack = true,
  isShowClose = true,
  onPressBack,
  onPressClose,
  onPressTitle,
  disabledBack = false,
  disabledClose = false,
  rightSideType = RIGHT_SIDE_TYPE.CLOSE,
  rightSideComponent,
  style,
}: Props) {
  // Also decides the label for screen readers: the cross is a picture and needs one, while "Done"
  // has its own text.
  const isDone = rightSideType === RIGHT_SIDE_TYPE.DONE
  const done = (
    <TextComponent style={[styles.title, disabledClose ? styles.doneDisabled : styles.done]}>
      {t('CONTROL_HEADER.DONE')}
    </TextComponent>
  )
  // Both sides are drawn even when empty, because they keep the title in the middle. `??` passes
  // over only null and undefined, so a `rightSideComponent` of false leaves the right side blank,
  // while null brings back the cross or "Done".
  return (
    <View style={[styles.row, style]}>
      <View style={styles.side}>
        {isShowBack && (
          <TouchableComponent
            onPress={() => (onPressBack ? onPressBack() : navigationService.goBack())}
            disabled={disabledBack}
            hitSlop={HIT_SLOP_15}
            accessibilityLabel={t('CONTROLS.BACK')}
            style={styles.control}
          >
            <Image source={IMAGES.ICON_BACK_BROWN} style={styles.back} />
          </TouchableComponent>
        )}
      </View>
      {title ? (
        <View style={styles.middle}>
          <TextComponent role="heading" numberOfLines={1} onPress={onPressTitle} style={styles.title}>
            {title}
          </TextComponent>
        </View>
      ) : null}
      <View style={[styles.side, styles.right]}>
        {rightSideComponent ??
          (isShowClose && (
            <TouchableComponent
              onPress={() => onPressClose?.()}
              disabled={disabledClose}
              hitSlop={HIT_SLOP_10}
              accessibilityLabel={isDone ? undefined : t('CONTROLS.CLOSE')}
              style={styles.control}
            >
              {isDone ? done : <Image source={IMAGES.ICON_CLOSE_BROWN} style={styles.close} />}
            </TouchableComponent>
          ))}
      </View>
    </View>
  )
})

/**
 * The sides take one share each and the middle two, so a row 400 wide is split into 100, 200 and
 * 100. Equal sides centre the title whatever the controls measure.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: HEADER_HEIGHT,
    marginTop: HEADER_OFFSET,
    marginHorizontal: dw(19),
  },
  side: { flex: 1, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  control: { justifyContent: 'center', height: HEADER_HEIGHT },
  // At the same place as `PrevButton`.
  back: { width: dw(18), height: dw(18), marginLeft: -dw(4) },
  close: { width: dw(28), height: dw(28) },
  middle: { flex: 2 },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), letterSpacing: dw(-0.46), textAlign: 'center' },
  done: { color: COLORS.SPRUCE },
  doneDisabled: { opacity: 0.3 },
})
