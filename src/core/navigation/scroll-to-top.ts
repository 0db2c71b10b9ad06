import { prepareRouteName } from './prepare-route'

type Handle = { getState: () => { routes: { name: string }[] } | undefined }

const ways = new Map<string, () => void>()

/**
 * A tab's screen says here how it gets back to its top; a press on the open tab then does it. Not kept among the
 * tab's parameters, because those are replaced when somebody is led to the tab.
 */
export function scrollToTopOnTabPressHandler(navigation: Handle, scrollToTop: () => void) {
  const screen = navigation.getState()?.routes[0]
  if (screen) ways.set(prepareRouteName(screen.name), scrollToTop)
}

export const scrollTopOnTabPress = (tab: string) => ways.get(tab)?.()
