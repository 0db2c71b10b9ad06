import { fetchText } from './fetch-text'

// The browser caches what it has loaded, so remote addresses are used in place of files.

export function locationOf(_folder: string, _name: string): string {
  return ''
}

export async function exists(_location: string): Promise<boolean> {
  return false
}

export async function download(_address: string, _location: string, _limit?: number): Promise<void> {
  throw new Error('A browser keeps no files of the app')
}

export async function readText(location: string): Promise<string> {
  return fetchText(location)
}

export async function remove(_location: string): Promise<void> {}
