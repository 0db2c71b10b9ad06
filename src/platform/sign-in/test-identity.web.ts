import { createElement, SYSTEM_FONT } from '../frame/element'
import type { SignInProvider } from './types'

const PROVIDERS: Record<SignInProvider, { title: string; color: string }> = {
  apple: { title: 'Apple', color: '#111111' },
  google: { title: 'Google', color: '#1a73e8' },
  facebook: { title: 'Facebook', color: '#1877f2' },
}

/** Asks for the name of a test account. Resolves to null if the dialog is cancelled. */
export function askForIdentity(provider: SignInProvider): Promise<string | null> {
  const { title, color } = PROVIDERS[provider]
  const field = createElement('input', { value: 'ann', ariaLabel: 'Name', autocapitalize: 'none', style: FIELD })
  const proceed = createElement('button', { textContent: 'Continue', style: { ...BUTTON, background: color } })
  const cancel = createElement('button', { type: 'button', textContent: 'Cancel', style: { ...BUTTON, ...QUIET } })
  const form = createElement('form', {
    style: { display: 'grid', gap: '12px' },
    children: [
      createElement('strong', { textContent: `Sign in with ${title}`, style: { fontSize: '19px' } }),
      createElement('span', { textContent: 'Test account. The same name opens the same account.', style: HINT }),
      field,
      proceed,
      cancel,
    ],
  })
  const dialog = createElement('dialog', { ariaLabel: `Sign in with ${title}`, style: DIALOG, children: [form] })
  document.body.append(dialog)
  dialog.showModal()
  field.select()

  return new Promise(resolve => {
    const answer = (name: string | null) => {
      dialog.remove()
      resolve(name)
    }
    form.onsubmit = event => {
      event.preventDefault()
      const name = field.value
        .trim()
        .toLowerCase()
        .replace(/[^\w.-]+/g, '-')
      if (name) answer(name)
    }
    cancel.onclick = () => answer(null)
    // `back.web.ts` goes back on the keyup of Escape, so the dialog closes on that event and stops it.
    dialog.oncancel = event => event.preventDefault()
    dialog.onclose = () => answer(null)
    dialog.onkeyup = event => {
      event.stopPropagation()
      if (event.key === 'Escape') answer(null)
    }
  })
}

const DIALOG = {
  boxSizing: 'border-box',
  width: 'min(320px, calc(100vw - 40px))',
  padding: '24px',
  border: '0',
  borderRadius: '20px',
  boxShadow: '0 16px 48px rgba(20, 30, 40, 0.3)',
  font: `15px/21px ${SYSTEM_FONT}`,
  color: '#1d2226',
  textAlign: 'center',
}

const HINT = { color: '#5c6268' }

const FIELD = {
  padding: '12px 14px',
  border: '1px solid #cfd5da',
  borderRadius: '12px',
  font: `16px/22px ${SYSTEM_FONT}`, // phones zoom in on smaller fields
  textAlign: 'center',
}

const BUTTON = {
  padding: '13px',
  border: '0',
  borderRadius: '12px',
  font: `600 16px/22px ${SYSTEM_FONT}`,
  color: '#ffffff',
  cursor: 'pointer',
}

const QUIET = { background: 'transparent', color: '#5c6268', padding: '6px' }
