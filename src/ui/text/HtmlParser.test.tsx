import { fireEvent, render, screen } from '@testing-library/react'
import { HtmlParser } from './HtmlParser'

const open = jest.spyOn(window, 'open').mockReturnValue(null)

it('shows the text, drops tables and what could run, and opens only safe links', () => {
  const html = `<p>Hello <a href="https://example.com/a">there</a> <a href="javascript:alert(1)">trap</a></p>
    <script>alert(1)</script><table><tr><td>cell</td></tr></table><img src="x" onerror="alert(1)">`
  const { container } = render(<HtmlParser html={html} />)
  expect(container.textContent).toBe('Hello there trap')
  expect(container.innerHTML).not.toMatch(/script|onerror/)

  fireEvent.click(screen.getByText('trap'))
  expect(open).not.toHaveBeenCalled()
  fireEvent.click(screen.getByText('there'))
  expect(open).toHaveBeenCalledWith('https://example.com/a', '_blank', expect.stringContaining('noopener'))
})

it.each(['', 'text-decoration-color: initial;'])('shows nothing for %j', html => {
  expect(render(<HtmlParser html={html} />).container.innerHTML).toBe('')
})

it('keeps the fonts of the app, also for words that are bold and slanted', () => {
  render(<HtmlParser html='<p style="font-family: Arial"><b>bold <em>both</em></b> <em>slanted</em> usual</p>' />)
  const fonts = ['bold', 'both', 'slanted', 'usual'].map(text => getComputedStyle(screen.getByText(text)).fontFamily)
  expect(fonts.map(font => font.replaceAll('"', ''))).toEqual([
    'Open Sans SemiBold',
    'Open Sans SemiBold Italic',
    'Open Sans Italic',
    'Open Sans Regular',
  ])
})
