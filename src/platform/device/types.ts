export type AppInfo = {
  /** The name under the icon. */
  name: string
  /** "1.4.0" */
  version: string
  build: string
  /** "app.tarvo" */
  bundleId: string
}

export type DeviceInfo = {
  /** The name on the box, "Google". */
  brand: string
  manufacturer: string
  /** "Pixel 9" */
  model: string
  /** The maker's short name of exactly this hardware, "iPhone17,1". */
  modelId: string
  systemName: string
  systemVersion: string
  isTablet: boolean
}
