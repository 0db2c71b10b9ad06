import * as SecureStore from 'expo-secure-store'
import { storage } from './storage'

/**
 * iOS keeps secrets when the app is deleted, and the next person to install it would be signed in. This mark is deleted
 * with the app, so a secret without a mark belongs to an earlier installation.
 */
const markOf = (name: string) => `@secret/${name}`

/** A small text that other apps and backups must not see, such as the access token. */
export async function getSecret(name: string): Promise<string | null> {
  // After a restore to a new phone the secret cannot be decrypted, because its key is not part of the backup.
  const secret = await SecureStore.getItemAsync(name).catch(() => null)
  const mark = await storage.getItem(markOf(name)).catch(() => 'unreadable')
  if (secret === null || mark !== null) return secret
  await removeSecret(name)
  return null
}

export async function setSecret(name: string, secret: string): Promise<void> {
  // If the storage is full, the mark is missing and the person has to sign in again after the next start.
  await storage.setItem(markOf(name), '1').catch(() => undefined)
  await SecureStore.setItemAsync(name, secret, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY })
}

export async function removeSecret(name: string): Promise<void> {
  await SecureStore.deleteItemAsync(name)
}
