import { fetchText } from './fetch-text'

// The browser keeps copies of what it has loaded by itself, so addresses stand for their files.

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
