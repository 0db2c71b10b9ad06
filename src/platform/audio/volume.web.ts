/** A browser does not tell the volume of its device. */
export function watchVolume(_tell: (level: number) => void): () => void {
  return () => undefined
}
