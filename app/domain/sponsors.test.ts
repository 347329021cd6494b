/*
 * Checks when an advertisement has seen enough wagers to be shown, and how its two addresses are
 * put together.
 */
import {SponsorUtil} from './sponsors'

/**
 * The sums behind the cases: 6 for royale, 3 for group, 9 together, of which 7 are props.
 */
const betCounts = {
  royale: {props: 5, winner: 1, matchups: 0},
  group: {props: 2, winner: 0, matchups: 1},
}

// A need of 0 counts as given, so the fallback of 99 is not used. Unknown names such as "group" or
// "eagles" fail even when nothing is needed.
test.each([
  ['groups', 'props', 2, undefined, true],
  ['groups', 'props', 3, undefined, false],
  ['royale', 'all', 6, undefined, true],
  ['all', 'props', 7, undefined, true],
  ['all', 'all', 10, undefined, false],
  ['all', 'all', undefined, 9, true],
  ['groups', 'matchups', 0, 99, true],
  ['group', 'all', 0, undefined, false],
  ['all', 'eagles', 0, undefined, false],
])(
  'an advertisement for %s and %s after %s wagers (else %s): %s',
  (wageringType, betType, countNeededToShowAd, otherwise, isShown) => {
    const ad = {
      data: {extendedFields: {wageringType, betType, countNeededToShowAd}},
    }
    expect(
      SponsorUtil.doBetCountsMeetAdCriteria(ad, betCounts, otherwise),
    ).toBe(isShown)
  },
)

test('its addresses', () => {
  const ad = {data: {assets: [{path: 'a.png'}], targetPath: '/go'}}
  const urls = {adAssets: 'https://ads.test', api: 'https://api.test'}
  expect(SponsorUtil.getImageUrlFromAd(ad, {defaults: {urls}})).toBe(
    'https://ads.test/a.png',
  )
  // Without a base address there is no picture address at all, rather than a bare path.
  expect(SponsorUtil.getImageUrlFromAd(ad, {})).toBe('')
  expect(SponsorUtil.getClickThroughUrlFromAd(ad, {defaults: {urls}})).toBe(
    'https://api.test/go',
  )
  expect(
    SponsorUtil.getClickThroughUrlFromAd(undefined, {defaults: {urls}}),
  ).toBe('')
})
