import type { AudioPlayer } from 'expo-audio'

/** `remove` only takes a player off a list, and it plays on until the memory is cleared. Afterwards every call throws. */
export function removePlayer(player: AudioPlayer): void {
  player.pause()
  player.remove()
  player.release()
}
