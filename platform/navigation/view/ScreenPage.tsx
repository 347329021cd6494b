import {start} from '@platform/async/start'
import {Boundary} from '@platform/boundary'
import {Choice} from '@platform/boundary/Choice'
import {ScreenFailure} from '@platform/boundary/ScreenFailure'
import {ActivityIndicator} from '@platform/primitives'
import {
  memo,
  type ReactNode,
  Suspense,
  useEffect,
  useMemo,
  useState,
} from 'react'
import {StyleSheet, View} from 'react-native'
import {
  SafeAreaInsetsContext,
  useSafeAreaInsets,
} from 'react-native-safe-area-context'
import {leave, optionsOf} from '../navigator'
import {colourOf} from '../options'
import {forgetFailure} from '../registry'
import type {ScreenNode, Trail, Tree} from '../tree'
import {stepsBack} from '../tree'
import {RegisteredScreen, useRegistered} from './Registered'
import {TopBar} from './TopBar'

type Props = {tree: Tree; trail: Trail; screen: ScreenNode}

/** A screen with its top bar; a failure in it stays in it. */
export function ScreenPage(props: Props) {
  const {screen, tree} = props
  const onLeave = stepsBack(tree) ? () => start(leave(screen.key)) : undefined
  const waiting = <Waiting onLeave={onLeave} />
  return (
    <Boundary
      fallback={retry => (
        <ScreenFailure
          onRetry={() => {
            forgetFailure(screen.name)
            retry()
          }}
          onLeave={onLeave}
        />
      )}
    >
      <Suspense fallback={waiting}>
        <LoadedPage {...props}>
          {/* Whatever the screen itself waits for, its top bar is there. */}
          <Suspense fallback={waiting}>
            <Content screen={screen} />
          </Suspense>
        </LoadedPage>
      </Suspense>
    </Boundary>
  )
}

function LoadedPage({
  tree,
  trail,
  screen,
  children,
}: Props & {children: ReactNode}) {
  // Before the options: the component brings its own.
  useRegistered(screen.name)
  const options = optionsOf(tree, trail)
  const stack = trail.findLast(node => node.kind === 'stack')
  const hasTopBar = options.topBar?.visible !== false
  const insets = useSafeAreaInsets()
  const ownInsets = useMemo(
    // The bar keeps clear of the status bar for all that lies below it.
    () => (hasTopBar ? {...insets, top: 0} : insets),
    [hasTopBar, insets],
  )
  return (
    <View
      style={[
        styles.page,
        {
          backgroundColor:
            colourOf(options.layout?.componentBackgroundColor) ?? 'white',
        },
      ]}
    >
      {hasTopBar && (
        <TopBar
          screen={screen}
          options={options}
          canLeave={
            stack !== undefined &&
            (stack.children[0] !== screen || stack.isImplied) &&
            stepsBack(tree) > 0
          }
        />
      )}
      <View style={styles.page}>
        <SafeAreaInsetsContext value={ownInsets}>
          {children}
        </SafeAreaInsetsContext>
      </View>
    </View>
  )
}

/** Drawn anew only by its own doing, not when something around it changes. */
const Content = memo(
  RegisteredScreen,
  (before, after) => before.screen.key === after.screen.key,
)

/** In milliseconds: whoever waits for less needs no way out. */
const SHORT_WAIT = 2000

function Waiting({onLeave}: {onLeave?: () => void}) {
  const [isLong, setIsLong] = useState(false)
  useEffect(() => {
    const timer = setTimeout(setIsLong, SHORT_WAIT, true)
    return () => clearTimeout(timer)
  }, [])
  return (
    <View style={[styles.page, styles.waiting]}>
      <ActivityIndicator size="large" color="#1B4966" />
      <View style={styles.wayOut}>
        {isLong && onLeave && <Choice label="Go back" onPress={onLeave} />}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  waiting: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
  // Below the middle, where the spinner stays.
  wayOut: {position: 'absolute', top: '50%', marginTop: 48},
})
