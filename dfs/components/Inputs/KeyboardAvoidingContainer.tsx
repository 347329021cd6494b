// No screen uses it.

import {COLORS} from '@dfs/styles/colors'
import {isIOS} from '@platform/device/os'
import {Navigation} from '@platform/navigation'
import {ScrollView} from '@platform/primitives'
import type {ReactNode} from 'react'
import {KeyboardAvoidingView, StyleSheet} from 'react-native'

/** The body of a screen with fields, which the keyboard doesn't cover. */
export function KeyboardAvoidingContainer({
  children,
  backgroundColor = COLORS.WHITE,
}: {
  children?: ReactNode
  /**
   * Painted on the scroll view, so it also shows where the children don't reach.
   */
  backgroundColor?: string
}) {
  // With "handled", a button inside reacts to the first tap while the keyboard is open, and a tap
  // that no child takes closes the keyboard.
  return (
    <ScrollView
      style={[styles.fill, {backgroundColor}]}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      // It makes room itself.
      automaticallyAdjustKeyboardInsets={false}
    >
      <KeyboardAvoidingView
        style={styles.fill}
        behavior={isIOS ? 'padding' : 'height'}
        keyboardVerticalOffset={Navigation.constants().topBarHeight}
      >
        {children}
      </KeyboardAvoidingView>
    </ScrollView>
  )
}

/**
 * The content gets flexGrow, not flex: short content stretches to the height of the screen, and
 * tall content keeps its own height and scrolls.
 */
const styles = StyleSheet.create({
  fill: {flex: 1},
  content: {flexGrow: 1},
})
