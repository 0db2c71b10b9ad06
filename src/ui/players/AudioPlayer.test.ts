import { getPlayableUri } from '@/core/files/cache-manager'
import { setIsSoundMuteAC } from '@/core/settings/slice'
import { createSound } from '@/platform/audio/sound'
import { createTestStore } from '../../../testing/store'
import { AudioPlayer } from './AudioPlayer'

jest.mock('@/platform/audio/sound', () => ({ createSound: jest.fn() }))
jest.mock('@/core/files/cache-manager', () => ({
  ...jest.requireActual('@/core/files/cache-manager'),
  getPlayableUri: jest.fn(async () => 'file:///copy.mp3'),
}))

const sound = { play: jest.fn(), stop: jest.fn(), isPlaying: () => false, setMuted: jest.fn(), destroy: jest.fn() }
let prepare: (isReady: boolean) => void
beforeEach(() => {
  jest.clearAllMocks()
  jest.mocked(createSound).mockImplementation((_, onPrepared) => {
    prepare = onPrepared
    return sound
  })
})

it('plays once it is ready what was asked for before, and follows the setting', () => {
  const store = createTestStore()
  const player = new AudioPlayer('habit_done.wav', store)
  player.play()
  player.play()
  expect(sound.play).not.toHaveBeenCalled()
  prepare(true)
  expect(sound.play).toHaveBeenCalledTimes(1)

  store.dispatch(setIsSoundMuteAC(true))
  expect(sound.setMuted).toHaveBeenLastCalledWith(true)
  player.destroy()
  store.dispatch(setIsSoundMuteAC(false))
  expect(sound.setMuted).toHaveBeenLastCalledWith(true)
})

it('takes the copy of a remote sound, and makes none for a player that is gone', async () => {
  const store = createTestStore()
  new AudioPlayer('https://sounds.test/a.mp3', store)
  new AudioPlayer('https://sounds.test/b.mp3', store).destroy()
  await Promise.resolve()
  await Promise.resolve()
  expect(getPlayableUri).toHaveBeenCalledTimes(2)
  expect(jest.mocked(createSound).mock.calls.map(([source]) => source)).toEqual(['file:///copy.mp3'])
})
