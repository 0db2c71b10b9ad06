import { Image } from 'react-native'
import { prefetchPicture } from './prefetch-picture'

it('loads a picture once, and again only after a failure', async () => {
  const load = jest.spyOn(Image, 'prefetch').mockResolvedValue(true).mockRejectedValueOnce(new Error('offline'))
  await expect(prefetchPicture('/a.png')).rejects.toThrow('offline')
  await prefetchPicture('/a.png')
  await prefetchPicture('/a.png')
  expect(load).toHaveBeenCalledTimes(2)
})
