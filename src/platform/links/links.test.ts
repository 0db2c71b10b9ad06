/*
 * Checks which addresses get as far as `window.open`, and that the parts of a mail link stay
 * apart.
 */
import { openInApp, openLink } from './links'
import { toMailLink } from './mail-link'

/**
 * With "noopener" a browser returns null even when the page has opened, so null must not count as
 * a failure.
 */
const open = jest.spyOn(window, 'open').mockReturnValue(null)
// Forgets the calls of the test before but keeps the null, so that "not called" speaks of one
// address alone.
beforeEach(() => open.mockClear())

// Browsers drop a leading space and a line break within the scheme, and ignore capitals, so the
// first three all mean the same script.
it.each([
  'javascript:alert(1)',
  ' JavaScript:alert(1)',
  'java\nscript:alert(1)',
  'data:text/html,<script>alert(1)</script>',
  'file:///etc/passwd',
  'intent://scan/#Intent;end',
  'tarvo://profile',
  '/profile',
  '',
])('refuses %j', async link => {
  expect(await openLink(link)).toBe(false)
  expect(await openInApp(link)).toBe(false)
  expect(open).not.toHaveBeenCalled()
})

it('opens pages without handing them the app', async () => {
  expect(await openLink('https://example.com/a')).toBe(true)
  expect(open).toHaveBeenCalledWith('https://example.com/a', '_blank', expect.stringContaining('noopener'))
  expect(await openInApp('mailto:ann@example.com')).toBe(false)
})

it('reports an address that the browser cannot read', async () => {
  open.mockImplementationOnce(() => {
    throw new SyntaxError('Invalid address')
  })
  expect(await openLink('https://survey example')).toBe(false)
})

it('lets no field of a mail add another', () => {
  expect(toMailLink({ to: 'help@example.com?bcc=eve@example.com', subject: 'Q&A', body: 'a\nb' })).toBe(
    'mailto:help@example.com%3Fbcc%3Deve%40example.com?subject=Q%26A&body=a%0Ab',
  )
})
