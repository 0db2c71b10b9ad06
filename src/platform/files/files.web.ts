import { fetchText } from './fetch-text'

// The browser keeps copies of what it has loaded by itself, so an address stands for its file.

export const locateFile = (_name: string): string | undefined => undefined

export const hasFile = (_name: string): boolean => false

export async function downloadFile(address: string, _name: string, _limit: number): Promise<string> {
  return address
}

export async function readText(location: string): Promise<string> {
  return fetchText(location)
}

export async function removeFile(_name: string): Promise<void> {}
