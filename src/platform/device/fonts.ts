import { loadAsync } from 'expo-font'

/** Registers font files under their `fontFamily`. If one cannot be loaded, the system's font is used. */
export async function loadFonts(faces: Record<string, number>): Promise<boolean> {
  try {
    await loadAsync(faces)
    return true
  } catch {
    return false
  }
}
