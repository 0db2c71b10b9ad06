import type { View } from 'react-native'

/** What lies beside the window must not be reached with the Tab key: the browser would pull it into sight. */
export function keepOut(view: View | null, isOut: boolean) {
  const element = view as unknown as HTMLElement | null
  if (element) element.inert = isOut
}
