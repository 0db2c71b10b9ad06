/** On phones all pictures come with the app. */
export function prefetchIcons(): void {}
