type Handle = {
  getState: () => { type: string } | undefined
  getParent: () => Handle | undefined
  setParams: (params: object) => void
}

/** A tab's screen says here how it gets back to its top; a press on the open tab then does it. */
export function scrollToTopOnTabPressHandler(navigation: Handle, scrollToTop: () => void) {
  const route = navigation.getState()?.type === 'tab' ? navigation : navigation.getParent()
  route?.setParams({ scrollToTop })
}

export function scrollTopOnTabPress(params: { scrollToTop?: () => void } = {}, isFocused = false) {
  if (isFocused) params.scrollToTop?.()
}
