import type { DeviceInfo } from './types'

// In this order, because Edge also names Chrome, and Chrome also names Safari.
const BROWSERS: [name: string, version: RegExp][] = [
  ['Edge', /Edg\w*\/([\d.]+)/],
  ['Firefox', /(?:Firefox|FxiOS)\/([\d.]+)/],
  ['Chrome', /(?:Chrome|CriOS)\/([\d.]+)/],
  ['Safari', /Version\/([\d.]+).*Safari/],
]

function readDeviceInfo(userAgent: string): DeviceInfo {
  const [name, version] = BROWSERS.find(([, pattern]) => pattern.test(userAgent)) ?? ['Browser', /$^/]
  return {
    brand: name,
    manufacturer: name,
    model: name,
    modelId: name,
    systemVersion: version.exec(userAgent)?.[1] ?? '',
    isTablet: /iPad|Android(?!.*Mobile)/.test(userAgent),
  }
}

export const DEVICE_INFO = readDeviceInfo(navigator.userAgent)
