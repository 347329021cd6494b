import {scaledWidth} from '@dfs/styles/size'
import {isBrowser} from '@platform/device/os'
import {type ReactElement, useDeferredValue, useState} from 'react'
import {StyleSheet, View} from 'react-native'

const HIDDEN = {
  'aria-hidden': true,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as const

/**
 * Shows one of its pages, as it is told. A page is built when it is first shown; from
 * then on it keeps its size and place, or its list would forget how far it was scrolled.
 */
export function Pager({
  page: wanted,
  buildsAll = false,
  children,
}: {
  /** An index. */
  page: number
  /** At once, for pages that should be ready before they are shown. */
  buildsAll?: boolean
  children: readonly ReactElement[]
}) {
  // The tab above it changes at once, however long the page takes.
  const page = useDeferredValue(wanted)
  const [built, setBuilt] = useState<ReadonlySet<number>>(new Set())
  if (!built.has(page)) setBuilt(new Set(built).add(page))
  return (
    <View style={styles.pager}>
      {children.map((child, index) => {
        const isShown = index === page
        if (!isShown && !buildsAll && !built.has(index)) return null
        return (
          <View
            key={child.key}
            {...(!isShown && HIDDEN)}
            style={[styles.page, !isShown && styles.hidden]}
          >
            {child}
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  pager: {
    flex: 1,
    // In a browser on a phone turned sideways, a bar below it would take all the room.
    minHeight: isBrowser ? scaledWidth(120) : 0,
    overflow: 'hidden',
  },
  page: {...StyleSheet.absoluteFill},
  // Browsers know visibility, which also keeps the keyboard out; phones the rest.
  hidden: {
    opacity: 0,
    pointerEvents: 'none',
    zIndex: -1,
    ...(isBrowser && ({visibility: 'hidden'} as object)),
  },
})
