import * as Device from 'expo-device'
import { Platform } from 'react-native'
import type { DeviceInfo } from './types'

export const DEVICE_INFO: DeviceInfo = {
  brand: Device.brand ?? '',
  manufacturer: Device.manufacturer ?? '',
  model: Device.modelName ?? '',
  modelId: (Platform.OS === 'ios' ? Device.modelId : Device.designName) ?? '',
  systemVersion: Device.osVersion ?? '',
  isTablet: Device.deviceType === Device.DeviceType.TABLET,
}
