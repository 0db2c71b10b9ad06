import { useRoute } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { Button } from '@/ui/buttons/Button'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

/** Stands in for a screen that is still to be made: its name and a way back. `screens.ts` lists which those are. */
export function StandInScreen() {
  const leave = () =>
    navigationService.canGoBack()
      ? navigationService.goBack()
      : navigationService.resetAndNavigateToRoute(ROUTES.BOTTOM_TAB_NAVIGATOR)
  return (
    <View style={styles.screen}>
      <TextComponent style={styles.name}>{useRoute().name}</TextComponent>
      <Button title="Back" onPress={leave} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.WHITE },
  name: { fontSize: dw(18), marginBottom: dw(24) },
})
