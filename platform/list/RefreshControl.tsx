import {isAndroid} from '@platform/device/os'
import {type ReactNode, useEffect, useState} from 'react'
import {RefreshControl as Control, type RefreshControlProps} from 'react-native'

/** In milliseconds. So soon after a pull its read begins. */
const BEGINS_WITHIN = 500

/**
 * While an iPhone's control turns, it holds the rows down. So it does only after the player's own
 * pull; what else is read must not move them under the finger.
 */
export function RefreshControl({
  refreshing,
  onRefresh,
  ...control
}: RefreshControlProps & {children?: ReactNode}) {
  const [isPulled, setIsPulled] = useState(false)
  useEffect(() => {
    if (!isPulled || refreshing) return
    const timer = setTimeout(setIsPulled, BEGINS_WITHIN, false)
    return () => clearTimeout(timer)
  }, [isPulled, refreshing])
  return (
    <Control
      {...control}
      refreshing={refreshing && (isAndroid || isPulled)}
      onRefresh={() => {
        setIsPulled(true)
        onRefresh?.()
      }}
    />
  )
}
