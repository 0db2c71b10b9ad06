import { registerRootComponent } from 'expo'
import { AppRegistry } from 'react-native'
import { Root } from '@/app/start/Root'
// At once, not when something of it is first used: it lets a browser fetch the code behind `import()`.
import 'expo'

/** Expo's shells start a component named "main"; a shell of our own starts the app under its name. */
export const appRegistration = { name: 'TarvoApp', displayName: 'TarvoApp' }

if (__DEV__ && globalThis.location?.search.includes('widgets')) {
  // The page that shows every widget is for development and in no production bundle.
  void import('@/app/start/WidgetsRoot').then(file => registerRootComponent(file.WidgetsRoot))
} else {
  registerRootComponent(Root)
  AppRegistry.registerComponent(appRegistration.name, () => Root)
}
