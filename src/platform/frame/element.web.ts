type Options<Tag extends keyof HTMLElementTagNameMap> = Partial<
  Omit<HTMLElementTagNameMap[Tag], 'style' | 'children'>
> & {
  style?: Partial<CSSStyleDeclaration>
  children?: (Node | string)[]
}

/** For the few things that a browser lacks and the page draws beside the app. */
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
