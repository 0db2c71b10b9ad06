import type { ComponentProps } from 'react'
import type { HtmlParser } from '@/ui/text/HtmlParser'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type HtmlLook = Partial<ComponentProps<typeof HtmlParser>>

/** Ignores font sizes and backgrounds from the course editor. */
const ignoredStyles: HtmlLook['ignoredStyles'] = ['fontSize', 'backgroundColor']

const SIZE = dw(20)
const paragraph = { ...FONT_STYLE.REGULAR, marginTop: dh(10), marginBottom: 0 }

export const TEXT_LOOK: HtmlLook = {
  ignoredStyles,
  baseFontStyle: { fontSize: SIZE, lineHeight: 1.5 * SIZE },
  tagsStyles: { p: paragraph },
}

/** For texts on cards. */
export const CARD_LOOK: HtmlLook = { ...TEXT_LOOK, baseFontStyle: { fontSize: SIZE, lineHeight: 1.6 * SIZE } }

export const ITEM_LOOK: HtmlLook = {
  ...TEXT_LOOK,
  tagsStyles: {
    p: { ...paragraph, marginTop: 0 },
    li: { marginBottom: 0 },
    ul: { marginBottom: 0, paddingLeft: dw(3) },
  },
}
