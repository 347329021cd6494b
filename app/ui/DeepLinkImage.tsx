import {checkAndOpenURL} from '@app/links/checkAndOpenURL'
import {start} from '@platform/async/start'
import type {ReactNode} from 'react'
import {Pressable, type StyleProp, type ViewStyle} from 'react-native'

type DeepLinkImageProps = {
  url: string
  image: ReactNode
  /** What a screen reader says. */
  label: string
  style?: StyleProp<ViewStyle>
}

/** A picture that leads to an address, if anything on the device opens it. */
export function DeepLinkImage({url, image, label, style}: DeepLinkImageProps) {
  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={label}
      style={style}
      onPress={() => start(checkAndOpenURL({url}))}
    >
      {image}
    </Pressable>
  )
}
