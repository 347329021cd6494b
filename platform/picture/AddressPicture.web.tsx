/*
 * Draws an address with React Native's own Image, passing the fit on unchanged as resizeMode. A
 * failed load is only reported through onFailure; choosing a fallback is left to the caller.
 */
import {Image, type ImageURISource} from 'react-native'
import type {AddressPictureProps} from './types'

/** Browsers cache pictures and draw SVG by themselves. */
export function AddressPicture({
  address,
  placeholder,
  fit,
  tint,
  style,
  accessibilityLabel,
  onFailure,
}: AddressPictureProps) {
  return (
    <Image
      source={{uri: address}}
      defaultSource={placeholder as ImageURISource}
      resizeMode={fit}
      tintColor={tint}
      style={style}
      accessibilityLabel={accessibilityLabel}
      onError={onFailure}
    />
  )
}
