import type { ComponentType } from 'react'
import { AppRegistry } from 'react-native'
import { hideScrollingFinger } from './scrolling-finger'
import { spareRoot } from './unheard-events'

/** Draws the app into the page. The package that does this elsewhere would bring much that a page has no use for. */
export function registerRootComponent(Root: ComponentType, prepare = async (): Promise<unknown> => undefined): void {
  const rootTag = document.getElementById('root') as HTMLElement
  spareRoot(rootTag)
  if (__DEV__) return require('expo').registerRootComponent(Root)
  // Lets the page fetch the code of other screens.
  require('expo/src/async-require')
  hideScrollingFinger()
  AppRegistry.registerComponent('main', () => Root)
  // An empty drawing before that would only take time.
  void prepare().then(() => AppRegistry.runApplication('main', { rootTag }))
}
