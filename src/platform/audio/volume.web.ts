/** Browsers do not give access to the device's volume. */
export function watchVolume(_tell: (level: number) => void): () => void {
  return () => undefined
}
