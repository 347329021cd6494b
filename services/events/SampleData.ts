/*
 * Makes up values for sample events. The numbers, words and bytes come from `Math.random`, so two
 * runs differ, while ids and times are taken from `SchemaUtils` and are made the same way as for
 * real use. `EventBundle` picks one of these functions by a field's type when the field has no
 * sample of its own.
 */
import {SchemaUtils} from './SchemaUtils'

const PANGRAMS = [
  'The quick brown fox jumps over the lazy dog',
  'Pack my box with five dozen liquor jugs',
  'How vexingly quick daft zebras jump',
  'Sphinx of black quartz judge my vow',
  'The five boxing wizards jump quickly',
] as const

/**
 * `max` itself is never reached: 100 gives 0 to 99.
 */
const getRandomInt = (max = 100): number => Math.floor(Math.random() * max)

/**
 * An empty list gives undefined in spite of the cast.
 */
const getRandomOption = <Option>(options: readonly Option[]): Option =>
  options[getRandomInt(options.length)] as Option

/** Below zero as often as above, unless only positive numbers are wanted. */
const shift = (max: number, positive: boolean): number =>
  positive ? 0 : Math.floor(max / 2)

const getBytes = (count = 4): number[] =>
  Array.from({length: count}, () => getRandomInt(256))

const getPangram = (): string => getRandomOption(PANGRAMS)

/** Values for sample events. */
export const SampleData = {
  getRandomInt,
  getRandomOption,
  /** The chance is in percent. */
  getBoolean: (chance = 50): boolean => getRandomInt(100) < chance,
  // With 1000 and `positive` false, 0 to 999 is moved down by 500, to -500 to 499.
  getLong: (max = 1000, positive = true): number =>
    getRandomInt(max) - shift(max, positive),
  getDouble: (max = 100, positive = true): number =>
    Math.random() * max - shift(max, positive),
  getBytes,
  getString: (): string => getRandomOption(getPangram().split(' ')),
  getPangram,
  getId: SchemaUtils.getId,
  getTimestamp: SchemaUtils.getTimestamp,
  getIp: (): string => getBytes().join('.'),
  getDate: SchemaUtils.getDate,
  getRandomDate: SchemaUtils.getDate,
}
