import {sharedReads} from '@platform/async/sharedReads'
import {storage, type TextStore} from '@platform/storage'
import {browserKey} from './browserKey'

const NONCE_LENGTH = 12

function openKeys(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const opening = indexedDB.open('secure-store', 1)
    opening.onupgradeneeded = () => opening.result.createObjectStore('keys')
    opening.onsuccess = () => resolve(opening.result)
    opening.onerror = () => reject(opening.error)
  })
}

function finished<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
}

const keys = (database: IDBDatabase, mode: IDBTransactionMode) =>
  database.transaction('keys', mode).objectStore('keys')

// The key can't be exported: a copy of the page's storage is worth nothing
// without this very browser profile.
async function loadKey(): Promise<CryptoKey> {
  const database = await openKeys()
  const known = await finished(keys(database, 'readonly').get('main'))
  if (known) return known as CryptoKey
  const made = await crypto.subtle.generateKey(
    {name: 'AES-GCM', length: 256},
    false,
    ['encrypt', 'decrypt'],
  )
  // Two tabs may get here at once; `add` lets only the first one win.
  await finished(keys(database, 'readwrite').add(made, 'main')).catch(() => {})
  return (await finished(keys(database, 'readonly').get('main'))) as CryptoKey
}

const reads = sharedReads<CryptoKey>()
let key: CryptoKey | undefined
// A browser's database may hang once, and answer the next one that asks.
const theKey = async () => {
  key ??= await reads('key', loadKey)
  return key
}

const toText = (bytes: Uint8Array) =>
  btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''))
const toBytes = (text: string) =>
  Uint8Array.from(atob(text), character => character.charCodeAt(0))

/** Texts kept encrypted in the browser. Each call may fail. */
export const secureStore: TextStore = {
  async getItem(name) {
    const kept = await storage.getItem(browserKey(name))
    if (!kept) return null
    const bytes = toBytes(kept)
    const plain = await crypto.subtle.decrypt(
      {name: 'AES-GCM', iv: bytes.slice(0, NONCE_LENGTH)},
      await theKey(),
      bytes.slice(NONCE_LENGTH),
    )
    return new TextDecoder().decode(plain)
  },

  async setItem(name, text) {
    const nonce = crypto.getRandomValues(new Uint8Array(NONCE_LENGTH))
    const secret = await crypto.subtle.encrypt(
      {name: 'AES-GCM', iv: nonce},
      await theKey(),
      new TextEncoder().encode(text),
    )
    const bytes = new Uint8Array([...nonce, ...new Uint8Array(secret)])
    await storage.setItem(browserKey(name), toText(bytes))
  },

  removeItem: name => storage.removeItem(browserKey(name)),
}
