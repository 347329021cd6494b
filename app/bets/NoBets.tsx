import {Navigation as routes} from '@app/constants/routes'
import {hp} from '@app/domain/screenShares'
import {type GolfRootState, useGolfDispatch, useRedux} from '@app/store'
import {setCurrentLeagueId} from '@app/store/slices/ui'
import {space} from '@app/theme/look'
import {GolfButton} from '@app/ui/GolfButton'
import {MissingContent} from '@app/ui/MissingContent'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet} from 'react-native'

const selectFirstRoyaleId = ({homeScreen}: GolfRootState) =>
  homeScreen.homeRoyaleControl.royaleCards[0]?.groupId

/** Where there are no wagers to show: what to do instead. */
export function NoBets() {
  const i18n = useI18n()
  const navigation = useNavigation()
  const dispatch = useGolfDispatch()
  const royaleId = useRedux(selectFirstRoyaleId)

  return (
    <MissingContent
      imageSize={Math.min(250, hp(22))}
      styles={{containerStyle: styles.column}}
      type="buttons"
    >
      <GolfButton
        label={i18n.t('pickSelection.sectionTitles.unavailable.goToPlay')}
        style={styles.button}
        onPress={() => {
          if (royaleId)
            dispatch(setCurrentLeagueId({currentLeagueId: royaleId}))
          navigation.navigate(routes.Play)
        }}
      />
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
    </MissingContent>
  )
}

const styles = StyleSheet.create({
  column: {gap: space.gap, marginTop: 0, padding: space.edge},
  button: {alignSelf: 'stretch'},
})
