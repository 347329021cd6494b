/*
 * Shows a team's jersey with its name centred below, using the default kit as the fallback image.
 */
import defaultKit from '@dfs/assets/default_kit.png'
import {ImageWrapper} from '@dfs/components/ImageWrapper/ImageWrapper'
import type {GameTeam} from '@dfs/store/records'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {Text} from '@platform/primitives'
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native'

/**
 * Replaced as a whole by a caller's imageStyle, not merged with it, so the caller must give both
 * width and height.
 */
const FULL_SIZE = {width: scaledWidth(80), height: scaledWidth(90)}

export function TeamJerseyAndName({
  team,
  imageStyle = FULL_SIZE,
  textStyle,
}: {
  team: Pick<GameTeam, 'name' | 'image'>
  imageStyle?: {width: number; height: number}
  textStyle?: StyleProp<TextStyle>
}) {
  // The size is spread after the team's image fields, so it wins over any width or height among
  // them.
  return (
    <View style={styles.team}>
      <ImageWrapper
        {...team.image}
        {...imageStyle}
        resizeMode="cover"
        fallback={defaultKit}
      />
      <Text style={[styles.name, textStyle]}>{team.name}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  team: {alignItems: 'center', gap: scaledWidth(4)},
  name: {
    ...Typography.SMALL_HELP,
    color: COLORS.PRIMARY_TEXT,
    textAlign: 'center',
  },
})
