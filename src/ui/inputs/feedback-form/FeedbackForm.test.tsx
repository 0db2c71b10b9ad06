import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { createTestStore } from '../../../../testing/store'
import { Localization } from '@/core/texts'
import { writeMail } from '@/platform/links/links'
import { showNotificationError } from '@/ui/dialogs/banner'
import { FeedbackForm } from './FeedbackForm'
import { inputTextValidate } from './feedback-text'

jest.mock('@/platform/links/links', () => ({ writeMail: jest.fn() }))
jest.mock('@/ui/dialogs/banner', () => ({ showNotificationError: jest.fn() }))

it.each([
  ['ab', false],
  ['   ', false],
  ['  a', true],
])('judges %j: %s', (text, isEnough) => expect(inputTextValidate(text)).toBe(isEnough))

it('thanks for feedback only when a mail program has taken it', async () => {
  Localization.init()
  const mail = jest.mocked(writeMail).mockResolvedValueOnce(false).mockResolvedValueOnce(true)
  render(
    <Provider store={createTestStore()}>
      <FeedbackForm email="help@example.com" appName="Tarvo" otherInfo="Pixel 9" />
    </Provider>,
  )
  const field = screen.getByPlaceholderText('Type a message')
  const send = () => act(async () => void fireEvent.click(screen.getByText('Send')))
  await send()
  expect(mail).not.toHaveBeenCalled()

  fireEvent.change(field, { target: { value: 'Well made' } })
  await send()
  expect(mail.mock.calls).toEqual([
    [{ to: 'help@example.com', subject: '[Tarvo] Feedback', body: 'Well made\n\n    Pixel 9' }],
  ])
  expect(field).toHaveProperty('value', 'Well made')
  expect(showNotificationError).toHaveBeenCalledWith({ text: expect.stringContaining('help@example.com') })

  await send()
  screen.getByText('Thank you for your feedback!')
})
