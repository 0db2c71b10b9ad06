import { useEffect, useRef } from 'react'
import { useStore } from 'react-redux'
import type { AppState } from '@/app/store/state'
import { AudioPlayer } from './AudioPlayer'

/** A function that plays the sound; without one it does nothing. The player goes with the component. */
export function useSound(source?: string | null) {
  const store = useStore<AppState>()
  const player = useRef<AudioPlayer>(undefined)
  useEffect(() => {
    if (!source) return
    const created = new AudioPlayer(source, store)
    player.current = created
    return () => {
      player.current = undefined
      created.destroy()
    }
  }, [source, store])
  return () => player.current?.play()
}
