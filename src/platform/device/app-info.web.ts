import { expo } from '../../../app.json'
import type { AppInfo } from './types'

export const APP_INFO: AppInfo = {
  name: expo.name,
  version: expo.version,
  build: expo.version,
  bundleId: expo.ios.bundleIdentifier,
}
