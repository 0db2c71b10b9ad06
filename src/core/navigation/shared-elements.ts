/**
 * Parts of a card that travel to their places on its page when it opens. An id is a role, a slash and the key of what
 * is shown, so that the two screens find each other's parts.
 */
export const SHARED_ELEMENTS_ID = {
  PREVIEW: 'PREVIEW',
  TEXT: 'TEXT',
  ARTICLE_FROM_STORY: 'ARTICLE_FROM_STORY',
  TITLE: 'TITLE',
  IMAGE: 'IMAGE',
  BG: 'BG',
  BADGE: 'BADGE',
  AQUARELLE: 'AQUARELLE',
  // Boxes that stand where the other screen has a part that this one lacks.
  EMPTY: 'EMPTY',
  EMPTY_LABEL: 'EMPTY_LABEL',
  EMPTY_BG: 'EMPTY_BG',
  EMPTY_BUTTON: 'EMPTY_BUTTON',
  EMPTY_PREVIEW: 'EMPTY_PREVIEW',
  SCREEN: 'SCREEN',
  CONTROLS: 'CONTROLS',
  BUTTON: 'BUTTON',
  VIDEO: 'VIDEO',
  ICON: 'ICON',
  INFO_BLOCK: 'INFO_BLOCK',
  LABEL_FROM: 'LABEL_FROM',
  LABEL_TO: 'LABEL_TO',
  HEADER: 'HEADER',
  FOOTER: 'FOOTER',
  JOBS: 'JOBS',
  SHARE: 'SHARE',
} as const

export type SharedElementRole = keyof typeof SHARED_ELEMENTS_ID

export type SharedElementEntry = {
  /** On the screen that was asked for its parts. */
  id: string
  /** On the other screen, when it is called differently there. */
  otherId?: string
  /** "fade": both are drawn, one going, one coming. "fade-out": only the part of the screen that is left. */
  animation: 'move' | 'fade' | 'fade-out'
  /** What happens to a part whose partner has another size. Without it, what suits its role. */
  resize?: 'stretch' | 'clip' | 'none' | 'auto'
  /** The point of the partner's box that a part holds on to when it keeps its own size. */
  align?: 'center-top' | 'center-bottom' | 'left-top' | 'left-bottom' | 'right-top' | 'right-bottom'
}

export type SharedRoute = { name: string; params?: Record<string, any> }

/** Names the parts that take part in a change between its own screen and another one. */
export type SharedElementsResolver = (
  route: SharedRoute,
  other: SharedRoute,
  isShowing: boolean,
) => SharedElementEntry[] | undefined

type Item = { type: string; id: number | string }

/** Follows the role in the ids of an item's parts. */
export const getItemKey = ({ type, id }: Item) => `/${type}/${id}`

/** The first id is that of the page, the second that of the card; a card that is asked swaps them. */
export const getIds = (first: string, second: string, isSwapped?: boolean) =>
  isSwapped ? { id: second, otherId: first } : { id: first, otherId: second }
