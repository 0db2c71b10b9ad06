/*
 * Shows one reminder and lets the user switch it or change its time, while the values themselves
 * stay with the parent. A press on the switch passes through the permission request first, and the
 * parent hears of it only if switching on was allowed. In edit mode a button replaces the switch
 * and opens the time picker, whose result goes back the same way. The card keeps no copy of the
 * switch or the time, so it shows a change only once new props arrive.
 */
import { useState } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import { trackEventNotification } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { t } from '@/core/texts'
import type { DailyReminder } from '@/features/account/state/announcements'
import { usePermissionRequest } from '@/features/reminders/components/use-permission-request'
import { NOTIFICATION_EVENT_SOURCES } from '@/features/reminders/state/constants'
import { SwitcherButton } from '@/ui/buttons/SwitcherButton'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { Card } from '@/ui/pictures/Card'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createHitSlop } from '@/ui/theme/hit-slops'
import { TimePickerModal } from './TimePickerModal'
import { useFadeOnChange } from './use-fade-on-change'

type Props = {
  type: DailyReminder
  title: string
  subtitle: string
  isOn: boolean
  onSwitch: (isOn: boolean) => void
  /** "HH:mm". Without it the time can't be edited. */
  time?: string
  onTimeChosen?: (time: string) => void
  isEditing: boolean
}

/**
 * The names of the events come from one group for the settings, while the explanation of the
 * permission tracks its own events with the source given to the hook.
 */
const EVENTS = AE.NOTIFICATION.settings

/** A daily reminder with its switch, or a button for its time in edit mode. */
export function NotificationCard(props: Props) {
  // A `time` that is missing or empty has two effects in edit mode: the card is locked, and the
  // button that opens the picker isn't rendered. Outside edit mode it changes nothing, so such a
  // card can still be switched.
  const { type, title, subtitle, isOn, onSwitch, time, onTimeChosen, isEditing } = props
  const [isChoosingTime, setIsChoosingTime] = useState(false)
  // The hook's `dialog` must stay rendered in the card. When the permission is refused and
  // explained, `request` resolves only after that dialog has hidden, and without it `turn` would
  // wait forever.
  const permission = usePermissionRequest(NOTIFICATION_EVENT_SOURCES.PROFILE)
  const opacity = useFadeOnChange(isEditing)
  const isLocked = isEditing && !time

  // Waits for all dialogs before anything is tracked or stored. Both "refused" and "dismissed" end
  // here without a call to the parent, so `isOn` keeps its value and no event claims that the
  // reminder was enabled.
  const turn = async (isWanted: boolean) => {
    // Turning a reminder off needs no permission.
    if (isWanted && (await permission.request()) !== 'allowed') return
    // The event for the switch uses another name than the one for the time.
    const notification_type = type === 'daily_reflection' ? 'day_reflection' : type
    trackEventNotification(isWanted ? EVENTS.enable : EVENTS.disable, { notification_type })
    onSwitch(isWanted)
  }
  // Closing is up to this method, because the picker only reports the time. The event carries
  // `type` unchanged, so the journal is "daily_reflection" here but "day_reflection" in the events
  // of the switch.
  const saveTime = (chosen: string) => {
    trackEventNotification(EVENTS.edit_success, { notification_type: type })
    onTimeChosen?.(chosen)
    setIsChoosingTime(false)
  }

  return (
    <Card isShadowVisible={!isLocked} style={[styles.card, isLocked && styles.locked]}>
      <View style={styles.texts}>
        <TextComponent numberOfLines={1} style={[styles.title, isLocked && styles.muted]}>
          {title}
        </TextComponent>
        {/* The label of the switch or button says the same. */}
        <TextComponent aria-hidden={!isLocked} numberOfLines={1} style={[styles.subtitle, isLocked && styles.muted]}>
          {subtitle}
        </TextComponent>
      </View>
      <Animated.View style={[styles.control, { opacity }]}>
        {!isEditing && <SwitcherButton isOn={isOn} onPress={turn} accessibilityLabel={subtitle} />}
        {isEditing && time && (
          <TouchableComponent
            onPress={() => setIsChoosingTime(true)}
            hitSlop={EDIT_SLOP}
            accessibilityLabel={`${t('NOTIFICATIONS.EDIT')}, ${subtitle}`}
            style={styles.edit}
          >
            <TextComponent style={styles.editText}>{t('NOTIFICATIONS.EDIT')}</TextComponent>
            <Image source={IMAGES.ICON_NEXT_BLACK} style={styles.arrow} />
          </TouchableComponent>
        )}
      </Animated.View>
      <TimePickerModal
        visible={isChoosingTime}
        time={time}
        onSavePress={saveTime}
        onClose={() => setIsChoosingTime(false)}
      />
      {permission.dialog}
    </Card>
  )
}

const EDIT_SLOP = createHitSlop(dw(10), { top: dh(15), bottom: dh(15) })

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', height: dh(75), marginBottom: dh(15), paddingVertical: 0 },
  locked: {
    // The line must not move the texts.
    paddingHorizontal: dw(20) - StyleSheet.hairlineWidth,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.GRAY_LIGHT,
    backgroundColor: COLORS.DAWN_PINK,
  },
  texts: { flex: 1 },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), letterSpacing: dw(-0.46) },
  subtitle: { marginTop: dh(2), fontSize: dw(12) },
  muted: { color: COLORS.GRAY },
  control: { alignItems: 'flex-end' },
  // The right half of the card can be pressed.
  edit: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center', width: dw(150), height: dh(45) },
  editText: { marginRight: dw(10) },
  arrow: { width: dw(9), height: dw(16.2) },
})
