/** Elements of a course article and their options. */
export const TYPES_ELEMENTS = {
  IMAGE: 'image',
  TITLE: 'title',
  TEXT: 'text',
  HIGHLIGHT: 'highlight',
  LIST: 'list',
} as const

/** A lead picture runs up under the header. */
export const TYPES_IMAGE = { LEAD: 'lead', INLINE: 'inline' } as const
export const SIZES_IMAGE = { LARGE: 'large', MEDIUM: 'medium', SMALL: 'small' } as const
export const STYLE_TITLE = { TITLE: 'title', SUBTITLE: 'subtitle' } as const
export const ALIGN_TEXT = { LEFT: 'left', CENTER: 'center', RIGHT: 'right' } as const
export const TYPES_HIGHLIGHT = { EXAMPLE: 'example', TIP: 'tip', CUSTOM: 'custom' } as const
export const TYPES_LIST = { NUMBERED: 'numbered', BULLETS: 'bullets' } as const
