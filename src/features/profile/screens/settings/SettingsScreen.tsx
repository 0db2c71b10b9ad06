/*
 * Lists the settings: rows that open other screens, switches for sound and vibration, the legal
 * documents, help and the account block. The switches keep no state of their own: a press
 * dispatches the opposite value, and the row follows when the store has changed. Remote config
 * supplies the addresses of the documents and decides whether the rating row and the hidden
 * developer button work. The header is a separate component that reports and handles going back.
 */
import { useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { trackEventProfile } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import {
  getIsTurnOnDevMenu,
  getPrivacyUrl,
  getShowCustomRateUsDialog,
  getTermsUrl,
} from '@/core/remote-config/selectors'
import { BUILD_SETTINGS } from '@/core/settings/build-settings'
import { getIsSoundMute, getIsVibrationOff, setIsSoundMuteAC, setIsVibrationOffAC } from '@/core/settings/slice'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { openRateUsModalAction } from '@/features/ratings/state/rate-us'
import { openInApp } from '@/platform/links/links'
import { PrevButton } from '@/ui/buttons/PrevButton'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { SettingsRow } from '@/ui/lists/SettingsRow'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { TextComponent } from '@/ui/text/TextComponent'
import { dh, dw, HEADER_HEIGHT } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { AccountBlock } from './AccountBlock'

const EVENTS = AE.PROFILE.settings

/** The settings of the device, legal documents, help and the account. */
export function SettingsScreen() {
  const dispatch = useAppDispatch()
  // The store holds the negative, muted or off, while the rows show the positive. Both isOn and
  // the dispatched value depend on this: with isSoundMute true the switch is off, and a press
  // stores false, which turns it on.
  const isSoundMute = useAppSelector(getIsSoundMute)
  const isVibrationOff = useAppSelector(getIsVibrationOff)
  // Without it the rating row is left out completely. The terms row starts a group of its own, so
  // the spacing is right in both cases.
  const canRate = useAppSelector(getShowCustomRateUsDialog)
  const termsUrl = useAppSelector(getTermsUrl)
  const privacyUrl = useAppSelector(getPrivacyUrl)

  // Shared by the terms and the privacy policy, which differ only in event and address. The event
  // is sent first, and nothing waits for the document to open.
  const openDocument = (event: string, address: string) => {
    trackEventProfile(event)
    void openInApp(address)
  }
  const openHelp = () => {
    trackEventProfile(EVENTS.help_support)
    navigationService.navigate(ROUTES.CONTACT_US)
  }

  // The rating row asks for the dialog with ignoreRules, as here the person has requested it and
  // it isn't the app that prompts.
  return (
    <ScreenFrame header={<Header />}>
      {/* The dialog that deletes the account has a text field, and its touches pass through here too. */}
      <ScrollView alwaysBounceVertical={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
        <SettingsRow
          title={t('SETTINGS.NOTIFICATIONS')}
          icon={require('./notifications.png')}
          onPress={() => navigationService.navigate(ROUTES.NOTIFICATIONS, { fromRoute: ROUTES.SETTINGS })}
          style={styles.row}
        />
        <SettingsRow
          title={t('SETTINGS.SOUNDS')}
          icon={require('./sound.png')}
          isOn={!isSoundMute}
          onSwitch={() => dispatch(setIsSoundMuteAC(!isSoundMute))}
          style={styles.row}
        />
        <SettingsRow
          title={t('SETTINGS.VIBRATION')}
          icon={require('./vibration.png')}
          isOn={!isVibrationOff}
          onSwitch={() => dispatch(setIsVibrationOffAC(!isVibrationOff))}
          style={styles.row}
        />
        {canRate && (
          <SettingsRow
            title={t('SETTINGS.RATE_US')}
            icon={require('./rate-us.png')}
            onPress={() => dispatch(openRateUsModalAction({ from: ROUTES.SETTINGS, ignoreRules: true }))}
            style={[styles.row, styles.newGroup]}
          />
        )}
        <SettingsRow
          title={t('SETTINGS.TERMS')}
          icon={require('./terms.png')}
          onPress={() => openDocument(EVENTS.terms, termsUrl)}
          style={[styles.row, styles.newGroup]}
        />
        <SettingsRow
          title={t('SETTINGS.POLICY')}
          icon={require('./policy.png')}
          onPress={() => openDocument(EVENTS.privacy, privacyUrl)}
          style={styles.row}
        />
        <SettingsRow title={t('SETTINGS.HELP')} icon={require('./help.png')} onPress={openHelp} style={styles.row} />
        <AccountBlock />
      </ScrollView>
    </ScreenFrame>
  )
}

/**
 * The back event belongs to the button in this header. Leaving the screen in another way, such as
 * with a system gesture, doesn't pass through goBack and isn't reported by it.
 */
function Header() {
  const goBack = () => {
    trackEventProfile(EVENTS.back)
    navigationService.goBack()
  }
  return (
    <View style={styles.header}>
      <PrevButton onPress={goBack} style={styles.back} />
      <TextComponent role="heading" style={styles.title}>
        {t('SETTINGS.TITLE')}
      </TextComponent>
      <DeveloperButton />
    </View>
  )
}

/** An invisible button in an empty corner that opens the developer screen after several taps. */
function DeveloperButton() {
  // Checked at each tap and not when rendering, so the button is always there, and taps made while
  // it is disabled don't count.
  const isEnabled = useAppSelector(getIsTurnOnDevMenu)
  // A ref, because the count is never shown and needs no render. It has no time limit: taps add up
  // until the developer screen opens or the header is unmounted.
  const taps = useRef(0)
  const countTap = () => {
    if (!isEnabled) return
    // Compares before counting, so it takes one tap more than the setting says. With a value of 5,
    // the first five taps raise the count from 0 to 5 and the sixth one navigates and starts again
    // from 0.
    if (taps.current === BUILD_SETTINGS.hiddenTapCount) {
      navigationService.navigate(ROUTES.BACK_DOOR)
      taps.current = 0
    } else taps.current++
  }
  // Gives no sign of itself: no change of opacity, no vibration, no sound on Android, and it is
  // hidden from screen readers and the keyboard focus. That leaves the testID as the handle for
  // automated tests.
  return (
    <TouchableComponent
      onPress={countTap}
      hasOpacity={false}
      vibration={false}
      android_disableSound
      aria-hidden
      tabIndex={-1}
      testID="hidden-door"
      style={styles.door}
    />
  )
}

/**
 * The door comes after the title in the header and so receives touches in its corner without a
 * zIndex, unlike the back button, which comes before it. Margins add up in this layout: a new
 * group starts dh(8) plus dh(8) below the previous row.
 */
const styles = StyleSheet.create({
  header: { justifyContent: 'center', height: HEADER_HEIGHT },
  // Above the title, which is as wide as the screen and would intercept touches.
  back: { position: 'absolute', zIndex: 1, left: 0 },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), letterSpacing: dw(-0.46), textAlign: 'center' },
  // Not scaled, so that it has the size of a finger on every screen.
  door: { position: 'absolute', right: 10, width: 50, height: 50 },
  list: { paddingTop: dh(10), paddingHorizontal: dw(15), paddingBottom: dh(20) },
  row: { marginBottom: dh(8) },
  newGroup: { marginTop: dh(8) },
})
