/**
 * The cuts of the app's font. Each is a family of its own, so never add `fontWeight` or `fontStyle`:
 * the system would thicken or slant the letters once more.
 */
export const FONT_STYLE = {
  REGULAR: { fontFamily: 'Open Sans Regular' },
  SEMI_BOLD: { fontFamily: 'Open Sans SemiBold' },
  SEMI_BOLD_ITALIC: { fontFamily: 'Open Sans SemiBold Italic' },
  ITALIC: { fontFamily: 'Open Sans Italic' },
  BOLD: { fontFamily: 'Open Sans Bold' },
} as const

/** People may enlarge the system's letters; beyond this they no longer fit into buttons and wheels. */
export const LARGEST_ZOOM = 1.2
