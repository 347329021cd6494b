/*
 * Chooses the content of the bets page by the type of the current league: matchup tabs, royale
 * tabs, or NoBets within OnceRead for any other type or none.
 */
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {useArrival} from '@app/loading/useArrival'
import {useRedux} from '@app/store'
import {selectCurrentLeague} from '@app/store/selectors'
import {panel} from '@app/theme/look'
import {OnceRead} from '@app/ui/OnceRead'
import {View} from 'react-native'
import {BannerDFS} from './BannerDFS'
import {MatchupTabs} from './MatchupTabs'
import {NoBets} from './NoBets'
import {PeltoRoyaleTabs} from './PeltoRoyaleTabs'

const {Matchup, SubContest} = res.Groups.Type

/** The picks of the current league. */
export function BetTabs() {
  // Only a literal true shows the banner, so it stays hidden while there is no config.
  const isFantasyOn = useConfig()?.defaults?.settings?.isDFSActive === true
  const {_id = '', type} = useRedux(selectCurrentLeague)
  // Called on every render, as hooks must be, though only the last branch uses it.
  const arrival = useArrival()
  return (
    <View style={panel.page}>
      {isFantasyOn && <BannerDFS />}
      {type === Matchup ? (
        <MatchupTabs leagueId={_id} />
      ) : type === SubContest ? (
        <PeltoRoyaleTabs />
      ) : (
        <OnceRead of={arrival}>
          <NoBets />
        </OnceRead>
      )}
    </View>
  )
}
