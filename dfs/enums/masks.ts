/*
 * Builds the phone and dollar masks when the module loads.
 */
import {type Mask, numberMask} from '@platform/masks'

/**
 * Without a g flag, the shared pattern keeps no position between tests.
 */
const D = /\d/
/**
 * Fourteen slots, ten of them digits, as in '(555) 123-4567'.
 */
const PHONE: Mask = ['(', D, D, D, ')', ' ', D, D, D, '-', D, D, D, D]

const dollars = {prefix: '$ ', delimiter: ',', separator: '.'}

/** For masked text inputs. */
export const Masks = {
  PHONE,
  CURRENCY_DOLLARS: numberMask({...dollars, decimals: 0}),
  CURRENCY_CENTS: numberMask({...dollars, decimals: 2}),
}
