/*
 * Collects the facts about app, device and locale that accompany analytics. They are read anew on
 * each call, and the property flush adds underscores around the names.
 */
import { APP_INFO } from '@/platform/device/app-info'
import { DEVICE_INFO } from '@/platform/device/device-info'
import { getPreferredLocales } from '@/platform/device/locale'

type DeviceProps = {
  device_locale?: string
  device_country?: string
  app_version: string
  device_type: 'tablet' | 'phone'
  device_vendor: string
  device_model: string
  device_vid: string
  os_version: string
}

/** Properties of the device, under the names that the rules of experiments use. */
export const getDeviceProps = (): DeviceProps => ({
  ...getLocale(),
  app_version: APP_INFO.version,
  device_type: DEVICE_INFO.isTablet ? 'tablet' : 'phone',
  device_vendor: DEVICE_INFO.manufacturer,
  device_model: DEVICE_INFO.model,
  device_vid: DEVICE_INFO.modelId,
  os_version: DEVICE_INFO.systemVersion,
})

/**
 * Without a preferred locale this returns undefined, and spreading that adds no fields, which is
 * why both locale fields are optional.
 */
function getLocale() {
  const [locale] = getPreferredLocales()
  return locale && { device_locale: locale.language, device_country: locale.country }
}
