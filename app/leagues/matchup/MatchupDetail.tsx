/*
 * Shows a spinner until the screen's transition is over, and only then mounts the part that reads
 * the matchup. That part hands both sides to the board and lets the user pick one of them. The
 * pick goes through view into the store, from where it comes back as viewedId and also reaches the
 * wagers below, which get no player as a prop.
 */
import {res} from '@app/constants/res'
import {wp} from '@app/domain/screenShares'
import type {Opened} from '@app/navigation/routes'
import {Colors} from '@app/theme/Colors'
import {panel, space, text} from '@app/theme/look'
import {BaseSelector} from '@app/ui/BaseSelector'
import {Spinner} from '@app/ui/Spinner'
import {afterTransition} from '@platform/async/afterTransition'
import keyBy from 'lodash/keyBy'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {HeadToHead} from './HeadToHead'
import {MatchupWagers} from './MatchupWagers'
import type {MatchupParams} from './params'
import {useMatchup} from './useMatchup'

/**
 * Tells the selector which fields of a side to use: the name as the label, the id as value and
 * key.
 */
const mapping = {
  label: 'displayName',
  value: 'userId',
  key: 'userId',
} as const

/** Two members of a league, head to head in one tournament. */
export function MatchupDetail({route}: Opened<MatchupParams>) {
  const [isReady, setIsReady] = useState(false)
  // What afterTransition returns becomes the clean-up of the effect.
  useEffect(() => afterTransition(() => setIsReady(true)), [])
  return (
    <View style={panel.page}>
      {isReady ? <Matchup {...route.params} /> : <Spinner />}
    </View>
  )
}

function Matchup(params: MatchupParams) {
  const {contestStatus} = params
  const {sides, total, viewedId, view} = useMatchup(params)
  // A bye, or a matchup that isn't loaded, has an empty userId, so none, one or two players are
  // left. With fewer than two the selector is disabled and loses its caret.
  const players = sides.filter(({userId}) => userId)
  const hasChoice = players.length > 1
  return (
    <>
      <View style={styles.players}>
        <HeadToHead
          avatarSize={wp(18)}
          isOver={contestStatus === res.Status.Closed}
          sides={sides}
          total={total}
        />
      </View>
      <BaseSelector
        disabled={!hasChoice}
        items={keyBy(players, 'userId')}
        mapping={mapping}
        showCaret={hasChoice}
        selectedItem={players.find(({userId}) => userId === viewedId)}
        styles={{picker: styles.picker, pickerLabel: text.heading}}
        onSelectItem={({userId}) => view(userId)}
      />
      <MatchupWagers contestStatus={contestStatus} />
    </>
  )
}

const styles = StyleSheet.create({
  players: {
    backgroundColor: Colors.white,
    borderBottomColor: Colors.borderGray,
    borderBottomWidth: 1,
    paddingVertical: space.gap,
  },
  picker: {minHeight: 52},
})
