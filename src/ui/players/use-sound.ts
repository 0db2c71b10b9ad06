import { useEffect, useRef } from 'react'
import { useStore } from 'react-redux'
import type { AppState } from '@/app/store/state'
import { AudioPlayer } from './AudioPlayer'

/** One player for each sound, shared by all components, so that a list of twenty checkboxes loads the file once. */
const players = new Map<string, { player: AudioPlayer; users: number }>()

/** Returns a function that plays the sound, or does nothing without a `source`. */
export function useSound(source?: string | null) {
  const store = useStore<AppState>()
  const player = useRef<AudioPlayer>(undefined)
  useEffect(() => {
    if (!source) return
    const shared = players.get(source) ?? { player: new AudioPlayer(source, store), users: 0 }
    players.set(source, shared)
    shared.users++
    player.current = shared.player
    return () => {
      player.current = undefined
      if (--shared.users) return
      players.delete(source)
      shared.player.destroy()
    }
  }, [source, store])
  return () => player.current?.play()
}
