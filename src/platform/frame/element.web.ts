type Options<Tag extends keyof HTMLElementTagNameMap> = Partial<
  Omit<HTMLElementTagNameMap[Tag], 'style' | 'children'>
> & {
  style?: Partial<CSSStyleDeclaration>
  children?: (Node | string)[]
}

/** For dialogs and banners that phones provide and browsers do not. They are plain DOM elements beside the app. */
export function createElement<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  { style, children = [], ...properties }: Options<Tag> = {},
): HTMLElementTagNameMap[Tag] {
  const element = document.createElement(tag)
  Object.assign(element, properties)
  Object.assign(element.style, style)
  element.append(...children)
  return element
}

export const SYSTEM_FONT = '-apple-system, "Segoe UI", Roboto, system-ui, sans-serif'
