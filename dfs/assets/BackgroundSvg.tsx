import {productId} from '@dfs/enums/productId'
import {Products} from '@dfs/enums/products'
import {useId} from 'react'
import {StyleSheet, View} from 'react-native'
import Svg, {Defs, LinearGradient, Rect, Stop} from 'react-native-svg'

/** The dark backdrop of screens that carry one message. It fills its parent. */
export function BackgroundSvg() {
  const id = useId()
  if (productId === Products.ostrel) return null
  return (
    <View style={styles.cover}>
      <Svg
        width="100%"
        height="100%"
        viewBox="0 0 375 722"
        preserveAspectRatio="xMinYMin slice"
      >
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor="#121212" />
            <Stop offset="1" stopColor="black" />
          </LinearGradient>
        </Defs>
        <Rect width="375" height="722" fill={`url(#${id})`} />
      </Svg>
    </View>
  )
}

const styles = StyleSheet.create({
  cover: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
})
