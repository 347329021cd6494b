import {type ReactNode, useRef} from 'react'
import {type RefreshControlProps, StyleSheet, View} from 'react-native'
import {RefreshSign} from './RefreshSign'
import {usePullDown} from './usePullDown'

/** A scroll view in the browser draws itself into its control, which has to hear the pull. */
export function RefreshControl({
  refreshing,
  onRefresh,
  tintColor,
  style,
  children,
}: RefreshControlProps & {children?: ReactNode}) {
  const frame = useRef<View>(null)
  const isPulled = usePullDown(
    () =>
      (frame.current as unknown as HTMLElement).lastElementChild as HTMLElement,
    refreshing ? undefined : onRefresh,
  )
  return (
    <View ref={frame} style={[styles.frame, style]}>
      {(refreshing || isPulled) && (
        <RefreshSign color={tintColor as string | undefined} />
      )}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {flexGrow: 1, flexShrink: 1},
})
