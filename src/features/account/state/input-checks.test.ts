import { checkEmail } from './input-checks'

it.each([
  ['ann@example.com', true],
  ["a.b+c_d'e`{|}~@sub.exa-mple.co", true],
  ['ann@example', false],
  ['ann..b@example.com', false],
  ['.ann@example.com', false],
  ['ann@-example.com', false],
  ['ann@example-.com', false],
  ['ann@example..com', false],
  ['änn@example.com', false],
  ['ann@example.com ', false],
  ['ann@b@example.com', false],
  ['', false],
])('%j is an address: %s', (text, isAddress) => {
  expect(checkEmail(text)).toBe(isAddress)
})
