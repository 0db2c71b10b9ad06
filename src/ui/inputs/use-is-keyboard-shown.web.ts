import { useEffect, useState } from 'react'

const isField = (element: unknown) => element instanceof HTMLElement && element.matches('input, textarea')

/** No browser tells of the keyboard. It is there while somebody is in a field. */
export function useIsKeyboardShown(): boolean {
  const [isShown, setIsShown] = useState(false)
  useEffect(() => {
    const enter = ({ target }: FocusEvent) => setIsShown(isField(target))
    // On the way from one field to the next the keyboard stays.
    const leave = ({ relatedTarget }: FocusEvent) => setIsShown(isField(relatedTarget))
    addEventListener('focusin', enter)
    addEventListener('focusout', leave)
    return () => {
      removeEventListener('focusin', enter)
      removeEventListener('focusout', leave)
    }
  }, [])
  return isShown
}
