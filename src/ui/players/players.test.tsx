/*
 * Tests the audio and video players through what a person sees and presses, with the platform's
 * podcast and video modules replaced by mocks. The podcast mock is a small state machine: its
 * functions change one shared `status` and tell the listeners, as a real player would. `Video`
 * renders nothing, so the tests read the props it was last given and call its handlers themselves.
 * The hooks and the playback service between them are the real ones.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react'
import type { ReactElement } from 'react'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { setAppState } from '@/core/app-status/actions'
import { setHeardWhenSilent } from '@/platform/audio/audio-mode'
import * as platform from '@/platform/audio/podcast'
import { Video } from '@/platform/video/Video'
import { createTestStore } from '../../../testing/store'
import { AudioPlayerComponent } from './AudioPlayerComponent'
import { useLastUpdate } from './use-podcast'
import { VideoPlayerComponent } from './VideoPlayerComponent'

jest.mock('@/platform/audio/podcast')
jest.mock('@/platform/audio/audio-mode')
const podcast = jest.mocked(platform)
const listeners = new Set<() => void>()
let status: platform.PodcastStatus
/**
 * Changes the status in the order the components rely on: first the new value, then the listeners,
 * which read it back through `getPodcastStatus`. Calls from a test body need `act`, so that React
 * has rendered before the next check.
 */
const report = (change: Partial<platform.PodcastStatus>) => {
  status = { ...status, ...change }
  listeners.forEach(tell => tell())
}

jest.mock('@/platform/video/Video', () => ({ Video: jest.fn(() => null) }))
/**
 * Gives the props of the latest render, so it has to be called again after each change; a result
 * kept from before would be out of date.
 */
const getVideo = () => jest.mocked(Video).mock.lastCall![0]

// `clearAllMocks` forgets the calls but not the implementations, and it does not touch `status`,
// which is therefore set anew. Listeners leave by the function that `watchPodcast` returns.
beforeEach(() => {
  jest.clearAllMocks()
  status = { state: 'none', position: 0, duration: 0 }
  podcast.getPodcastStatus.mockImplementation(() => status)
  podcast.loadPodcast.mockImplementation(() => report({ state: 'ready', position: 0 }))
  // The duration becomes known only with playback, so until then the player has to use the one
  // from the podcast itself.
  podcast.playPodcast.mockImplementation(() => report({ state: 'playing', duration: 60 }))
  podcast.pausePodcast.mockImplementation(() => report({ state: 'paused' }))
  podcast.destroyPodcast.mockImplementation(() => report({ state: 'none', position: 0, duration: 0 }))
  podcast.watchPodcast.mockImplementation(tell => {
    listeners.add(tell)
    return () => void listeners.delete(tell)
  })
})

/**
 * Shared by all tests, so a test that changes the app state has to set it back to 'active' before
 * it ends.
 */
const store = createTestStore()
const inApp = (element: ReactElement) => <Provider store={store as never}>{element}</Provider>
const sea = { id: 1, type: 'podcast', file: 'sea.mp3', title: 'Sea', duration: 60 }
/**
 * Differs in both id and file: the id is the key of its page, and a change of the file makes a
 * player set up again.
 */
const wood = { ...sea, id: 2, file: 'wood.mp3', title: 'Wood' }

it('plays a podcast, counts down, and offers it again at its end', () => {
  const [onPlay, onPause, onEnd] = [jest.fn(), jest.fn(), jest.fn()]
  render(inApp(<AudioPlayerComponent podcast={sea} onPlay={onPlay} onPause={onPause} onEnd={onEnd} />))
  fireEvent.click(screen.getByLabelText('Play'))
  // 60 - 12 leaves 48 seconds, shown as 0:48. The pause below then reports 12, while the play
  // before it reported 0.
  act(() => report({ position: 12 }))
  screen.getByText('0:48')
  fireEvent.click(screen.getByLabelText('Pause'))
  expect([onPlay.mock.calls, onPause.mock.calls, status.state]).toEqual([[[0]], [[12]], 'paused'])

  // Trying again plays without loading a second time, which is why the count stays at 1.
  act(() => report({ state: 'failed' }))
  fireEvent.click(screen.getByText('Try again'))
  expect([podcast.loadPodcast.mock.calls.length, status.state]).toEqual([1, 'playing'])

  // Stopped at 60 of 60 counts as finished, so the footer changes to the restart. That loads a
  // second time and goes back to 0, which makes the remaining time 1:00 again.
  act(() => report({ state: 'stopped', position: 60 }))
  expect(onEnd).toHaveBeenCalledTimes(1)
  fireEvent.click(screen.getByText('Restart session'))
  expect(podcast.loadPodcast).toHaveBeenCalledTimes(2)
  screen.getByText('1:00')
})

it('goes on from where the arrow keys move the slider', () => {
  render(inApp(<AudioPlayerComponent podcast={sea} />))
  fireEvent.click(screen.getByLabelText('Play'))
  act(() => report({ position: 12 }))
  // The key moves by 5, from 12 to 17. The step pauses, seeks and plays, so the podcast has to be
  // playing afterwards.
  fireEvent.keyDown(screen.getByRole('slider'), { key: 'ArrowRight' })
  expect(podcast.seekPodcast).toHaveBeenLastCalledWith(17)
  expect(status.state).toBe('playing')
})

it('forgets a dragged place once the podcast has moved', () => {
  const { result, rerender } = renderHook(position => useLastUpdate(position), { initialProps: 0 })
  act(() => result.current[1](30))
  expect(result.current[0]).toBe(30)
  // 31 is the first real progress after the drag and ends the hold on 30. Going back to 0, the
  // value from before the drag, must not bring 30 back.
  rerender(31)
  rerender(0)
  expect(result.current[0]).toBe(0)
})

it('lets the page that is open now play, whichever page closes beside it', () => {
  // Both pages stay mounted under their ids, and only `isDummy` changes between them, as when a
  // person swipes from one to the other.
  const pages = (live: typeof sea | null) => (
    <>
      {[sea, wood].map(item => (
        <AudioPlayerComponent key={item.id} podcast={item} isDummy={item !== live} />
      ))}
    </>
  )
  const { rerender, unmount } = render(inApp(pages(sea)))
  fireEvent.click(screen.getAllByLabelText('Play')[0])
  // The page of `sea` turns into a dummy and its cleanup ends the podcast. 'none' also shows that
  // `wood` is not loaded before someone plays it.
  rerender(inApp(pages(wood)))
  expect(status.state).toBe('none')
  fireEvent.click(screen.getAllByLabelText('Play')[1])
  // The key is the one that `wood` had in the list, so React keeps that page and closes only the
  // one beside it. The closing page must not take the sound from the one that plays.
  rerender(inApp(<AudioPlayerComponent key={wood.id} podcast={wood} />))
  expect(setHeardWhenSilent).toHaveBeenLastCalledWith(true)
  unmount()
  expect(setHeardWhenSilent).toHaveBeenLastCalledWith(false)
})

it('starts a video without sound, rests in the background and goes on after a failure', () => {
  const [onLoad, onMuted] = [jest.fn(), jest.fn()]
  const renderControls = () => <Text>Controls</Text>
  render(
    inApp(
      <VideoPlayerComponent
        uri="film.mp4"
        muteOnTouch
        onLoad={onLoad}
        onMuted={onMuted}
        renderControls={renderControls}
      />,
    ),
  )
  expect(getVideo()).toMatchObject({ isMuted: true, isPaused: false })
  act(() => void store.dispatch(setAppState('background')))
  expect(getVideo().isPaused).toBe(true)
  act(() => void store.dispatch(setAppState('active')))
  expect(getVideo().isPaused).toBe(false)

  // Reaches 9 seconds, fails, and is then interrupted. The late interruption must not hide the
  // offer to try again.
  act(() => getVideo().onProgress!(9))
  act(() => getVideo().onFailed!())
  act(() => getVideo().onInterrupted!())
  const again = screen.getByText('Try again')
  // Controls that fill the video would take its touches.
  expect(screen.getByText('Controls').compareDocumentPosition(again)).toBe(Node.DOCUMENT_POSITION_FOLLOWING)
  fireEvent.click(again)
  expect(screen.queryByRole('alert')).toBeNull()
  const seek = jest.fn()
  // The mocked `Video` never fills its ref, so the test puts a handle there to see where the
  // player seeks.
  Object.assign(getVideo().ref!, { current: { seek } })
  const size = { width: 1, height: 1, orientation: 'portrait' as const }
  // Loading is told twice on purpose: `onLoad` and the seek back to 9 may each happen only once.
  act(() => getVideo().onLoaded!({ currentTime: 0, duration: 14, size }))
  act(() => getVideo().onLoaded!({ currentTime: 0, duration: 14, size }))
  expect([onLoad.mock.calls.length, seek.mock.calls]).toEqual([1, [[9]]])

  fireEvent.click(screen.getByLabelText('Unmute'))
  expect([getVideo().isMuted, onMuted.mock.calls]).toEqual([false, [[{ button_type: 'ui', mute: false }]]])
})

it('lets only one of them be heard', () => {
  render(
    inApp(
      <>
        <AudioPlayerComponent podcast={sea} />
        <VideoPlayerComponent uri="film.mp4" muteOnTouch />
      </>,
    ),
  )
  // The video may start with its sound on here, depending on what was chosen before, so it is
  // muted only if needed.
  if (!getVideo().isMuted) fireEvent.click(screen.getByLabelText('Mute'))
  fireEvent.click(screen.getByLabelText('Play'))
  // A muted video and a podcast may run together. Unmuting the video pauses the podcast, and
  // playing the podcast again pauses the video, which is audible by then.
  expect([status.state, getVideo().isPaused]).toEqual(['playing', false])
  fireEvent.click(screen.getByLabelText('Unmute'))
  expect([status.state, getVideo().isPaused]).toEqual(['paused', false])
  fireEvent.click(screen.getByLabelText('Play'))
  expect([status.state, getVideo().isPaused]).toEqual(['playing', true])
})
