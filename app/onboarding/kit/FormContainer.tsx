import {ScrollView} from '@platform/primitives'
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'
import {BackgroundContainer} from './BackgroundContainer'

/**
 * A page that scrolls to its end in any window, and whose fields stay in sight above the
 * keyboard.
 */
export function FormContainer({children}: {children: ReactNode}) {
  return (
    <BackgroundContainer>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        bounces={false}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
    </BackgroundContainer>
  )
}

const styles = StyleSheet.create({
  content: {flexGrow: 1},
})
