/** The phone's secure store, as far as `platform/secureStore` uses it. */
const kept = new Map<string, string>()

export const AFTER_FIRST_UNLOCK = 0

export const getItemAsync = async (key: string) => kept.get(key) ?? null

export async function setItemAsync(key: string, text: string): Promise<void> {
  kept.set(key, text)
}

export async function deleteItemAsync(key: string): Promise<void> {
  kept.delete(key)
}
