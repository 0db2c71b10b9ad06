import { recordCall } from './recent-calls'

export function setAttributes(attributes: Record<string, string>): void {
  recordCall('crashReports', 'setAttributes', attributes)
}

export function recordError(error: Error): void {
  recordCall('crashReports', 'recordError', error.name, error.message)
}
