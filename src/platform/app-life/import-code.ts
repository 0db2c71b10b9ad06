/** On phones all code comes with the app. */
export function prepareImports(): void {}

export const isCodeOutdated = () => false
