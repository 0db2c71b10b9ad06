export const getRandomValues = (into: Uint8Array<ArrayBuffer>) => crypto.getRandomValues(into)
