import type {TextInputProps} from 'react-native'

/** Phones select a text on entering its field by themselves. */
export const selecting = (
  _: Pick<TextInputProps, 'selectTextOnFocus' | 'onFocus'>,
): TextInputProps => ({})
