import {isBrowser, isIOS} from '@platform/device/os'
import {ScrollView} from '@platform/primitives'
import type {ReactNode} from 'react'
import {KeyboardAvoidingView, StyleSheet} from 'react-native'
import {BackgroundContainer} from './BackgroundContainer'

/**
 * A page that scrolls to its end in any window, and whose fields stay in sight above the
 * keyboard.
 */
export function FormContainer({children}: {children: ReactNode}) {
  return (
    <BackgroundContainer>
      <KeyboardAvoidingView
        style={styles.fill}
        behavior="padding"
        // An iPhone's scroll view makes room for the keyboard by itself.
        enabled={!isBrowser && !isIOS}
      >
        <ScrollView
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          bounces={false}
          contentContainerStyle={styles.content}
        >
          {children}
        </ScrollView>
      </KeyboardAvoidingView>
    </BackgroundContainer>
  )
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  content: {flexGrow: 1},
})
