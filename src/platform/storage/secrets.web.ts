const keyOf = (name: string) => `@secret/${name}`

/** What this page has set, for browsers that refuse to keep it. */
const known = new Map<string, string>()

/** Every script of the page can read it: a browser has no better place. */
export async function getSecret(name: string): Promise<string | null> {
  try {
    // Another tab may have set a newer one.
    return localStorage.getItem(keyOf(name)) ?? known.get(name) ?? null
  } catch {
    return known.get(name) ?? null
  }
}

export async function setSecret(name: string, secret: string): Promise<void> {
  known.set(name, secret)
  try {
    localStorage.setItem(keyOf(name), secret)
  } catch {
    // It then lasts as long as the page.
  }
}

export async function removeSecret(name: string): Promise<void> {
  known.delete(name)
  try {
    localStorage.removeItem(keyOf(name))
  } catch {
    // A browser that forbids storage has kept nothing.
  }
}
