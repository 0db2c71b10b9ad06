import { getAdvertisingId as readAdvertisingId, requestTrackingPermissionsAsync } from 'expo-tracking-transparency'
import { AppState, Platform } from 'react-native'

/** Resolves to whether the person allows tracking, or to null where the system does not ask. */
export async function askForTracking(): Promise<boolean | null> {
  if (Platform.OS !== 'ios') return null
  await untilActive()
  const answer = await requestTrackingPermissionsAsync().catch(() => null)
  return answer && answer.granted
}

/** Empty if the person does not allow tracking. */
export function getAdvertisingId(): string {
  try {
    const id = readAdvertisingId() ?? ''
    return /[1-9a-f]/i.test(id) ? id : '' // without permission the id is all zeros
  } catch {
    return ''
  }
}

/** Before the app is active, iOS shows no dialog and counts the request as refused. */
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
