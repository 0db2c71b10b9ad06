import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { getIsConnected } from '@/core/app-status/selectors'
import { getAuthPlaceInOnboarding } from '@/core/remote-config/selectors'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { AUTH_PLACE } from '@/features/onboarding/state/steps'
import { TallPage } from '@/ui/screens/TallPage'
import { TitleComponent } from '@/ui/text/TitleComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { EDGES_VERTICAL } from '@/ui/theme/safe-area-edges'
import { NightBay } from '../bay/NightBay'
import { CircleProgress } from './CircleProgress'
import { FadeInTexts } from './FadeInTexts'
import { useAnimValue } from './use-anim-value'

/** How long the step itself fades in. After signing up it is visible at once. */
const STEP_FADES_MS = 200

/** The pause between two attempts to continue. */
const PAUSE_MS = 3000

/** Shows how the plan is created, and continues by itself. */
export function MagicComponent({ onNext }: { onNext: () => unknown }) {
  const isAfterSignUp = useAppSelector(getAuthPlaceInOnboarding) === AUTH_PLACE.INSIDE
  const isConnected = useAppSelector(getIsConnected)
  const [isBuilt, setIsBuilt] = useState(false)
  const { animValue, animValueNative } = useAnimValue(() => setIsBuilt(true), isAfterSignUp ? 0 : STEP_FADES_MS)

  // `onNext` does nothing while offline or during the fade-in. There is no button here, so it is called repeatedly.
  const tryNext = useEffectEvent(() => void onNext())
  useEffect(() => {
    if (!isBuilt || !isConnected) return
    tryNext()
    const timer = setInterval(() => tryNext(), PAUSE_MS)
    return () => clearInterval(timer)
  }, [isBuilt, isConnected])

  return (
    <SafeAreaView edges={EDGES_VERTICAL} style={styles.screen}>
      <NightBay isLow progress={1} />
      <TallPage>
        <View style={styles.head}>
          <TitleComponent style={styles.title}>{t('ONB_MAGIC.TITLE')}</TitleComponent>
        </View>
        <View style={styles.progress}>
          <CircleProgress animValue={animValue} />
        </View>
        <View style={styles.sentences}>
          <FadeInTexts animValue={animValueNative} data={t<string[]>('ONB_MAGIC.SENTENCES')} />
        </View>
      </TallPage>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: COLORS.DARK_GRAY_BLUE },
  head: { flex: 1, justifyContent: 'flex-end' },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    marginBottom: dh(38),
    marginHorizontal: dw(25),
    color: COLORS.WHITE,
    fontSize: dw(28),
  },
  progress: { flex: 1.5, justifyContent: 'center', minHeight: dw(280) },
  sentences: { flex: 1 },
})
