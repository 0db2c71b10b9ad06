import { useEffect, useRef } from 'react'
import { useStore } from 'react-redux'
import type { AppState } from '@/app/store/state'
import { AudioPlayer } from './AudioPlayer'

/** One player for each sound: a list of twenty checkboxes would else load the same file twenty times. */
const players = new Map<string, { player: AudioPlayer; users: number }>()

/** A function that plays the sound; without one it does nothing. The player goes with the last component that uses it. */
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
