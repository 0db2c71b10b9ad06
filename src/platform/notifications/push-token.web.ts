/** Browsers get no notifications from a server. */
export async function getPushToken(): Promise<string> {
  return ''
}

export function watchPushToken(_tell: (token: string) => void): () => void {
  return () => undefined
}
