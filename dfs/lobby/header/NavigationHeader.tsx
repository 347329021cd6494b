import {TabBarBorder} from '@dfs/components/TabBars/TabBarBorder'
import {productId} from '@dfs/enums/productId'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {useStatusBar} from '@platform/navigation'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {TitleBar} from './TitleBar'

/** What the screens of the fantasy tabs stand in: the player's bar above, a hairline below. */
export function NavigationHeader({
  componentId,
  style,
  children,
}: {
  /** Of the screen inside; the deposit screen opens on its stack. */
  componentId: string
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}) {
  const {top} = useSafeAreaInsets()
  useStatusBar('dark')
  return (
    <View style={[styles.screen, {paddingTop: top}, style]}>
      {productId !== Products.global && (
        <TitleBar parentComponentId={componentId} />
      )}
      {children}
      <TabBarBorder />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    overflow: 'hidden',
    backgroundColor: COLORS.BASE_BACKGROUND,
  },
})
