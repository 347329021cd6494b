import {useHasSettled} from '@platform/async/useHasSettled'
import {ScrollView} from '@platform/primitives'
import type {ComponentProps} from 'react'

/** A list of picks. When one goes, the next one moves under the finger, which didn't mean it. */
export function PickScroll({
  shown,
  contentContainerStyle,
  ...props
}: ComponentProps<typeof ScrollView> & {
  /** Changes with the picks. */
  shown: unknown
}) {
  const hasSettled = useHasSettled(shown)
  return (
    <ScrollView
      {...props}
      contentContainerStyle={[
        contentContainerStyle,
        !hasSettled && {pointerEvents: 'none'},
      ]}
    />
  )
}
