import {checkAndOpenURL} from '@app/links/checkAndOpenURL'
import {start} from '@platform/async/start'
import type {ReactNode} from 'react'
import {Pressable} from 'react-native'

type DeepLinkImageProps = {url: string; image: ReactNode}

/** A picture that leads to an address, if anything on the device opens it. */
export function DeepLinkImage({url, image}: DeepLinkImageProps) {
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => start(checkAndOpenURL({url}))}
    >
      {image}
    </Pressable>
  )
}
