import {useRef} from 'react'
import {Text} from 'react-native'
import {useAnimatedReaction} from 'react-native-reanimated'
import type {LiveTextProps} from './types'

/** A text that follows an animation's value without being drawn anew. */
export function LiveText({text, style}: LiveTextProps) {
  const element = useRef<Text>(null)
  useAnimatedReaction(
    () => text.get(),
    value => {
      const node = element.current as unknown as HTMLElement | null
      if (node) node.textContent = value
    },
  )
  return <Text ref={element} style={style} />
}
