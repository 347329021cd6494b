/*
 * Follows one address through a failed and a second try, with a made-up document whose scripts
 * arrive only when the test calls `onload`.
 */
import {lateCode} from './lateCode'

type Script = {src: string; onload: () => void}

test('late code opens what waits for it, whichever request brings it', async () => {
  jest.useFakeTimers()
  const scripts: Script[] = []
  Object.assign(globalThis, {
    __DEV__: false,
    document: {
      createElement: () => ({remove() {}}),
      head: {append: (script: Script) => scripts.push(script)},
    },
  })
  const {fetchBundlesAnew} =
    require('./bundles.web') as typeof import('./bundles.web')
  fetchBundlesAnew()
  const {__loadBundleAsync: load} = globalThis as unknown as {
    __loadBundleAsync: (address: string) => Promise<void>
  }
  const retry = jest.fn()
  lateCode.add(retry)

  const first = load('/screens.js').catch(() => 'failed')
  // The wait ends after 15 seconds, which notes the address as missed; the next load therefore
  // adds "?1".
  await jest.advanceTimersByTimeAsync(15_000)
  expect(await first).toBe('failed')
  const second = load('/screens.js').then(() => 'there')
  expect(scripts.map(({src}) => src)).toEqual(['/screens.js', '/screens.js?1'])
  expect(retry).not.toHaveBeenCalled()
  // Both requests wait under the plain address, so the late first script also resolves the second
  // and tells `lateCode`.
  scripts[0]!.onload()
  expect(await second).toBe('there')
  expect(retry).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})
