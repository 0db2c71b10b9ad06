import { getAdvertisingId as readAdvertisingId, requestTrackingPermissionsAsync } from 'expo-tracking-transparency'
import { AppState, Platform } from 'react-native'

/** Whether the person allows tracking; null where the system does not ask. */
export async function askForTracking(): Promise<boolean | null> {
  if (Platform.OS !== 'ios') return null
  await untilActive()
  const answer = await requestTrackingPermissionsAsync().catch(() => null)
  return answer && answer.granted
}

/** Empty where the person does not allow it. */
export function getAdvertisingId(): string {
  try {
    const id = readAdvertisingId() ?? ''
    return /[1-9a-f]/i.test(id) ? id : '' // refused, the system gives an id of zeros
  } catch {
    return ''
  }
}

/** iOS refuses in the person's name when it is asked before the app is in front. */
function untilActive(): Promise<void> {
  if (AppState.currentState === 'active') return Promise.resolve()
  return new Promise(resolve => {
    const subscription = AppState.addEventListener('change', state => {
      if (state !== 'active') return
      subscription.remove()
      resolve()
    })
  })
}
