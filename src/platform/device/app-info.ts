import * as Application from 'expo-application'
import type { AppInfo } from './types'

export const APP_INFO: AppInfo = {
  name: Application.applicationName ?? '',
  version: Application.nativeApplicationVersion ?? '',
  build: Application.nativeBuildVersion ?? '',
}
