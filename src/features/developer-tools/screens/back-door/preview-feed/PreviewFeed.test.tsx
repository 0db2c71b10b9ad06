/*
 * Renders the feed preview with a test store whose feed already holds the quote with id 5, and
 * answers its requests with stub handlers. One test lets two answers arrive in the wrong order,
 * the other follows a like from the card to the new count.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { answerRequests, createTestStore } from '../../../../../../testing/store'
import type { InsightItem } from '@/features/discover/state/records'
import { PreviewFeed } from './PreviewFeed'

const quote: InsightItem = { id: 5, type: 'quote', file: '', likes_count: 2 }

/**
 * Fills in the id before returning, because the preview sends nothing while the field is empty.
 */
function open(answer: (language: string) => unknown) {
  const requests = answerRequests({
    'GET test/insights': ({ query }) => answer(String(query.lang_id)),
    'POST likes/insight': () => true,
  })
  render(
    <Provider store={createTestStore({ insight: { feed: { 1: [quote] } } })}>
      <PreviewFeed routeName="BACK_DOOR" />
    </Provider>,
  )
  fireEvent.change(screen.getByPlaceholderText('ID'), { target: { value: '5' } })
  return requests
}

it('shows the answer to the latest request, even if an older one arrives after it', async () => {
  let answerLate: (item: unknown) => void = () => undefined
  // The promise runs its executor at once, so answerLate is the real resolver by the time it is
  // called.
  const late = new Promise(resolve => (answerLate = resolve))
  open(language => (language === 'en' ? late : { ...quote, id: 6, likes_count: 8 }))
  fireEvent.click(screen.getByText('EN'))
  fireEvent.click(screen.getByText('RU'))
  await screen.findByText('8')
  answerLate(quote)
  // Gives the late answer time to be handled; without this wait the check below could pass too
  // early.
  await new Promise(resolve => setTimeout(resolve))
  screen.getByText('8')
})

it('shows a like on the card', async () => {
  open(() => quote)
  fireEvent.click(screen.getByText('EN'))
  fireEvent.click(await screen.findByLabelText('Like'))
  await waitFor(() => screen.getByText('3'))
  screen.getByLabelText('Unlike')
})
