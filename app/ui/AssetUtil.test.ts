/*
 * Checks which base address each kind of picture gets, and that a hidden picture, a missing
 * content type, a golfer without an id or an empty configuration gives no address.
 */
import type {CurrentConfig} from '@services/shared/RemoteConfig'
import {AssetUtil} from './AssetUtil'

const config: CurrentConfig = {
  defaults: {
    urls: {
      userContent: 'https://user.test',
      media: 'https://media.test',
      playerImages: 'https://golfers.test',
      newAssets: 'https://new.test',
    },
  },
}
/**
 * The slash belongs to the path, as the bases end without one.
 */
const image = {path: '/a.png'}

// The addresses are built while the table is, before a test runs; each one also serves as its
// test's title.
test.each([
  [
    AssetUtil.constructImageAssetURL({config, image}),
    'https://user.test/a.png',
  ],
  [
    AssetUtil.constructImageAssetURL({
      config,
      image: {...image, status: 'hidden'},
    }),
    undefined,
  ],
  [
    AssetUtil.constructGeneralAssetURL({config, image, contentType: 'media'}),
    'https://media.test/a.png',
  ],
  [
    AssetUtil.constructGeneralAssetURL({config, image, contentType: undefined}),
    undefined,
  ],
  [
    AssetUtil.constructPlayerImageURL({config, player: {_id: 'ace'}}),
    'https://golfers.test/ace.png',
  ],
  [AssetUtil.constructPlayerImageURL({config, player: {}}), undefined],
  [
    AssetUtil.constructPlayerImageURLFromAdmin({config, image}),
    'https://new.test/a.png',
  ],
  [
    AssetUtil.constructPlayerImageURLFromAdmin({config: {defaults: {}}, image}),
    undefined,
  ],
])('%s', (address, expected) => {
  expect(address).toBe(expected)
})
