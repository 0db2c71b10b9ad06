import { StatusBar as SystemStatusBar } from 'react-native'

export const STATUS_BAR_STYLES = { LIGHT: 'light-content', DARK: 'dark-content' } as const
type BarStyle = (typeof STATUS_BAR_STYLES)[keyof typeof STATUS_BAR_STYLES]

/** The system's status bar. It is translucent, so screens reach up to the upper edge of the display. */
export function StatusBar({ barStyle = STATUS_BAR_STYLES.DARK }: { barStyle?: BarStyle }) {
  return <SystemStatusBar translucent backgroundColor="transparent" barStyle={barStyle} />
}

/** For screens with a dark background: set it to light when the screen opens and back to dark when it closes. */
StatusBar.setNewStyle = (style: BarStyle) => SystemStatusBar.setBarStyle(style)
