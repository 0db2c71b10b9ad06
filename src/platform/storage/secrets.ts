import * as SecureStore from 'expo-secure-store'
import { storage } from './storage'

/**
 * iOS keeps secrets when the app is deleted, and whoever installs it next would be signed in. This mark goes with
 * the app, so a secret without one is an old one.
 */
const markOf = (name: string) => `@secret/${name}`

/** A small text that other apps and backups must not see, such as the access token. */
export async function getSecret(name: string): Promise<string | null> {
  // A backup brings the file to a new phone, but not the key that opens it: that fails, and counts as none.
  const secret = await SecureStore.getItemAsync(name).catch(() => null)
  const mark = await storage.getItem(markOf(name)).catch(() => 'unreadable')
  if (secret === null || mark !== null) return secret
  await removeSecret(name)
  return null
}

export async function setSecret(name: string, secret: string): Promise<void> {
  // On a full device the mark may be missing; the person then signs in once more after the next start.
  await storage.setItem(markOf(name), '1').catch(() => undefined)
  await SecureStore.setItemAsync(name, secret, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY })
}

export async function removeSecret(name: string): Promise<void> {
  await SecureStore.deleteItemAsync(name)
}
