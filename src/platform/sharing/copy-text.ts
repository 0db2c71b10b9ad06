import { setStringAsync } from 'expo-clipboard'

/** False when the browser keeps its clipboard to itself. */
export async function copyText(text: string): Promise<boolean> {
  return setStringAsync(text).catch(() => false)
}
