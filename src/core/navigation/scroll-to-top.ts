import { prepareRouteName } from './prepare-route'

type Handle = { getState: () => { routes: { name: string }[] } | undefined }

const ways = new Map<string, () => void>()

/**
 * Registers how a tab's screen scrolls to its top, for a press on the tab that is already open. Not stored in the tab's
 * parameters, because navigating to the tab replaces those.
 */
export function scrollToTopOnTabPressHandler(navigation: Handle, scrollToTop: () => void) {
  const screen = navigation.getState()?.routes[0]
  if (screen) ways.set(prepareRouteName(screen.name), scrollToTop)
}

export const scrollTopOnTabPress = (tab: string) => ways.get(tab)?.()
