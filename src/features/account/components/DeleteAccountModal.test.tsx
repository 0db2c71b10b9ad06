/*
 * Checks that the modal stays open during a deletion, by trying the Cancel button, the backdrop
 * and the Escape key.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { answerRequests, createTestStore } from '../../../../testing/store'
import { DeleteAccountModal } from './DeleteAccountModal'

it('cannot be cancelled once the account is being deleted', async () => {
  // This promise never settles, so the modal remains in its deleting state for the rest of the
  // test. An answered request would end in a call of `close`.
  const requests = answerRequests({ 'DELETE profile': () => new Promise(() => undefined) })
  const close = jest.fn()
  render(
    <Provider store={createTestStore()}>
      <DeleteAccountModal visible onModalHide={close} />
    </Provider>,
  )
  fireEvent.change(await screen.findByPlaceholderText('Write here'), { target: { value: 'DELETE' } })
  await act(async () => fireEvent.click(screen.getByRole('button', { name: 'Delete' })))
  expect(requests).toHaveLength(1)

  fireEvent.click(screen.getByRole('button', { name: 'Cancel' }))
  fireEvent.click(screen.getByTestId('backdrop'))
  fireEvent.keyUp(document, { key: 'Escape' })
  expect(close).not.toHaveBeenCalled()
})
