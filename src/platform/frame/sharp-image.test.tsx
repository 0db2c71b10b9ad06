import Image from './sharp-image.web'

it('loads a picture that is asked for ahead once, and lets go of it', async () => {
  const loaders: { onload: (() => void) | null; src?: string }[] = []
  const loader = jest.spyOn(window, 'Image').mockImplementation(() => {
    const picture = { onload: null }
    loaders.push(picture)
    return picture as never
  })
  const asked = Image.prefetch('/a.png')
  loaders[0].onload?.()
  await asked
  await Image.prefetch('/a.png')
  expect(loader).toHaveBeenCalledTimes(1)
  expect(loaders[0].onload).toBeNull()
})
