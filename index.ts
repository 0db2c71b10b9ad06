import { registerRootComponent } from 'expo'
import { lazy } from 'react'
import { AppRegistry } from 'react-native'
import { whenSafeAreaIsKnown } from '@/platform/frame/safe-area'

/** Expo's shells start a component named "main"; a shell of our own starts the app under its name. */
export const appRegistration = { name: 'TarvoApp', displayName: 'TarvoApp' }

if (__DEV__ && globalThis.location?.search.includes('widgets')) {
  // The page that shows every widget is for development and in no production bundle. It is fetched when it is drawn:
  // only Expo, which is loaded by then, lets a browser fetch the code behind an `import()`.
  registerRootComponent(lazy(async () => ({ default: (await import('@/app/start/WidgetsRoot')).WidgetsRoot })))
} else {
  const App = whenSafeAreaIsKnown(() => (require('@/app/start/Root') as typeof import('@/app/start/Root')).Root)
  registerRootComponent(App)
  AppRegistry.registerComponent(appRegistration.name, () => App)
}
