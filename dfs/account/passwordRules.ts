/*
 * Pairs each rule of the current product with the result of `validatePassword`. Acceptance is
 * decided from the same list, so what is shown and what is demanded agree.
 */
import {Products} from '@dfs/enums/products'
import {Product} from '@dfs/setup/Product'
import {validatePassword} from './validators'

const RULES = [
  ['passwordLength', 'onboarding.validation.passwords.length'],
  ['passwordLetter', 'onboarding.validation.passwords.letter'],
  ['passwordNumber', 'onboarding.validation.passwords.number'],
] as const

/**
 * On `ostrel` only the length counts: 'abcdef' is enough there, but lacks a number elsewhere.
 */
const rules = () =>
  Product.select({[Products.ostrel]: RULES.slice(0, 1), default: RULES})

/** What a password must have, and whether this one has it. */
export function passwordRules(password: string) {
  const check = validatePassword(password)
  return rules().map(([rule, i18nKey]) => ({i18nKey, satisfied: check[rule]}))
}

/**
 * Doesn't read `valid`, which demands all three rules on every product.
 */
export const isPasswordAcceptable = (password: string) =>
  passwordRules(password).every(({satisfied}) => satisfied)
