/** The page only shows what it has planned itself. */
export async function getPushToken(): Promise<string> {
  return ''
}

export function watchPushToken(_tell: (token: string) => void): () => void {
  return () => undefined
}
