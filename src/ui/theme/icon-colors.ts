/** The colours in which the back arrow and the close cross are drawn. */
export const ICON_COLOR_NAMES = { GREEN: 'GREEN', BROWN: 'BROWN', BLACK: 'BLACK', WHITE: 'WHITE' } as const

export type IconColorName = keyof typeof ICON_COLOR_NAMES
