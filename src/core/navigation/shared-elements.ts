/**
 * Roles of shared elements: parts of a card that move to their places on its page when it opens. An element's id is its
 * role, a slash and the key of the item, so that the elements of the two screens can be paired.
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
  // Empty boxes in place of an element that only the other screen has.
  EMPTY: 'EMPTY',
  EMPTY_LABEL: 'EMPTY_LABEL',
  EMPTY_BG: 'EMPTY_BG',
  EMPTY_BUTTON: 'EMPTY_BUTTON',
  EMPTY_PREVIEW: 'EMPTY_PREVIEW',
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
  /** On the screen whose resolver returned the entry. */
  id: string
  /** On the other screen, if it has another id there. */
  otherId?: string
  /** "fade": one element fades out while the other fades in. */
  animation: 'move' | 'fade'
  /** How an element is fitted to a partner of another size. The default depends on its role. */
  resize?: 'stretch' | 'clip' | 'none' | 'auto'
  /** Where an element that keeps its own size is placed in its partner's box. */
  align?: 'center-top' | 'center-bottom' | 'left-top' | 'left-bottom' | 'right-top' | 'right-bottom'
}

type SharedRoute = { name: string; params?: Record<string, any> }

/** Lists the shared elements for the transition between its own screen and another one. */
export type SharedElementsResolver = (
  route: SharedRoute,
  other: SharedRoute,
  isShowing: boolean,
) => SharedElementEntry[] | undefined

type Item = { type: string; id: number | string }

/** The part of an element's id that follows its role. */
export const getItemKey = ({ type, id }: Item) => `/${type}/${id}`

/** The first id is that of the page, the second that of the card. The resolver of a screen with cards swaps them. */
export const getIds = (first: string, second: string, isSwapped?: boolean) =>
  isSwapped ? { id: second, otherId: first } : { id: first, otherId: second }
