import type { AudioPlayer } from 'expo-audio'

/**
 * `remove` alone only takes the player off a list, and it plays on until it is garbage-collected. After this every call
 * to the player throws.
 */
export function removePlayer(player: AudioPlayer): void {
  player.pause()
  player.remove()
  player.release()
}
