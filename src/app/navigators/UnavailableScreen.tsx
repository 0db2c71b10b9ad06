import { StyleSheet, View } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import { t } from '@/core/texts'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { FailedLoad } from '@/ui/lists/FailedLoad'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_15 } from '@/ui/theme/hit-slops'

type Props = {
  /** Without it the screen's code could not be loaded. */
  error?: Error
  /** Without it the screen counts as loading. */
  onTryAgain?: () => unknown
}

/** Shown in place of a screen that is still loading or has failed. */
export const UnavailableScreen = ({ error, onTryAgain }: Props) => (
  <View style={styles.screen}>
    {onTryAgain ? (
      <FailedLoad message={error && describe(error)} onTryAgain={onTryAgain} />
    ) : (
      <View style={styles.loader}>
        <DoubleBounceLoader size={dw(40)} color={COLORS.DULL_TEAL} />
      </View>
    )}
    {navigationService.canGoBack() && (
      <TouchableTextComponent
        text={t('CONTROLS.BACK')}
        textStyle={styles.back}
        onPress={navigationService.goBack}
        hitSlop={HIT_SLOP_15}
      />
    )}
  </View>
)

/** The bundler's messages go on with an excerpt of the code, coloured for a terminal. */
const describe = ({ message }: Error) => t('NOT_LOADED.SCREEN') + (__DEV__ ? `\n\n${message.split('\n')[0]}` : '')

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR },
  loader: { marginBottom: dw(30) },
  back: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.SPRUCE, fontSize: dw(18) },
})
