/*
 * Pins down how promotion codes and campaigns are matched, above all which side may differ in
 * case.
 */
import {channelOf, codeOfCampaign, isCampaignHidden} from './promoCodes'

/**
 * Each entry has a purpose: note is a plain string and must not count as a list, birdie stands in
 * two lists so that the first one wins, and EAGLE breaks the lower-case rule.
 */
const channels = {
  note: 'birdie',
  radio: ['birdie', 'EAGLE'],
  podcast: ['birdie', 'caddie'],
}

// Only the typed code is lower-cased, so "Caddie" finds "caddie", but "eagle" does not find the
// listed "EAGLE".
test.each([
  ['birdie', 'radio'],
  ['Caddie', 'podcast'],
  ['eagle', undefined],
  ['', undefined],
])('the code "%s" comes from %s', (code, channel) => {
  expect(channelOf(code, channels)).toBe(channel)
})

test('a known campaign fills the field as its link spelled it', () => {
  expect(codeOfCampaign('CADDIE', channels)).toBe('CADDIE')
  expect(codeOfCampaign('stranger', channels)).toBe('')
  expect(codeOfCampaign(null, channels)).toBe('')
})

test('a campaign is hidden only as the list spells it', () => {
  expect(isCampaignHidden('partner', ['partner'])).toBe(true)
  expect(isCampaignHidden('Partner', ['partner'])).toBe(false)
  expect(isCampaignHidden('partner', undefined)).toBe(false)
})
