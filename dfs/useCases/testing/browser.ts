import '@platform/http/testing/realFetch'
import {inTime} from '@platform/async/inTime'
import type * as appWindow from './appWindow'

const forEver = new Promise<never>(() => {})

// What a window still waits for must not keep the tests from ending.
const {setTimeout} = globalThis
globalThis.setTimeout = Object.assign(
  (...given: Parameters<typeof setTimeout>) => {
    const timer = setTimeout(...given)
    ;(timer as {unref?: () => void}).unref?.()
    return timer
  },
  setTimeout,
)

/**
 * For tests: a browser. Each of its windows runs the app anew, with a memory of its own; all
 * share what the browser keeps, and one at a time changes it. A closed one does nothing more.
 */
export function openBrowser<Code>(
  /** Of the back-end. */
  url: string,
  /** Requires what the test calls, for each window anew. */
  load: () => Code,
) {
  const kept = new Map<string, string>()
  const lines = new Map<string, Promise<unknown>>()

  /** Takes about half a second. */
  async function open(shown: appWindow.Shown) {
    let isOpen = true
    let end = () => {}
    const closed = new Promise<void>(resolve => {
      end = resolve
    })
    /** As by a reload: what it was just doing never comes to its end. */
    const close = () => {
      isOpen = false
      end()
    }
    const whileOpen = async <Result>(work: () => Result) =>
      isOpen ? work() : forEver

    const place = (name: string) => ({
      getItem: (key: string) => whileOpen(() => kept.get(name + key) ?? null),
      setItem: (key: string, text: string) =>
        whileOpen(() => void kept.set(name + key, text)),
      removeItem: (key: string) =>
        whileOpen(() => void kept.delete(name + key)),
      getAllKeys: async () => [],
    })
    const windows = {
      alone<Result>(name: string, work: () => Promise<Result>) {
        const before = lines.get(name) ?? Promise.resolve()
        const turn = before.then(() => whileOpen(work))
        const end = Promise.race([turn.catch(() => {}), closed])
        // One that is closed while it waits ends no other window's turn.
        lines.set(
          name,
          before.then(() => end),
        )
        return turn
      },
      startAnew() {
        close()
        return forEver
      },
      update: async () => {},
    }

    const {fetch} = globalThis
    const loaded: {code?: Code; app?: typeof appWindow} = {}
    jest.isolateModules(() => {
      require('../../../scripts/jest/setup')
      jest.doMock('@react-native-async-storage/async-storage', () =>
        place('storage '),
      )
      jest.doMock('@platform/secureStore', () => ({
        secureStore: place('secret '),
      }))
      jest.doMock('@platform/windows', () => ({windows}))
      // Its players never look at anything else.
      jest.doMock('@platform/appState', () => ({
        appState: {
          current: () => 'active',
          onChange: () => () => {},
          onReturn: () => () => {},
        },
      }))
      // Or a closed one would go on where a device that hangs holds nobody up.
      jest.doMock('@platform/async/inTime', () => ({
        inTime: async (...given: Parameters<typeof inTime>) => {
          const answer = await inTime(...given)
          return whileOpen(() => answer)
        },
      }))
      jest.doMock('@testing-library/react-native', () =>
        jest.requireActual('@testing-library/react-native/pure'),
      )
      loaded.app = require('./appWindow')
      loaded.code = load()
    })
    // Expo puts its own there with each start.
    globalThis.fetch = fetch
    const app = await loaded.app!.startWindow(url, {
      alert: (...told) => isOpen && shown.alert(...told),
      popup: popup => isOpen && shown.popup(popup),
    })
    return {
      ...app,
      code: loaded.code as Code,
      isOpen: () => isOpen,
      close,
      /** Resolves when the work is over, or the window. */
      during: (work: Promise<unknown>) => Promise.race([work, closed]),
    }
  }
  return {open}
}
