import { destroyPodcast, getPodcastStatus, loadPodcast, playPodcast } from './podcast'

type Update = Record<string, unknown>
type FakePlayer = { url: string; calls: string[]; tell: (update: Update) => void }

const mockPlayers: FakePlayer[] = []
jest.mock('expo-audio', () => ({
  createAudioPlayer(url: string) {
    const player: FakePlayer = { url, calls: [], tell: () => undefined }
    mockPlayers.push(player)
    return new Proxy(player, {
      get: (_, name) => {
        if (name === 'addListener') return (_event: string, tell: FakePlayer['tell']) => (player.tell = tell)
        return (
          name === 'isLoaded' ||
          (async (value: unknown) => void player.calls.push(name === 'seekTo' ? `to ${value}` : String(name)))
        )
      },
    })
  },
}))

const podcast = (name: string) => ({ url: `https://example.com/${name}.mp3`, title: name })
const playing = { isLoaded: true, playing: true, currentTime: 5, duration: 60 }

it('ends with its page, but not with the page beside it', () => {
  loadPodcast(podcast('first'))
  loadPodcast(podcast('second'))
  const [first, second] = mockPlayers
  expect(first.calls.slice(-3)).toEqual(['pause', 'remove', 'release'])

  playPodcast()
  second.tell(playing)
  destroyPodcast(podcast('first').url)
  expect(getPodcastStatus()).toEqual({ state: 'playing', position: 5, duration: 60 })
  destroyPodcast(podcast('second').url)
  expect(second.calls.slice(-3)).toEqual(['pause', 'remove', 'release'])
  expect(getPodcastStatus().state).toBe('none')
})

it('stays failed until somebody plays it again, and then goes on where it broke off', () => {
  loadPodcast(podcast('third'))
  const failed = mockPlayers.at(-1)!
  failed.tell(playing)
  failed.tell({ error: 'offline' })
  failed.tell({ isBuffering: true, playing: false })
  expect(getPodcastStatus().state).toBe('failed')

  playPodcast()
  const again = mockPlayers.at(-1)!
  expect(again).not.toBe(failed)
  expect(again.calls).toContain('play')
  again.tell({ ...playing, currentTime: 0 })
  expect(again.calls.at(-1)).toBe('to 5')
  expect(getPodcastStatus()).toEqual({ state: 'playing', position: 5, duration: 60 })
})
