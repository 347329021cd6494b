/*
 * Lays the slots out as tiles in a row that scrolls sideways.
 */
import {PickScroll} from '@dfs/contests/PickScroll'
import map from 'lodash/map'
import {View} from 'react-native'
import {SquadPlayerTile, type SquadSlot} from './SquadPlayerTile'
import {styles} from './styles'

/** The squad side by side. Three fill the width; more can be scrolled. */
export function SquadTiles({slots}: {slots: readonly SquadSlot[]}) {
  // `shown` joins the question ids into one string, which changes with the picks: two picks and a
  // free place give 'a,b,'. A free tile has no id, so its position is its key.
  return (
    <View>
      <PickScroll
        shown={map(slots, 'questionId').join()}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tiles}
      >
        {slots.map((slot, index) => (
          <SquadPlayerTile key={slot.questionId ?? index} {...slot} />
        ))}
      </PickScroll>
    </View>
  )
}
