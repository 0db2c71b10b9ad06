import { getDuration } from './swipe-duration'

it('takes less time the further a finger has pulled, and none beyond the whole way', () => {
  const times = [0, 187.5, -187.5, 375, -900].map(progress => getDuration({ duration: 350, fullPath: 375, progress }))
  expect(times.map(Math.round)).toEqual([350, 247, 247, 0, 0])
})
