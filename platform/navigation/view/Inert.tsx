import {isBrowser} from '@platform/device/os'
import {type ReactNode, useEffect, useRef} from 'react'
import {StyleSheet, View} from 'react-native'

/** For a page beside the one on show: a swipe may bring it in, but no key leads there. */
export function Inert({
  isInert,
  children,
}: {
  isInert: boolean
  children: ReactNode
}) {
  const page = useRef<View>(null)
  useEffect(() => {
    const element = page.current as unknown as HTMLElement | null
    if (isBrowser && element) element.inert = isInert
  }, [isInert])
  return (
    <View ref={page} style={styles.fill}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({fill: {flex: 1}})
