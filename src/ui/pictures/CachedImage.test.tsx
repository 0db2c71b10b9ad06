import { act, render } from '@testing-library/react'
import { downloadAndCacheUrl } from '@/core/files/cache-manager'
import { TextComponent } from '@/ui/text/TextComponent'
import { CachedImage } from './CachedImage'

jest.mock('@/core/files/cache-manager', () => ({
  ...jest.requireActual('@/core/files/cache-manager'),
  downloadAndCacheUrl: jest.fn(),
}))

it('never shows the picture that was asked for another item', async () => {
  const answers: Record<string, (uri: string) => void> = {}
  jest.mocked(downloadAndCacheUrl).mockImplementation(url => new Promise(resolve => (answers[url] = resolve)))
  const draw = (uri: string) => <CachedImage source={{ uri }} preview={<TextComponent>Loading</TextComponent>} />

  const { container, rerender } = render(draw('https://x/old.png'))
  rerender(draw('https://x/new.png'))
  await act(async () => answers['https://x/new.png']('file://new.png'))
  await act(async () => answers['https://x/old.png']('file://old.png'))
  expect(container.innerHTML).toContain('file://new.png')
  expect(container.innerHTML).not.toContain('file://old.png')

  rerender(draw('https://x/third.png'))
  expect([container.textContent, container.innerHTML.includes('new.png')]).toEqual(['Loading', false])
})
