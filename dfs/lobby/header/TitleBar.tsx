/*
 * Draws the bar with the player, the balance and the deposit button. Profile and balance come from
 * the store through separate selectors, so one can be shown while the other is still missing. The
 * deposit button needs neither and opens the deposits on the stack of the given component.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {UngatedWrapper} from '@dfs/components/SignedInGate/UngatedWrapper'
import {ProfilePhoto} from '@dfs/components/UserImage/ProfilePhoto'
import {formatCurrency} from '@dfs/formats/money'
import {goToDeposits} from '@dfs/navigation/openers'
import {useStoreSelector} from '@dfs/store'
import {selectUserBalance, selectUserProfile} from '@dfs/store/selectors'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useOwnBar} from '@platform/navigation'
import {ActivityIndicator, Text} from '@platform/primitives'
import {View} from 'react-native'
import {styles} from './styles'

/** Who plays, with how much money, and the way to more. */
export function TitleBar({parentComponentId}: {parentComponentId: string}) {
  // The check below is for the object, not the amount, so a balance of 0 is still shown.
  const balance = useStoreSelector(selectUserBalance)
  // Takes the same height that the bar is drawn with, so the two can't drift apart.
  useOwnBar(styles.bar.height)
  return (
    <View style={styles.bar}>
      <View style={styles.player}>
        <UngatedWrapper>
          <Player />
        </UngatedWrapper>
      </View>
      {balance && (
        <Text style={styles.balance}>
          {formatCurrency({
            value: balance.currentBalance,
            truncateDecimals: true,
          })}
        </Text>
      )}
      <PrimaryButton
        text={{i18nKey: 'lobby.profile.deposit'}}
        style={styles.deposit}
        textStyle={styles.depositText}
        onPress={() => goToDeposits({componentId: parentComponentId})}
      />
    </View>
  )
}

/**
 * Reads the profile itself, so the spinner takes the place of photo and name alone.
 */
function Player() {
  const profile = useStoreSelector(selectUserProfile)
  if (!profile) {
    return <ActivityIndicator size="small" color={COLORS.SECONDARY_TEXT} />
  }
  return (
    <>
      <ProfilePhoto userImage={profile.image} height={scaledWidth(32)} />
      <Text numberOfLines={1} style={styles.username}>
        {profile.username}
      </Text>
    </>
  )
}
