import { loadAsync } from 'expo-font'

/** Makes font files known under the names that styles call them by. One that fails leaves the system's font in place. */
export async function loadFonts(faces: Record<string, number>): Promise<boolean> {
  try {
    await loadAsync(faces)
    return true
  } catch {
    return false
  }
}
