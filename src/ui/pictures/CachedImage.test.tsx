import { act, fireEvent, render } from '@testing-library/react'
import { downloadAndCacheUrl } from '@/core/files/cache-manager'
import { watchConnection } from '@/platform/network/connection'
import { TextComponent } from '@/ui/text/TextComponent'
import { CachedImage } from './CachedImage'

jest.mock('@/core/files/cache-manager', () => ({
  ...jest.requireActual('@/core/files/cache-manager'),
  downloadAndCacheUrl: jest.fn(),
}))
jest.mock('@/platform/network/connection', () => ({ watchConnection: jest.fn() }))

/** The pictures that the browser loads from now on. */
function watchLoads() {
  const loads: HTMLImageElement[] = []
  jest.spyOn(window, 'Image').mockImplementation(() => {
    const image = document.createElement('img')
    loads.push(image)
    return image
  })
  return loads
}

it('shows the remote picture when the system has deleted the copy', async () => {
  jest.mocked(downloadAndCacheUrl).mockResolvedValue('file://copy.png')
  const loads = watchLoads()
  const { container } = render(<CachedImage source={{ uri: 'https://x/shown.png' }} />)
  await act(async () => {})
  expect(container.innerHTML).toContain('file://copy.png')
  await act(async () => loads.forEach(image => fireEvent.error(image)))
  expect(container.innerHTML).toContain('https://x/shown.png')
})

it('asks again for a picture that failed once the connection is back', async () => {
  jest.mocked(downloadAndCacheUrl).mockImplementation(async url => url)
  let tell = (_isConnected: boolean) => {}
  jest.mocked(watchConnection).mockImplementation(listener => {
    tell = listener
    listener(false)
    return () => {}
  })
  const loads = watchLoads()
  const { container } = render(<CachedImage source={{ uri: 'https://x/lost.png' }} />)
  await act(async () => loads.forEach(image => fireEvent.error(image)))
  expect(container.querySelector('img')).toBeNull()
  act(() => tell(true))
  expect(container.querySelector('img')).not.toBeNull()
})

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
