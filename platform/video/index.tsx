import {appState} from '@platform/appState'
import {mayOpen} from '@platform/links/address'
import {useVideoPlayer, VideoView} from 'expo-video'
import {useEffect} from 'react'
import type {LoopedVideoProps} from './types'

/** Plays again and again, without controls, and covers its place. */
export function LoopedVideo({uri, style}: LoopedVideoProps) {
  const player = useVideoPlayer(mayOpen(uri, 'inApp') ? uri : null, made => {
    made.loop = true
    made.play()
  })
  // Phones stop it while the player is elsewhere.
  useEffect(() => appState.onReturn(() => player.play()), [player])
  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="cover"
      style={style}
    />
  )
}
