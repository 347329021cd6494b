import {useAnalytics} from '@app/analytics/useAnalytics'
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {useBranchInviteLink} from '@app/onboarding/links/useBranchInviteLink'
import {useBranchSubscription} from '@app/onboarding/links/useBranchSubscription'
import {useRedux} from '@app/store'
import {selectCurrentContestId, selectLeagueIds} from '@app/store/selectors'
import {panel, space} from '@app/theme/look'
import {ScrollView} from '@platform/primitives'
import {useEffect} from 'react'
import {StyleSheet} from 'react-native'
import {DFSCard} from './DFSCard'
import {ContinuePlayModal} from './prompts/ContinuePlayModal'
import {ZipCodeModal} from './prompts/ZipCodeModal'
import {RoyaleSwiper} from './royale/RoyaleSwiper'
import {TrifectaSwiper} from './trifecta/TrifectaSwiper'
import {useHomeCardMatchups} from './useHomeCardMatchups'
import {useIdentity} from './useIdentity'
import {useOpenedLinks} from './useOpenedLinks'
import {usePrompts} from './usePrompts'
import {useRedirect} from './useRedirect'

/** Where a signed-in player lands: the week's games, and what is to be asked first. */
export function Home() {
  const {isDFSActive, continuePlayModal} = useConfig()?.defaults?.settings ?? {}
  useRedirect()
  useIdentity()
  useAnalytics(res.customAppEvents.homeScreenView)
  useInviteLinks()
  useHomeCardMatchups({
    contestId: useRedux(selectCurrentContestId),
    leagueId: useRedux(selectLeagueIds),
  })
  const {areDone, mayAskZipCode} = usePrompts()
  useOpenedLinks(areDone)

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

/** An invite that is opened while somebody plays joins the league at once. */
function useInviteLinks(): void {
  const {branchInviteCallback} = useBranchInviteLink()
  const subscribe = useBranchSubscription([branchInviteCallback])
  useEffect(() => subscribe(), [subscribe])
}

const styles = StyleSheet.create({cards: {paddingTop: space.edge}})
