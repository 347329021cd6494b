import {network} from '@platform/network'
import {isValidElement, useEffect, useState} from 'react'
import {
  Image,
  type ImageProps,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import {AddressPicture} from './AddressPicture'
import type {PictureProps} from './types'

/** A picture from an address or of the app's own, alone or behind `children`. */
export function Picture({children, style, ...picture}: PictureProps) {
  if (!children) return <Drawn {...picture} style={style} />
  return (
    <View style={[styles.frame, style as StyleProp<ViewStyle>]}>
      <View style={StyleSheet.absoluteFill}>
        <Drawn {...picture} style={styles.picture} />
      </View>
      {children}
    </View>
  )
}

function Drawn({
  source,
  placeholder,
  fallback = placeholder,
  fit = 'cover',
  tint,
  style,
  accessibilityLabel,
  onFailure,
}: Omit<PictureProps, 'children'>) {
  const [failed, setFailed] = useFailed<string>()
  const look = {
    fit,
    tint,
    style: style as StyleProp<ImageStyle>,
    accessibilityLabel,
  }

  if (source && typeof source === 'string' && source !== failed) {
    return (
      <AddressPicture
        {...look}
        address={source}
        placeholder={placeholder}
        onFailure={() => {
          setFailed(source)
          onFailure?.()
        }}
      />
    )
  }
  const own = source && typeof source !== 'string' ? source : fallback
  if (isValidElement(own)) return own
  if (!own) return <View style={style as StyleProp<ViewStyle>} />
  return (
    <OwnPicture
      source={own}
      resizeMode={fit}
      tintColor={tint}
      style={look.style}
      accessibilityLabel={accessibilityLabel}
    />
  )
}

/** In a browser the app's own pictures come by the network too. */
function OwnPicture(picture: ImageProps) {
  const [failed, setFailed] = useFailed<ImageProps['source']>()
  return (
    <Image
      key={String(picture.source === failed)}
      {...picture}
      onError={() => setFailed(picture.source)}
    />
  )
}

/** What couldn't be fetched, until the device is online again. */
function useFailed<Source>() {
  const [failed, setFailed] = useState<Source>()
  useEffect(() => {
    if (failed) return network.onReturn(() => setFailed(undefined))
  }, [failed])
  return [failed, setFailed] as const
}

const styles = StyleSheet.create({
  // Round corners are the frame's; the picture fills it.
  frame: {overflow: 'hidden'},
  // In a layer of its own: on phones, a share of the frame is less its padding.
  picture: {width: '100%', height: '100%'},
})

export type {BundledPicture, PictureFit, PictureProps} from './types'
