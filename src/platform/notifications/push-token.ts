import { addPushTokenListener, getDevicePushTokenAsync } from 'expo-notifications'

/** The token with which a server can send notifications to this device. Empty if the build has no push service. */
export async function getPushToken(): Promise<string> {
  try {
    return String((await getDevicePushTokenAsync()).data)
  } catch {
    return ''
  }
}

/** The system may replace the token at any time. */
export function watchPushToken(tell: (token: string) => void): () => void {
  const subscription = addPushTokenListener(({ data }) => tell(String(data)))
  return () => subscription.remove()
}
