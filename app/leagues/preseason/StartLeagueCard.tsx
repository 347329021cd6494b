/*
 * Draws the button that starts the current league, with a spinner instead of the caption while
 * useStartLeague is busy. It keeps no state of its own: a press goes straight to startLeague,
 * whose questions and errors appear in the popup.
 */
import {useRedux} from '@app/store'
import {selectCurrentLeague} from '@app/store/selectors'
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {isAndroid} from '@platform/device/os'
import {ActivityIndicator} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import type {Group} from '@services/shared/records'
import type {StyleProp, ViewStyle} from 'react-native'
import {actionCard} from './actionCard'
import {useStartLeague} from './useStartLeague'

/** For the manager, once everybody is there. */
export function StartLeagueCard({style}: {style?: StyleProp<ViewStyle>}) {
  const i18n = useI18n()
  // The store's type allows a league with fields missing, while useStartLeague takes a whole one.
  // The card relies on firstCard choosing it only for a league whose size is known and reached.
  const league = useRedux(selectCurrentLeague) as Group
  const {isBusy, startLeague} = useStartLeague(league)
  // The button is marked as busy but not disabled, so turning further presses away is up to
  // startLeague.
  return (
    <Button
      aria-busy={isBusy}
      containerStyle={[actionCard.card, style]}
      onPress={startLeague}
    >
      {isBusy ? (
        <ActivityIndicator
          accessibilityLabel={i18n.t('words.loading')}
          color={Colors.white}
          size={isAndroid ? 'small' : 32}
        />
      ) : (
        <PeltoText
          i18nKey="leagueHome.inactive.startLeague"
          style={[text.heading, actionCard.text]}
        />
      )}
    </Button>
  )
}
