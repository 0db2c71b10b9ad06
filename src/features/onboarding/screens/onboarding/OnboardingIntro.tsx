import { StyleSheet, View } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { sendAuthByDeviceAction } from '@/features/account/state/login'
import { navigateAfterFinishOnboardingAction } from '@/features/onboarding/state/navigation'
import { Button } from '@/ui/buttons/Button'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

/** PROVISIONAL: the way in until the first questions exist. A guest account, or the one that somebody has. */
export function OnboardingIntro() {
  const dispatch = useAppDispatch()
  const start = async () => {
    await dispatch(sendAuthByDeviceAction(t('ADD_NAME.DEFAULT_NAME')))
    dispatch(navigateAfterFinishOnboardingAction())
  }
  return (
    <View style={styles.screen}>
      <Button title={t('WELCOME.BTN_TITLE')} onPress={start} disableOnPromise />
      <Button title={t('SETTINGS.SIGN_IN')} onPress={() => navigationService.navigate(ROUTES.SIGN_IN, { screenFrom: 'onboarding' })} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', alignItems: 'center', gap: dw(20), backgroundColor: COLORS.WHITE },
})
