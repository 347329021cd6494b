import {res} from '@app/constants/res'

const {Min, Max} = res.Validation.LeagueName

export const isValidLeagueName = (name: unknown): name is string =>
  typeof name === 'string' && name.length >= Min && name.length <= Max

export const isValidUSZip = (text: string): boolean =>
  /^\d{5}(-\d{4})?$/.test(text)
