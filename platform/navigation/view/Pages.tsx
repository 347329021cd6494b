import {isIOS} from '@platform/device/os'
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'
import {
  SafeAreaInsetsContext,
  useSafeAreaInsets,
} from 'react-native-safe-area-context'
import {ScreenStack, ScreenStackItem} from 'react-native-screens'
import type {PagesProps} from './page'

/** The phone's own stack, with its transitions and its swipe back. */
export function Pages({pages}: PagesProps) {
  return (
    <ScreenStack style={styles.fill}>
      {pages.map(page => (
        <ScreenStackItem
          key={page.key}
          screenId={page.key}
          activityState={2}
          style={StyleSheet.absoluteFill}
          headerConfig={{hidden: true}}
          stackPresentation={page.presentation}
          stackAnimation={page.isStill ? 'none' : 'default'}
          // Android's back key and back gesture come through the app's own listener.
          gestureEnabled={isIOS && page.canSwipe}
          nativeBackButtonDismissalEnabled={false}
          preventNativeDismiss={!page.canSwipe}
          onAppear={page.onAppeared}
          onDismissed={page.onSwiped}
          onNativeDismissCancelled={page.onSwipeRefused}
        >
          {isIOS && page.presentation === 'modal' ? (
            <Sheet>{page.content}</Sheet>
          ) : (
            page.content
          )}
        </ScreenStackItem>
      ))}
    </ScreenStack>
  )
}

/** An iPhone shows such a modal as a card that ends below the status bar. */
function Sheet({children}: {children: ReactNode}) {
  const insets = useSafeAreaInsets()
  return (
    <SafeAreaInsetsContext value={{...insets, top: 0}}>
      {children}
    </SafeAreaInsetsContext>
  )
}

const styles = StyleSheet.create({fill: {flex: 1}})
