/**
 * Texts kept on the device. A write rejects when the device is full: the old value stays then, and of several keys
 * none is written.
 */
export type DeviceStorage = {
  getItem(key: string): Promise<string | null>
  setItem(key: string, value: string): Promise<void>
  removeItem(key: string): Promise<void>
  /** The values in the order of their keys. */
  getMany(keys: string[]): Promise<(string | null)[]>
  setMany(values: Record<string, string>): Promise<void>
  removeMany(keys: string[]): Promise<void>
  getAllKeys(): Promise<string[]>
}
