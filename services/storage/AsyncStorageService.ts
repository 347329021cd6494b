/*
 * Wraps the text store it is given in methods with named arguments.
 */
import type {TextStore} from '@platform/storage'

/** Texts kept on the device between runs. */
export class AsyncStorageService {
  private readonly engine: TextStore

  constructor({storageEngine}: {storageEngine: TextStore}) {
    this.engine = storageEngine
  }

  setItem({key, value}: {key: string; value: string}): Promise<void> {
    return this.engine.setItem(key, value)
  }

  async getItem({
    key,
    defaultValue = null,
  }: {
    key: string
    defaultValue?: string | null
  }): Promise<string | null> {
    // Only null or undefined gives way to the default; an empty text that was stored is returned
    // as it is.
    return (await this.engine.getItem(key)) ?? defaultValue
  }

  removeItem({key}: {key: string}): Promise<void> {
    return this.engine.removeItem(key)
  }
}
