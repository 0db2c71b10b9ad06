/** The app writes its screens as elements. Of the other way, lists of them, the package calls this as it loads. */
export const createScreenFactory = () => (screen: unknown) => screen
