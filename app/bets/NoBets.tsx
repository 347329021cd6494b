/*
 * Offers two ways on: the past results in the profile, and the play screen. For the second,
 * selectRoyaleId finds a royale among the home screen's cards, and the button makes it the current
 * league before it navigates. The picture gets the height that remains after 500, kept between 70
 * and 250: where hp(100) is 700 it gets 200, where it is 550 it gets 70.
 */
import {routes} from '@app/constants/routes'
import {hasEntered} from '@app/domain/homeCards'
import {hp} from '@app/domain/screenShares'
import {type GolfRootState, useGolfDispatch, useRedux} from '@app/store'
import {setCurrentLeagueId} from '@app/store/slices/ui'
import {space} from '@app/theme/look'
import {GolfButton} from '@app/ui/GolfButton'
import {MissingContent} from '@app/ui/MissingContent'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import clamp from 'lodash/clamp'
import {StyleSheet} from 'react-native'

/** Banner, tabs and buttons leave it little room on a small phone. */
const PICTURE = clamp(hp(100) - 500, 70, 250)

/** The one whose picks are open, or else one that the player is in, counts first. */
function selectRoyaleId({homeScreen, ui}: GolfRootState): string | undefined {
  const {royaleCards} = homeScreen.homeRoyaleControl
  // Tried in this order, so an entered royale wins only if no card belongs to the current league.
  // With cards a, b and c, of which only b is entered, and another league current, b is taken.
  // Without cards the result is undefined.
  const royale =
    royaleCards.find(({groupId}) => groupId === ui.currentLeagueId) ??
    royaleCards.find(hasEntered) ??
    royaleCards[0]
  return royale?.groupId
}

/** Where there are no wagers to show: what to do instead. */
export function NoBets() {
  const i18n = useI18n()
  const navigation = useNavigation()
  const dispatch = useGolfDispatch()
  const royaleId = useRedux(selectRoyaleId)

  return (
    <MissingContent
      imageSize={PICTURE}
      styles={{containerStyle: styles.column}}
      type="buttons"
    >
      <GolfButton
        kind="light"
        label={i18n.t('pickSelection.sectionTitles.unavailable.pastResults')}
        style={styles.button}
        onPress={() =>
          navigation.navigate(routes.ProfileStack, {
            screen: routes.ProfilePastResults,
          })
        }
      />
      <GolfButton
        label={i18n.t('pickSelection.sectionTitles.unavailable.goToPlay')}
        style={styles.button}
        onPress={() => {
          // With no royale the current league stays as it is, and the play screen opens all the
          // same. The dispatch comes first, so the league is already set when the screen opens.
          if (royaleId)
            dispatch(setCurrentLeagueId({currentLeagueId: royaleId}))
          navigation.navigate(routes.Play)
        }}
      />
    </MissingContent>
  )
}

const styles = StyleSheet.create({
  column: {gap: space.gap, marginTop: 0, padding: space.edge},
  button: {alignSelf: 'stretch'},
})
