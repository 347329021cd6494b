/*
 * Checks how a store's web address becomes a link for the store's app, and which of the two is
 * opened. The links module is mocked, so no link leaves the test.
 */
import {links} from '@platform/links'
import {openStore, storeAppLink} from './openStore'

const android =
  'https://play.example/store/apps/details?id=com.vasksports.pelto'
const ios = 'https://apps.example/app/id1'

test.each([
  [android, true, 'market://details?id=com.vasksports.pelto'],
  ['https://play.example', true, 'market://https://play.example'],
  [ios, false, 'itms-apps://apps.example/app/id1'],
  ['itms-apps://apps.example', false, 'itms-apps://apps.example'],
])('%s in the store’s own app', (address, forAndroid, link) => {
  expect(storeAppLink(address, forAndroid)).toBe(link)
})

// The first case holds only if the test platform counts as neither Android nor a browser, since
// openStore reads both flags itself.
test.each([
  ['the store’s app', async () => true, 'itms-apps://apps.example/app/id1'],
  ['the web page without one', async () => false, ios],
  ['the web page when the phone won’t say', () => Promise.reject(), ios],
])('leads to %s', async (_, canOpen, opened) => {
  jest.spyOn(links, 'canOpenURL').mockImplementation(canOpen)
  const open = jest.spyOn(links, 'openURL').mockResolvedValue()
  await openStore(ios)
  expect(open).toHaveBeenLastCalledWith(opened)
})
