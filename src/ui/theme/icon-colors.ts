/** The available colours of the back and close icons. */
export const ICON_COLOR_NAMES = { GREEN: 'GREEN', BROWN: 'BROWN', BLACK: 'BLACK', WHITE: 'WHITE' } as const

export type IconColorName = keyof typeof ICON_COLOR_NAMES
