/*
 * Shows a looped video that fills its box and lets presses through to what lies behind; an address
 * that mayOpen refuses leaves the box empty but in place.
 */
import {mayOpen} from '@platform/links/address'
import {View} from 'react-native'
import type {LoopedVideoProps} from './types'

/** Without sound: browsers play no other video by itself. */
export function LoopedVideo({uri, style}: LoopedVideoProps) {
  return (
    <View pointerEvents="none" style={style}>
      {mayOpen(uri, 'inApp') && (
        <video
          src={uri}
          autoPlay
          loop
          muted
          playsInline
          style={{width: '100%', height: '100%', objectFit: 'cover'}}
        />
      )}
    </View>
  )
}
