import { storage } from './storage'

// For small texts that must not get lost: `localStorage` writes at once, and the database is used if that fails.

export async function readLocalText(key: string): Promise<string | null> {
  try {
    const text = localStorage.getItem(key)
    if (text !== null) return text
  } catch {
    // `localStorage` is forbidden; the database may not be.
  }
  return storage.getItem(key)
}

export async function writeLocalText(key: string, text: string): Promise<void> {
  try {
    localStorage.setItem(key, text)
  } catch {
    await removeLocalText(key)
    await storage.setItem(key, text)
  }
}

export async function removeLocalText(key: string): Promise<void> {
  try {
    localStorage.removeItem(key)
  } catch {
    // If `localStorage` is forbidden, it holds nothing.
  }
  await storage.removeItem(key)
}
