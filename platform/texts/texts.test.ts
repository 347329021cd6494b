/*
 * Checks how keys become texts for two sides, fantasy and golf, that share one store. The trees
 * loaded before each test are the base: a table runs single keys through fantasy, and the later
 * tests load more on top to see which text wins. Since the store outlives a test, the loads in
 * beforeEach are what undoes the changes of the one before.
 */
import {type TextTree, texts} from './index'

const {fantasy, golf} = texts

// A load without a merge option replaces the side's whole tree, so what an earlier test merged in
// is gone here.
beforeEach(() => {
  texts.setFormatters('fantasy', {
    uppercase: value => String(value).toUpperCase(),
    sign: value => (Number(value) > 0 ? `+${value}` : value),
    orNone: value => value ?? 'none',
  })
  // The names ending in _one and _plural are there for counts. The table expects _plural to be
  // taken for 0 and not for 1, and _one to be ignored: days with a count of 1 gives "1 Days".
  texts.load('fantasy', {
    lobby: {deposit: 'DEPOSIT', empty: '', shared: 'fantasy'},
    errors: {contest: {108: 'Too low'}},
    days: '{{count}} Days',
    days_one: '{{count}} Day',
    swapped: 'A pick was swapped',
    swapped_plural: '{{count}} picks were swapped',
    points: 'Points',
    title: '{{line}} $t({{stat}})',
    loud: 'YOUR $t({{stat}}, uppercase) SQUAD',
    pair: '$t({{prefix}})$t({{stat}})$t({{period}})',
    search: 'Nothing for "{{term}}". $t(points)',
    adjusted: '{{value, sign}} pts',
    absent: '[{{value}}] {{value, orNone}}',
    unknown: '{{value, noSuchFormatter}}',
    link: '@@{{- url}};internal;Terms@@',
    spaced: '{{ which }} Failed',
    loop: 'x$t(loop)',
  })
  // Both sides have lobby.shared, with different texts, to show which is asked first; play and
  // slides are golf's alone.
  texts.load('golf', {
    lobby: {shared: 'golf', play: 'Play'},
    slides: {0: {title: ''}, 1: {title: 'Second'}},
  })
})

// Each row holds a title, a key or list of keys, the options and the text expected from fantasy.
// In the loop row the text is filled six times, one x each, and then the key stands in for it, so
// a text that names itself still ends.
test.each<[string, string | string[], object, string]>([
  ['a key', 'lobby.deposit', {}, 'DEPOSIT'],
  ['a number as a key', 'errors.contest.108', {}, 'Too low'],
  ['the first key found', ['no.key', 'points', 'days'], {}, 'Points'],
  ['an empty text counts as found', ['lobby.empty', 'points'], {}, ''],
  ['a missing key', 'lobby.missing', {}, 'lobby.missing'],
  ['the last of the missing keys', ['a.b', 'a.c'], {}, 'a.c'],
  ['a group is no text', 'lobby', {}, 'lobby'],
  ['a key below a text', 'points.more', {}, 'points.more'],
  ['what every object has', 'constructor.name', {}, 'constructor.name'],
  ['plain text', 'Over 1.5: yes, {{no}}', {no: 1}, 'Over 1.5: yes, {{no}}'],

  ['a count of 1', 'days', {count: 1}, '1 Days'],
  ['a count without a plural text', 'days', {count: 2}, '2 Days'],
  ['one of a plural pair', 'swapped', {count: 1}, 'A pick was swapped'],
  ['none of a plural pair', 'swapped', {count: 0}, '0 picks were swapped'],

  ['a nested text', 'title', {line: 2.5, stat: 'points'}, '2.5 Points'],
  ['a nested plain text', 'title', {line: 1, stat: 'Aces (OT)'}, '1 Aces (OT)'],
  ['a nested text, formatted', 'loud', {stat: 'points'}, 'YOUR POINTS SQUAD'],
  [
    'several nested texts',
    'pair',
    {prefix: 'More ', stat: 'points', period: 'lobby.empty'},
    'More Points',
  ],
  [
    'typed marks',
    'search',
    {term: '$t(search) {{term}}'},
    'Nothing for "$t(search) {{term}}". Points',
  ],
  ['a text that names itself', 'loop', {}, 'xxxxxxloop'],

  ['a formatted value', 'adjusted', {value: 3}, '+3 pts'],
  ['a zero', 'adjusted', {value: 0}, '0 pts'],
  ['an absent value', 'absent', {}, '[] none'],
  ['an unknown formatter', 'unknown', {value: 7}, '7'],
  ['an address', 'link', {url: 'a?b&c=/'}, '@@a?b&c=/;internal;Terms@@'],
  ['blanks in the braces', 'spaced', {which: 'Google'}, 'Google Failed'],
  [
    'options with names of the engine kind',
    'points',
    {context: 'x', defaultValue: 'y', ordinal: true, lng: 'de'},
    'Points',
  ],
])('%s', (_, key, options, text) => {
  expect(fantasy.t(key, {...options})).toBe(text)
})

test('each layer shows its own texts first and then the other side’s', () => {
  expect(fantasy.t('lobby.shared')).toBe('fantasy')
  expect(golf.t('lobby.shared')).toBe('golf')
  // Golf has no such key, so the text comes from fantasy, and with it the sign formatter, which
  // was set for fantasy alone: 3 becomes +3.
  expect(golf.t('adjusted', {value: 3})).toBe('+3 pts')
  // The second key of this side goes before the first one of the other.
  expect(fantasy.t(['lobby.play', 'lobby.deposit'])).toBe('DEPOSIT')

  // Unlike t, exists asks its own side only: an empty text counts, but golf's lobby.play and a
  // group don't.
  expect(fantasy.exists('lobby.empty')).toBe(true)
  expect(fantasy.exists('lobby.play')).toBe(false)
  expect(fantasy.exists('lobby')).toBe(false)
  expect(golf.group('slides')).toEqual({0: {title: ''}, 1: {title: 'Second'}})
})

test('things in a fetched tree that are no texts replace none', () => {
  const fetched = {lobby: null, days: 7, points: 'Pts'} as unknown as TextTree
  // This load drops the texts of beforeEach, so days is now the number 7 and reads as its own key.
  texts.load('fantasy', fetched)
  // The null in the place of lobby counts as a gap, which the group may fill.
  texts.load('fantasy', {lobby: {deposit: 'DEPOSIT'}}, {merge: 'over'})
  // Merged over, the null and the 7 are skipped, so lobby.deposit survives; a plain overwrite
  // would lose the group.
  texts.load('fantasy', fetched, {merge: 'over'})
  const keys = ['lobby', 'lobby.deposit', 'days', 'points']
  expect(keys.map(key => fantasy.t(key))).toEqual([
    'lobby',
    'DEPOSIT',
    'days',
    'Pts',
  ])
})

test('a group that is published as a text, or a text as a group, replaces nothing', () => {
  // Both kinds are swapped against the loaded tree: lobby is a group there and points a text.
  // mergeTrees passes over names whose kinds differ, so the old entries stay.
  const published: TextTree = {lobby: 'Lobby', points: {full: 'Points'}}
  texts.load('fantasy', published, {merge: 'over'})
  expect(fantasy.t('lobby.deposit')).toBe('DEPOSIT')
  expect(fantasy.t('points')).toBe('Points')
})

test('on golf’s screens a fantasy key reads as nothing until its text comes', () => {
  // The store imported above was already filled by beforeEach; an isolated copy has had no fantasy
  // texts loaded by it.
  jest.isolateModules(() => {
    const {texts: early} = require('./index') as typeof import('./index')
    early.load('golf', {lobby: {play: 'Play'}})
    // A function, so that the same keys are looked up again after the second load.
    const labels = () => [early.golf.t('tabs.entries'), early.golf.t('FAQ')]
    expect(labels()).toEqual(['', 'FAQ'])
    early.load('fantasy', {tabs: {entries: 'My entries'}})
    expect(labels()).toEqual(['My entries', 'FAQ'])
  })
})

test('merging over replaces texts, merging under only fills gaps', () => {
  // Go replaces Play, and a is added.
  texts.load('golf', {lobby: {play: 'Go', a: 'A'}}, {merge: 'over'})
  // Stop loses to the Go that is already there, so b is all that this adds; shared stays from
  // beforeEach.
  texts.load('golf', {lobby: {play: 'Stop', b: 'B'}}, {merge: 'under'})
  expect(golf.group('lobby')).toEqual({
    shared: 'golf',
    play: 'Go',
    a: 'A',
    b: 'B',
  })
})
