import {FRAME} from '@platform/screen'
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

/** All sizes follow a phone's width, so a wide window shows the app in a phone's frame. */
export function Frame({children}: {children: ReactNode}) {
  return (
    <View style={styles.desk}>
      <View nativeID="app-frame" style={styles.phone}>
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  desk: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#0B1B2B',
  },
  phone: {
    width: '100%',
    height: '100%',
    maxWidth: FRAME.width,
    maxHeight: FRAME.height,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
})
