import {res} from '@app/constants/res'

const {Min, Max} = res.Validation.LeagueName

/** Blanks alone would leave a league or team without a name. */
export const isValidLeagueName = (name: unknown): name is string =>
  typeof name === 'string' &&
  name.length >= Min &&
  name.length <= Max &&
  name.trim() !== ''

/** The server takes no others for a league or team. */
export const hasNameSignsOnly = (name: string): boolean => /^[\w ]*$/.test(name)

export const isValidUSZip = (text: string): boolean =>
  /^\d{5}(-\d{4})?$/.test(text)
