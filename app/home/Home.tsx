/*
 * Puts the home screen together from cards and prompts. Hooks for redirecting, identity, analytics
 * and matchups run first on each render, and what they do doesn't feed into the markup. The config
 * and the state of the prompts decide which optional parts appear.
 */
import {useAnalytics} from '@app/analytics/useAnalytics'
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {useRedux} from '@app/store'
import {selectCurrentContestId, selectLeagueIds} from '@app/store/selectors'
import {panel, space} from '@app/theme/look'
import {ScrollView} from '@platform/primitives'
import {StyleSheet} from 'react-native'
import {DFSCard} from './DFSCard'
import {ContinuePlayModal} from './prompts/ContinuePlayModal'
import {ZipCodeModal} from './prompts/ZipCodeModal'
import {RoyaleSwiper} from './royale/RoyaleSwiper'
import {TrifectaSwiper} from './trifecta/TrifectaSwiper'
import {useHomeCardMatchups} from './useHomeCardMatchups'
import {useIdentity} from './useIdentity'
import {usePrompts} from './usePrompts'
import {useRedirect} from './useRedirect'

/** Where a signed-in player lands: the week's games, and what is to be asked first. */
export function Home() {
  // Until there is a config both values are undefined, which leaves out the fantasy card and the
  // continue prompt.
  const {isDFSActive, continuePlayModal} = useConfig()?.defaults?.settings ?? {}
  useRedirect()
  useIdentity()
  useAnalytics(res.customAppEvents.homeScreenView)
  useHomeCardMatchups({
    contestId: useRedux(selectCurrentContestId),
    leagueId: useRedux(selectLeagueIds),
  })
  // The two prompts wait in different ways: the zip code modal is always mounted and told whether
  // it may show, while the continue modal is mounted once areDone is true and its setting is on.
  const {areDone, mayAskZipCode} = usePrompts()

  return (
    <ScrollView style={panel.page} contentContainerStyle={styles.cards}>
      {isDFSActive && <DFSCard />}
      <TrifectaSwiper />
      <RoyaleSwiper />
      <ZipCodeModal canDisplayModal={mayAskZipCode} />
      {continuePlayModal?.isModalEnabled && areDone && (
        <ContinuePlayModal settings={continuePlayModal} />
      )}
    </ScrollView>
  )
}

const styles = StyleSheet.create({cards: {paddingTop: space.edge}})
