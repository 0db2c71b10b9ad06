/** Texts stored on the device. A write rejects if the storage is full: then no key changes. */
export type DeviceStorage = {
  getItem(key: string): Promise<string | null>
  setItem(key: string, value: string): Promise<void>
  removeItem(key: string): Promise<void>
  /** The values in the order of their keys. */
  getMany(keys: string[]): Promise<(string | null)[]>
  setMany(values: Record<string, string>): Promise<void>
  removeMany(keys: string[]): Promise<void>
}
