import {isIOS} from '@platform/device/os'
import {StyleSheet} from 'react-native'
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
          stackAnimation={page.isAnimated ? 'default' : 'none'}
          // Android's back key and back gesture come through the app's own listener.
          gestureEnabled={isIOS && page.canSwipe}
          nativeBackButtonDismissalEnabled={false}
          preventNativeDismiss={!page.canSwipe}
          onDismissed={page.onSwiped}
          onNativeDismissCancelled={page.onSwipeRefused}
        >
          {page.content}
        </ScreenStackItem>
      ))}
    </ScreenStack>
  )
}

const styles = StyleSheet.create({fill: {flex: 1}})
