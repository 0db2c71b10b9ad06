import { setStringAsync } from 'expo-clipboard'

/** Resolves to false if the browser refuses access to the clipboard. */
export async function copyText(text: string): Promise<boolean> {
  return setStringAsync(text).catch(() => false)
}
