/*
 * Checks that families with the same file number are handed to `loadAsync` as one shared asset.
 */
import {loadAsync} from 'expo-font'
import {loadFonts} from '.'

jest.mock('expo-font')
jest.mock('expo-asset', () => ({
  Asset: {fromModule: (file: number) => ({file})},
}))
jest.mock('./families', () => ({
  families: {Mono: {file: 1}, 'Mono-Bold': {file: 2}, Code: {file: 1}},
}))

test('two families that share a file load it together', async () => {
  await loadFonts()
  const [sources] = jest.mocked(loadAsync).mock.lastCall ?? []
  const {Mono, Code} = sources as Record<string, unknown>
  expect(Mono).toEqual({file: 1})
  // `toBe` compares identity: the mocked `fromModule` builds a new object per call, so only a
  // remembered asset passes.
  expect(Code).toBe(Mono)
})
