/*
 * Gives a form a scrolling page with a centred column that takes taps beside the fields and ends
 * above the screen's bottom inset.
 */
import {DismissKeyboardView} from '@dfs/components/Inputs/DismissKeyboardView'
import {COLORS} from '@dfs/styles/colors'
import {ScrollView} from '@platform/primitives'
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

/** A page with fields: it scrolls where they need more room than the screen has. */
export function FormPage({children}: {children: ReactNode}) {
  const {bottom} = useSafeAreaInsets()
  // With `handled`, a button gets its tap while the keyboard is open, instead of the tap only
  // closing the keyboard.
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
    >
      <DismissKeyboardView>
        <View style={[styles.column, {paddingBottom: bottom}]}>{children}</View>
      </DismissKeyboardView>
    </ScrollView>
  )
}

/**
 * `flexGrow` lets short content fill the page and long content grow past it.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: COLORS.BASE_BACKGROUND},
  content: {flexGrow: 1},
  column: {flexGrow: 1, alignItems: 'center'},
})
