import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto'

/** The digest of the UTF-8 text as 64 lower-case hexadecimal digits. */
export const sha256 = (text: string): Promise<string> => digestStringAsync(CryptoDigestAlgorithm.SHA256, text)
