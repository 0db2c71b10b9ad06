export type AppInfo = {
  /** The name under the icon. */
  name: string
  /** "1.4.0" */
  version: string
  /** Differs from build to build, also of the same version. */
  build: string
}

export type DeviceInfo = {
  /** The name on the box, "Google". */
  brand: string
  manufacturer: string
  /** "Pixel 9" */
  model: string
  /** The maker's identifier of the exact hardware, "iPhone17,1". */
  modelId: string
  systemVersion: string
  isTablet: boolean
}

/** Browsers load `western`, with the letters of western languages, which is a fifth as large as the `whole` font. */
export type FontFile = { western: string; whole: string; isFirst?: boolean }

export type Locale = { language: string; country: string }
