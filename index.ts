import { registerRootComponent } from 'expo'
import { AppRegistry } from 'react-native'
import { Root } from '@/app/start/Root'

/** Expo's shells start a component named "main"; a shell of our own starts the app under its name. */
export const appRegistration = { name: 'TarvoApp', displayName: 'TarvoApp' }

registerRootComponent(Root)
AppRegistry.registerComponent(appRegistration.name, () => Root)
