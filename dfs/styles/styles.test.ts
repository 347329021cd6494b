/*
 * Checks the style helpers with small inputs: merging of sheets and lists, conversion of colours,
 * and the colours of results. Where records are shared or copied, identity is checked as well as
 * content.
 */
import {combineStyles, mergeStyleProps} from './combineStyles'
import {convertHexToRGBA} from './convertHexToRGBA'
import {mergeDeep} from './mergeDeep'
import {ENTRIES} from './presets'
import {getColorForScoringResult, getColorsForIndicator} from './resultColors'

const defaults = {a: {x: 1, y: 2}, b: 3, c: [{d: 1}, {d: 2}]}

// The last column holds the top-level fields that differ from the defaults, each with its full
// value after merging.
test.each([
  ['inner values', {a: {y: 5}, e: {z: 1}}, {a: {x: 1, y: 5}, e: {z: 1}}],
  ['a record over a plain value', {b: {z: 1}}, {}],
  ['nothing over a value', {b: null, a: undefined}, {b: null, a: undefined}],
  ['lists by position', {c: [{d: 7}]}, {c: [{d: 7}, {d: 2}]}],
  ['no override', undefined, {}],
])('merges %s', (_, overrides, changes) => {
  // Copied beforehand, so that a merge which wrote into its defaults would be noticed.
  const before = structuredClone(defaults)
  // The strict form tells a key that is undefined from one that is absent, which the third row
  // depends on.
  expect(mergeDeep(defaults, overrides)).toStrictEqual({...before, ...changes})
  expect(defaults).toEqual(before)
})

test('a sheet takes the overrides of the running edition only', () => {
  const {styles} = combineStyles({
    defaultStyles: {title: {fontSize: 10, color: 'red'}},
    appStyles: {
      pelto: {title: {fontSize: 12}},
      global: {title: {color: 'blue'}},
    },
  })
  expect(styles.title).toEqual({fontSize: 12, color: 'red'})
})

test('style lists join in order', () => {
  const [a, b, c] = [{top: 1}, {top: 2}, {top: 3}]
  expect(mergeStyleProps(a, [b, c])).toEqual([a, b, c])
  expect(mergeStyleProps(a)).toEqual([a])
})

// #abc doubles to aabbcc, so aa gives 170. An opacity of 30 is read as a percentage; 150 is above
// 100 and passes unchanged.
test.each([
  ['#FF5BED', 0.5, 'rgba(255,91,237,0.5)'],
  ['#abc', undefined, 'rgba(170,187,204,1)'],
  ['#000', 30, 'rgba(0,0,0,0.3)'],
  ['#000000', 150, 'rgba(0,0,0,150)'],
])('%s at %s', (hex, opacity, color) => {
  expect(convertHexToRGBA(hex, opacity)).toBe(color)
})

test('results have their colours', () => {
  expect(getColorsForIndicator('none')).toEqual({})
  const win = getColorsForIndicator('win')
  // The record is new for each call, but the shadow inside it is the preset itself.
  expect(win).not.toBe(getColorsForIndicator('win'))
  expect(win.shadowStyle).toBe(ENTRIES.DROP_SHADOW.WIN)
  expect(ENTRIES.DROP_SHADOW.LOSS).toMatchObject({
    shadowOpacity: 1,
    shadowColor: '#FF003C',
  })
  expect(getColorForScoringResult('incorrect', 'live')).toBe('#FFBA40')
  expect(getColorForScoringResult('incorrect', 'lose')).toBe('#018396')
  expect(getColorForScoringResult('correct', 'lose')).toBe('#00C11D')
  expect(getColorForScoringResult('rescued', 'live')).toBe('#018396')
})
