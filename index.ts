import { registerRootComponent } from 'expo'
import { lazy } from 'react'
import { AppRegistry } from 'react-native'
import { Root } from '@/app/start/Root'

/** Expo's shells start a component named "main"; a shell of our own starts the app under its name. */
export const appRegistration = { name: 'TarvoApp', displayName: 'TarvoApp' }

if (__DEV__ && globalThis.location?.search.includes('widgets')) {
  // The page that shows every widget is for development and in no production bundle. It is fetched when it is drawn:
  // only Expo, which is loaded by then, lets a browser fetch the code behind an `import()`.
  registerRootComponent(lazy(async () => ({ default: (await import('@/app/start/WidgetsRoot')).WidgetsRoot })))
} else {
  registerRootComponent(Root)
  AppRegistry.registerComponent(appRegistration.name, () => Root)
}
