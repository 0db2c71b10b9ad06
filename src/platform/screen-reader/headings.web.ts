import type { Text, View } from 'react-native'

const toElement = (view: View | Text | null) => view as unknown as HTMLElement | null

let current: HTMLElement | null = null

/** Names the page after the heading of what has just opened, and lets screen readers begin there. */
export function readHeading(heading: Text) {
  current = toElement(heading)!
  // On a large screen the app runs in a frame, whose own title nobody sees.
  const page = window.frameElement?.ownerDocument ?? document
  page.title = `${current.textContent} – Tarvo`
  // A screen that has been read before gets back the focus that it had.
  const isNew = !current.hasAttribute('tabindex')
  current.tabIndex = -1
  // The button that has led to a next step may still be there, and have the focus.
  if (isNew && !document.activeElement?.closest('input, textarea, [role="tab"], [aria-modal]')) focusHeading()
  else catchFocus()
}

function focusHeading(heading = current) {
  if (!heading) return
  heading.tabIndex = -1
  heading.style.outline = 'none'
  heading.focus({ preventScroll: true })
}

/**
 * Lets screen readers and keyboards go on with a message that covers a part of the screen. The returned function takes
 * them back to where they were.
 */
export function readMessage(heading: Text) {
  const before = document.activeElement as HTMLElement
  focusHeading(toElement(heading))
  return () => {
    if (document.activeElement === document.body) before.focus({ preventScroll: true })
    catchFocus()
  }
}

/** The focus is nowhere when the element that had it has gone. */
const catchFocus = () => document.activeElement === document.body && focusHeading()

/**
 * Moves the focus to the first control of a dialog and hides the rest of the page from screen readers, until the
 * returned function is called. The dialog itself keeps the focus inside.
 */
export function enterDialog(view: View | null) {
  const dialog = toElement(view)
  // React Native Web gives the focus back in the end, and the browser would scroll to what is out of sight.
  const before = document.activeElement as HTMLElement
  before.focus = () => HTMLElement.prototype.focus.call(before, { preventScroll: true })
  focusControl(dialog)
  // Not `inert`, which would make the browser style the whole page anew while the dialog slides in.
  const covered = [...document.body.children].filter(part => !part.contains(dialog) && !part.hasAttribute(HIDDEN))
  for (const part of covered) part.setAttribute(HIDDEN, 'true')
  return () => {
    for (const part of covered) part.removeAttribute(HIDDEN)
    catchFocus()
  }
}

/** Text fields are passed over: they would bring the phone's keyboard. */
const focusControl = (dialog?: Element | null) =>
  dialog?.querySelector<HTMLElement>('[tabindex="0"]')?.focus({ preventScroll: true })

const HIDDEN = 'aria-hidden'

/** Names the dialog around a heading after the first one that it contains. */
export function nameDialog(heading: Text) {
  const title = toElement(heading)!
  const dialog = title.closest('[aria-modal]')
  const name = (dialog?.querySelector('h1') ?? title).id
  const oldName = dialog?.getAttribute(NAMED_BY)
  dialog?.setAttribute(NAMED_BY, name)
  // New content fades in over the old one, and the control that has the focus will soon be gone.
  if (oldName && oldName !== name) focusHeading(title)
  // The dialog itself has the focus if it opened before its content was there.
  else if (document.activeElement?.contains(title)) focusControl(dialog)
}

const NAMED_BY = 'aria-labelledby'

/** React Native Web lets everything that can be pressed have the focus. */
export const refuseFocus = (backdrop: View | null) => toElement(backdrop)?.removeAttribute('tabindex')
