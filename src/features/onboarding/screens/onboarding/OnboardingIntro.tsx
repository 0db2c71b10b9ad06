import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { sendAuthByDeviceAction } from '@/features/account/state/login'
import { navigateAfterFinishOnboardingAction } from '@/features/onboarding/state/navigation'
import { hideNotificationError, showNotificationError } from '@/ui/dialogs/banner'
import { COLORS } from '@/ui/theme/colors'
import { WelcomeScreen } from './welcome/WelcomeScreen'

const EVENTS = AE.ONBOARDING.WELCOME

/** Leads new people through the first steps. */
export function OnboardingIntro() {
  const dispatch = useAppDispatch()
  const hasAccount = useAppSelector(state => Boolean(state.user.accessToken))
  useEffect(() => trackEvent(AC.ONBOARDING, EVENTS.open), [])

  // PROVISIONAL: the welcome is the only step yet. It gives the guest account and leads straight to the tabs.
  const goOn = async () => {
    hideNotificationError()
    try {
      if (!hasAccount) await dispatch(sendAuthByDeviceAction(t('ADD_NAME.DEFAULT_NAME')))
    } catch {
      return showNotificationError({ text: t('ONBOARDING.NOT_STARTED') })
    }
    trackEvent(AC.ONBOARDING, EVENTS.success)
    dispatch(navigateAfterFinishOnboardingAction())
    return new Promise(() => undefined) // the button stays busy until the screen has gone
  }
  return (
    <View style={styles.screen}>
      <WelcomeScreen onNext={goOn} />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: COLORS.WHITE } })
