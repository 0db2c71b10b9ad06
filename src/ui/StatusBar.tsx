import { StatusBar as SystemStatusBar } from 'react-native'

export const STATUS_BAR_STYLES = { LIGHT: 'light-content', DARK: 'dark-content' } as const
type BarStyle = (typeof STATUS_BAR_STYLES)[keyof typeof STATUS_BAR_STYLES]

/** The system's bar with clock and battery. The app draws below it. */
export function StatusBar({ barStyle = STATUS_BAR_STYLES.DARK }: { barStyle?: BarStyle }) {
  return <SystemStatusBar translucent backgroundColor="transparent" barStyle={barStyle} />
}

/** For screens that are dark behind the bar: light while they show, dark when they leave. */
StatusBar.setNewStyle = (style: BarStyle) => SystemStatusBar.setBarStyle(style)
