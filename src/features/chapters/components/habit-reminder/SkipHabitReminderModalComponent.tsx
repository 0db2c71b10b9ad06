import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import { Button } from '@/ui/buttons/Button'
import { Modal } from '@/ui/dialogs/Modal'
import { SheetPaint } from '@/ui/dialogs/SheetPaint'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { BOTTOM_OFFSET, dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'

type Props = {
  visible: boolean
  onClose: () => void
  /** Called if the person wants no reminder. */
  onReject: () => void
  /** Called if the person wants a reminder after all. */
  onSuccess: () => void
  /** Called after the dialog has closed. Start here what follows. */
  onModalHide?: () => void
}

const texts = 'MODALS.SKIP_HABIT_REMINDER'

/** Asks for a confirmation before skipping the habit's reminder. */
export function SkipHabitReminderModalComponent(props: Props) {
  const { visible, onClose, onReject, onSuccess, onModalHide } = props
  const user_name = useAppSelector(selectUserNameWithoutDefault)
  return (
    <Modal visible={visible} onClose={onClose} onModalHide={onModalHide}>
      <SheetPaint source={IMAGES.BG_GRADIENT_BROWN} />
      <View style={styles.body}>
        <TextComponent role="heading" style={styles.title}>
          {user_name ? t(`${texts}.TITLE`, { user_name }) : t(`${texts}.TITLE_WITHOUT_NAME`)}
        </TextComponent>
        <TextComponent style={styles.text}>{t(`${texts}.TEXT`)}</TextComponent>
        <View style={styles.note}>
          <TextComponent style={styles.text}>
            <TextComponent style={[styles.text, FONT_STYLE.SEMI_BOLD]}>{t(`${texts}.WORRY_BOLD`)}</TextComponent>
            {t<string>(`${texts}.WORRY`)}
          </TextComponent>
        </View>
        <Button size={Button.SIZE.LARGE} title={t(`${texts}.SUCCESS`)} onPress={onSuccess} />
        <TouchableTextComponent
          text={t(`${texts}.REJECT`)}
          textStyle={styles.reject}
          hitSlop={HIT_SLOP_10}
          onPress={onReject}
        />
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  body: {
    alignItems: 'center',
    gap: dh(18),
    paddingTop: dh(30),
    paddingHorizontal: dw(30),
    paddingBottom: dh(25) + BOTTOM_OFFSET,
  },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(22), letterSpacing: dw(-0.57), textAlign: 'center' },
  text: { fontSize: dw(18), lineHeight: dw(26), letterSpacing: dw(-0.46), textAlign: 'center' },
  note: { padding: dw(15), borderRadius: dw(10), backgroundColor: COLORS.EGG_SHELL },
  reject: { color: COLORS.COCOA, fontSize: dw(18), letterSpacing: dw(-0.46) },
})
