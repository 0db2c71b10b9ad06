import { lazy, Suspense, useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AE } from '@/core/analytics/names'
import { ready } from '@/core/app-status/readiness'
import { selectAreLogsShown } from '@/core/remote-config/selectors'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getOnboardingIsCompleted, setIsShowOnboardingSplashAC } from '@/features/onboarding/state/slice'
import { COLORS } from '@/ui/theme/colors'
import { LogoComponent } from './LogoComponent'
import { OnboardingSplashComponent } from './OnboardingSplashComponent'
import { trackSplash } from './track-splash'
import { useGreeting } from './use-greeting'
import { useOpenFirstScreen } from './use-open-first-screen'
import { selectIsLoadedEnough } from './first-route'

const LogsComponent = lazy(async () => ({
  default: (await import('@/features/developer-tools/components/LogsComponent')).LogsComponent,
}))

/** Time for a developer to keep the app on this screen. */
const LOG_MS = 3000

/**
 * Shown while the app starts. New people see a greeting with a button; others continue as soon as their data is loaded.
 */
export function LoadingScreen() {
  const dispatch = useAppDispatch()
  const isLoaded = useAppSelector(selectIsLoadedEnough)
  const isCompleted = useAppSelector(getOnboardingIsCompleted)
  const isSplashWanted = useAppSelector(state => state.onboarding.isShowOnboardingSplash)
  const areLogsShown = useAppSelector(selectAreLogsShown)

  const [isSplash, setIsSplash] = useState(isSplashWanted && !isCompleted)
  const [canGoToApp, setCanGoToApp] = useState(false)
  const [notToApp, setNotToApp] = useState(false)
  const [isLogNew, setIsLogNew] = useState(areLogsShown)
  useEffect(() => {
    const timer = setTimeout(setIsLogNew, LOG_MS, false)
    return () => clearTimeout(timer)
  }, [])

  const begin = useEffectEvent(() => {
    trackSplash(AE.SPLASH.start, { onboarding: isSplash })
    // Preload the next screen while the person reads.
    if (isSplash) void import('../onboarding/OnboardingIntro').catch(() => undefined)
    else if (isSplashWanted) dispatch(setIsShowOnboardingSplashAC(false))
  })
  useEffect(() => begin(), [])
  const { isNavigationDisabled, lock, ...greeting } = useGreeting(isSplash, isLoaded)

  const finish = () => {
    if (canGoToApp) return
    lock(true)
    setCanGoToApp(true)
    ready()
  }
  // A person who sees the greeting may turn out to have an account, because the server knows the device or a link opens
  // one.
  const isExpected = isLoaded && (isCompleted || !isSplash)
  const letIn = useEffectEvent(finish)
  useEffect(() => {
    if (isExpected) letIn()
  }, [isExpected])

  const isOpeningAccount = useOpenFirstScreen(canGoToApp && !(areLogsShown && (notToApp || isLogNew)), {
    onLeave() {
      lock(false)
      trackSplash(AE.SPLASH.success, { onboarding: isSplash })
    },
    onFailed() {
      lock(false)
      setCanGoToApp(false)
      setIsSplash(true) // its button allows another try
    },
  })

  return (
    <View style={styles.screen}>
      {isSplash ? (
        <OnboardingSplashComponent
          {...greeting}
          isDisabled={isNavigationDisabled}
          isLoading={isOpeningAccount}
          onFinish={finish}
        />
      ) : (
        !canGoToApp && <LogoComponent />
      )}
      {areLogsShown && (
        <Suspense>
          <LogsComponent notToApp={notToApp} onNotToApp={() => setNotToApp(!notToApp)} />
        </Suspense>
      )}
    </View>
  )
}

// White like the native splash screen, otherwise the start would flicker.
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.WHITE },
})
