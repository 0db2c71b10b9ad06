// @ts-expect-error -- the single files of the package have no types
export { default as Screen } from 'react-native-screens/lib/module/components/Screen'
// @ts-expect-error -- the same
export { default as ScreenContainer } from 'react-native-screens/lib/module/components/ScreenContainer'
// @ts-expect-error -- the same
export { screensEnabled } from 'react-native-screens/lib/module/core'
