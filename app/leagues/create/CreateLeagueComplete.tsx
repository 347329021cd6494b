/*
 * Offers three ways on once a league is made: share the invite, open the league or skip. All of
 * them go through `finish`, which reloads the cards and goes home. Sharing gets there only if the
 * share reports success, and opening moves on from home to the league.
 */
import {useFetchLeagues} from '@app/loading/cardActions'
import type {Opened} from '@app/navigation/routes'
import {goHome} from '@app/tabs/goHome'
import {panel, space, text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {GolfButton} from '@app/ui/GolfButton'
import {PeltoGolfBall} from '@app/ui/PeltoGolfBall'
import {PeltoText} from '@app/ui/PeltoText'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {ScrollView} from '@platform/primitives'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import type {Group, GroupInvite} from '@services/shared/records'
import {StyleSheet} from 'react-native'
import {useShareInvite} from '../invitation/useShareInvite'
import {openLeague} from '../openLeague'

/**
 * The invite is what gets shared; the group gives the name to share it under and the id to open.
 */
export type CreatedParams = {invite: GroupInvite; group: Group}

export function CreateLeagueComplete({route}: Opened<CreatedParams>) {
  const i18n = useI18n()
  const navigation = useNavigation()
  const shareInvite = useShareInvite()
  const reloadCards = useFetchLeagues()
  const {invite, group} = route.params
  // Only the sharing goes through `run`, as it is the one action here that waits for an answer;
  // `isBusy` marks its button meanwhile.
  const {isBusy, run} = useOneAtATime()

  const finish = () => {
    // Nothing waits for the reload, so going home doesn't depend on how it ends.
    reloadCards()
    goHome(navigation)
  }
  const passOn = async () => {
    const {groupName} = group
    // A falsy answer leaves the player on this screen, where sharing again, opening and skipping
    // are all still possible.
    if (await shareInvite({groupName, invite})) finish()
  }

  return (
    <ScrollView contentContainerStyle={styles.column} style={panel.page}>
      <PeltoGolfBall height={132} width={120} />
      <PeltoText i18nKey="createLeague.complete.header" style={text.title} />
      <PeltoText
        i18nKey="createLeague.complete.topSubHeader"
        style={[text.heading, styles.centred]}
      />
      <PeltoText
        i18nKey="createLeague.complete.bottomSubHeader"
        style={[text.body, styles.centred]}
      />
      <GolfButton
        isBusy={isBusy}
        label={i18n.t('createLeague.complete.inviteButton')}
        style={styles.button}
        onPress={() => run(passOn)}
      />
      <GolfButton
        kind="light"
        label={i18n.t('lobby.home.leagueCard.open')}
        onPress={() => {
          // Going home has to come first; in the other order it would be the last navigation and
          // lead away from the league just opened.
          finish()
          openLeague(navigation, group._id)
        }}
      />
      <Button containerStyle={styles.skip} onPress={finish}>
        <PeltoText
          i18nKey="createLeague.complete.skipButton"
          style={styles.skipText}
        />
      </Button>
    </ScrollView>
  )
}

/**
 * `flexGrow` stretches the column to the height of the screen, so that its content can be centred,
 * and still lets it grow beyond a short screen and scroll.
 */
const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    flexGrow: 1,
    gap: space.gap,
    justifyContent: 'center',
    padding: space.edge,
  },
  centred: {textAlign: 'center'},
  button: {marginTop: space.line},
  skip: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: space.edge,
  },
  skipText: {...text.body, textDecorationLine: 'underline'},
})
