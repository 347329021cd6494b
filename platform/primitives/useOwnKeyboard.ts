import {isBrowser} from '@platform/device/os'
import {type Ref, useImperativeHandle, useLayoutEffect, useRef} from 'react'
import type {TextInput} from 'react-native'

/**
 * A field that goes takes its keyboard along. React Native forgets the field before it would do
 * so, and Android's keyboard would stay over whatever comes next.
 */
export function useOwnKeyboard(ref: Ref<TextInput> | undefined) {
  const field = useRef<TextInput>(null)
  useImperativeHandle(ref, () => field.current as TextInput, [])
  useLayoutEffect(() => {
    const input = field.current
    return () => {
      if (!isBrowser && input?.isFocused()) input.blur()
    }
  }, [])
  return field
}
