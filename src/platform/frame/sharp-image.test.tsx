import { fireEvent, render } from '@testing-library/react'
import Image from './sharp-image.web'

it('loads a picture that is asked for ahead once, and lets go of it', async () => {
  const loaders: { onload: (() => void) | null; src?: string }[] = []
  const loader = jest.spyOn(window, 'Image').mockImplementation(() => {
    const picture = { onload: null }
    loaders.push(picture)
    return picture as never
  })
  const asked = Image.prefetch('/a.png')
  // `prefetch` runs up to its first wait at once, so the loader is there already. It never loads
  // by itself, hence this call.
  loaders[0].onload?.()
  await asked
  await Image.prefetch('/a.png')
  expect(loader).toHaveBeenCalledTimes(1)
  expect(loaders[0].onload).toBeNull()
})

it('draws a picture from elsewhere as one element, which tells that it has come', () => {
  const onLoad = jest.fn()
  const { container } = render(<Image source={{ uri: 'https://example.com/a.png' }} onLoad={onLoad} />)
  const [picture, ...others] = container.querySelectorAll('*')
  expect(others).toEqual([])
  fireEvent.load(picture)
  expect(onLoad).toHaveBeenCalledTimes(1)
})
