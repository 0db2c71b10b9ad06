import { addPushTokenListener, getDevicePushTokenAsync } from 'expo-notifications'

/** The address under which a server reaches this app. Empty when the build has no push service. */
export async function getPushToken(): Promise<string> {
  try {
    return String((await getDevicePushTokenAsync()).data)
  } catch {
    return ''
  }
}

/** The system changes the token now and then. */
export function watchPushToken(tell: (token: string) => void): () => void {
  const subscription = addPushTokenListener(({ data }) => tell(String(data)))
  return () => subscription.remove()
}
