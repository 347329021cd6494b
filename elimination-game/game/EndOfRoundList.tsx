/*
 * Lists the players of a finished round in two columns, those who advance on the left and those
 * eliminated on the right. Both lists come from one hook, and a column without users shows no
 * heading either. Each list scrolls by itself within the upper part of the layer.
 */
import {isAndroid} from '@platform/device/os'
import {ScrollView, Text} from '@platform/primitives'
import {StyleSheet, View} from 'react-native'
import type {LeaderboardUser} from '../store/records'
import {useTexts} from '../texts/initI18n'
import {Colors} from '../theme/colors'
import {Fonts} from '../theme/fonts'
import {hpPixels, wp} from '../theme/sizes'
import {useGetLeaderboardUsers} from './useGetLeaderboardUsers'

/** On Android the list would end under the round card. */
const LINES_BELOW = isAndroid ? 15 : 0
/**
 * Added as padding under the blank lines, so that the last names can be scrolled clear of the
 * card.
 */
const SPACE_BELOW = isAndroid ? 150 : 0

/** Who goes on after a round, and who is out. */
export function EndOfRoundList() {
  const t = useTexts()
  const {winners, losers} = useGetLeaderboardUsers()
  // `box-none` lets touches between the columns through to what lies behind, while the lists
  // themselves can still be scrolled.
  return (
    <View pointerEvents="box-none" style={styles.layer}>
      <View style={[styles.column, styles.left]}>
        {winners.users.length > 0 && (
          <>
            <Title
              text={t('progressiveElimination.game.advance')}
              color={Colors.ADVANCE_TEXT}
            />
            <Names users={winners.users} />
          </>
        )}
      </View>
      <View style={[styles.column, styles.right]}>
        {losers.users.length > 0 && (
          <>
            <Title
              text={t('progressiveElimination.game.eliminated')}
              color={Colors.LIGHT_GRAY}
            />
            <View style={styles.out}>
              <Names users={losers.users} />
            </View>
          </>
        )}
      </View>
    </View>
  )
}

const Title = ({text, color}: {text: string; color: string}) => (
  <View style={styles.banner}>
    <Text style={[styles.title, {color}]}>{text}</Text>
  </View>
)

/**
 * Ids serve as keys and must be unique within a list. Blank lines use the same style as the names,
 * so the space they add grows with the font size. A long name is cut to one line.
 */
const Names = ({users}: {users: LeaderboardUser[]}) => (
  <ScrollView
    style={styles.names}
    contentContainerStyle={{paddingBottom: SPACE_BELOW}}
  >
    {users.map(({_id, username}) => (
      <Text key={_id} numberOfLines={1} style={styles.name}>
        {username}
      </Text>
    ))}
    {Array.from({length: LINES_BELOW}, (_, line) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
      <Text key={line} style={styles.name} />
    ))}
  </ScrollView>
)

/**
 * The inner margins of `wp(20)` on each column keep the middle free for the round card. `out` dims
 * the eliminated names but not their heading, and its `flex: 1` gives the list inside a bounded
 * height, which it needs in order to scroll.
 */
const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, flexDirection: 'row'},
  column: {flex: 1, height: '40%', alignItems: 'center'},
  left: {marginRight: wp(20)},
  right: {marginLeft: wp(20)},
  banner: {
    width: '100%',
    paddingTop: hpPixels(8),
    paddingBottom: hpPixels(5),
    paddingHorizontal: hpPixels(5),
    backgroundColor: Colors.TRANSPARENT_BLACK,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
  title: {
    fontFamily: Fonts.Teko,
    fontSize: hpPixels(19),
    lineHeight: hpPixels(20),
    textAlign: 'center',
  },
  out: {flex: 1, width: '100%', opacity: 0.5},
  names: {
    flex: 1,
    width: '100%',
    paddingHorizontal: hpPixels(3),
    paddingTop: hpPixels(8),
  },
  name: {
    color: Colors.WHITE,
    fontSize: hpPixels(14),
    fontWeight: 'bold',
    textAlign: 'center',
    marginBottom: 10,
  },
})
