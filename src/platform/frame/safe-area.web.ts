/*
 * Measures the page's safe area once, as the module loads, and hands that one reading to whoever
 * asks later. Since it is known by then, the app loads without waiting.
 */
import type { ComponentType } from 'react'
import { Dimensions } from 'react-native'
import type { Metrics } from 'react-native-safe-area-context'
import { createElement } from './element.web'

const SIDES = ['top', 'right', 'bottom', 'left'] as const

function readSafeArea(): Metrics {
  const padding = SIDES.map(side => `env(safe-area-inset-${side})`).join(' ')
  // `env()` can only be read back through a style, so a passing element wears the four insets as
  // its padding.
  const probe = createElement('div', { style: { position: 'fixed', padding } })
  document.body.append(probe)
  const style = getComputedStyle(probe)
  // A computed "47px" gives 47; what holds no number gives 0.
  const [top, right, bottom, left] = SIDES.map(side => parseInt(style.getPropertyValue(`padding-${side}`)) || 0)
  probe.remove()
  const { width, height } = Dimensions.get('window')
  return { frame: { x: 0, y: 0, width, height }, insets: { top, right, bottom, left } }
}

const safeArea = readSafeArea()

/** Without initial insets `SafeAreaProvider` would first render an empty page to measure them. */
export const getSafeArea = () => safeArea

export const whenSafeAreaIsKnown = (loadApp: () => ComponentType): ComponentType => loadApp()
