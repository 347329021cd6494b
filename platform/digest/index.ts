import {CryptoDigestAlgorithm, digestStringAsync} from 'expo-crypto'

/** Tells texts apart that may not be readable where they are kept (SHA-256, in hex digits). */
export const digest = (text: string): Promise<string> =>
  digestStringAsync(CryptoDigestAlgorithm.SHA256, text)
