/*
 * Passes its props on to `TextWrapper` with a default bold style, which a caller's own replaces.
 */
import {res} from '@app/constants/res'
import {TextWrapper, type TextWrapperProps} from './TextWrapper'

const boldStyle = {fontFamily: res.Fonts.FoundersGroteskMedium}

/** The golf app's text element. */
export function PeltoText(props: TextWrapperProps) {
  return <TextWrapper boldStyle={boldStyle} {...props} />
}
