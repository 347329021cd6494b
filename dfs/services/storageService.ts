import {storage} from '@platform/storage'

/** Texts kept on the device. It never fails: it says whether it did what was asked. */
export class StorageService {
  async setItem({key, value}: {key: string; value: string}): Promise<boolean> {
    return storage.setItem(key, value).then(
      () => true,
      () => false,
    )
  }

  /** Null also for an empty text. */
  async getItem({key}: {key: string}): Promise<string | null> {
    return storage.getItem(key).then(
      text => text || null,
      () => null,
    )
  }

  async removeItem({key}: {key: string}): Promise<boolean> {
    return storage.removeItem(key).then(
      () => true,
      () => false,
    )
  }
}

export const storageService = new StorageService()
