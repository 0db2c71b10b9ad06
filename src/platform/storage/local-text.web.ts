import { storage } from './storage'

// For small texts that must not get lost: `localStorage` answers at once, and the database takes what it refuses.

export async function readLocalText(key: string): Promise<string | null> {
  try {
    const text = localStorage.getItem(key)
    if (text !== null) return text
  } catch {
    // Forbidden here, but perhaps not in the database.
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
    // A browser that forbids it has kept nothing there.
  }
  await storage.removeItem(key)
}
