/*
 * Tests the article body, the URL detection and the header of the layout through rendered output.
 * The first two are tables of cases. The last test scrolls one rendered page step by step, so each
 * of its positions depends on the one before.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import type { ReactNode } from 'react'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { StatusBar } from '@/ui/StatusBar'
import { TextComponent } from '@/ui/text/TextComponent'
import { Content } from './Content'
import { describeUrl } from './describe-url'
import { FeedLayout } from './FeedLayout'
import { HEIGHT_PREVIEW } from './PreviewFeedLayout'

const article = { id: 1, type: 'article', title: 'Title', text: '<p>Body</p>' }
const expert = { expert_text: '<p>Question</p>', expert_name: 'Grace', expert_description: 'Cook' }

// The featured type decides which expert fields appear: `experts_say` leaves out the question, and
// `ideas_for_habits` leaves out the expert altogether. With a name but no description, the comma
// and space remain.
it.each([
  ['an article', {}, 'TitleBody'],
  ['a quotation', { quote_text: 'Words', quote_author: 'Ann' }, 'TitleWords– AnnBody'],
  ['an expert', { ...expert, featured_type: 'experts_say' }, 'TitleGrace, CookBody'],
  ['an answer', { ...expert, featured_type: 'faqs_with_experts' }, 'TitleQuestionGrace, CookBody'],
  ['an answer without its question', { featured_type: 'faqs_with_experts', expert_name: 'Grace' }, 'TitleGrace, Body'],
  ['an idea', { ...expert, featured_type: 'ideas_for_habits' }, 'TitleBody'],
])('shows what belongs to %s', (_, fields, text) => {
  // `textContent` joins all texts without separators, so the comparison checks their order as
  // well.
  expect(render(<Content article={{ ...article, ...fields }} />).container.textContent).toBe(text)
})

// The dot is what counts: a folder "mp4" or a name ending in "amp4" is no video, while capitals
// and a query after the extension do no harm.
it.each([
  ['https://x/a.MP4?w=1', { photo: false, video: true }],
  ['https://x/mp4/a.jpeg', { photo: true, video: false }],
  ['https://x/amp4', { photo: false, video: false }],
])('tells from %s what it holds', (url, kinds) => expect(describeUrl(url)).toEqual(kinds))

const SafeArea = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={{ top: 0, left: 0, right: 0, bottom: 0 }}>{children}</SafeAreaInsetsContext>
)

it('lets the bar in exactly while the picture is out of sight', () => {
  const setStyle = jest.spyOn(StatusBar, 'setNewStyle')
  const onScroll = jest.fn()
  render(
    <FeedLayout
      item={article}
      hideBookmarkFooter
      canControlledColorStatusBar={false}
      header={<TextComponent>Bar</TextComponent>}
      content={<Content article={article} />}
      onScroll={onScroll}
    />,
    { wrapper: SafeArea },
  )
  const scroller = screen.getByText('Body').closest('[class*=overflowY]')!
  // Scroll events in quick succession are dropped.
  let now = 0
  // Each reading of the clock is 100 ms later than the last, so no scroll event counts as too
  // early.
  jest.spyOn(Date, 'now').mockImplementation(() => (now += 100))
  const isBarThere = (y: number) => {
    scroller.scrollTop = y
    fireEvent.scroll(scroller)
    // The bar stays in the tree while hidden, and `getByText` would throw if it didn't. Visibility
    // is therefore read from a hidden ancestor.
    return !screen.getByText('Bar').closest('[aria-hidden=true]')
  }
  // Tests both sides of the limit, then scrolls back to check that the bar leaves again.
  expect([0, HEIGHT_PREVIEW - 1, HEIGHT_PREVIEW, 999, HEIGHT_PREVIEW - 1].map(isBarThere)).toEqual([
    false,
    false,
    true,
    true,
    false,
  ])
  // Five scroll events cause only two changes of style; going on from HEIGHT_PREVIEW to 999 adds
  // none.
  expect(setStyle.mock.calls.flat()).toEqual(['dark-content', 'light-content'])
  expect(onScroll).toHaveBeenCalled()
})
