/*
 * Shows an invitation picture above two buttons: one closes the modal and goes on to the deposits,
 * the other just closes it. Both share the same dismissal, but only the first has to wait for its
 * end. Translated words with a trophy serve as the picture's fallback.
 */
import {
  BackgroundSvg,
  BackgroundSvgFill,
  BackgroundSvgPaths,
} from '@dfs/assets/BackgroundSvg'
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {AppThemes} from '@dfs/enums/interface'
import {TrophyIcon} from '@dfs/icons/game'
import {themedStyles} from '@dfs/modals/smallModalStyles'
import {goToDeposits} from '@dfs/navigation/openers'
import {background} from '@dfs/navigation/titles'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {Navigation, type ScreenProps} from '@platform/navigation'
import {Picture} from '@platform/picture'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {styles} from './styles'

/**
 * The text keys are put together from this prefix, so the deposit button reads
 * "lobby.depositCTA.depositButton". Searching the code for a full key won't find its use.
 */
const TEXTS = 'lobby.depositCTA'

/** Invites a player who has never deposited. */
export function DepositCTAModal({
  componentId,
  imageUri,
}: ScreenProps & {imageUri?: string}) {
  const i18nService = useI18nService()
  const {run} = useOneAtATime()
  // Returns the promise, so that a caller can wait until the modal has been dismissed.
  const dismiss = () => Navigation.dismissModal(componentId)

  // The icon takes its colour as a prop, read from the same style as the text, so that the two
  // stay alike.
  const words = (
    <View style={styles.invitation}>
      <Text style={[styles.invitationText, themedStyles.onDark]}>
        {i18nService.t(`${TEXTS}.fallbackText`)}
      </Text>
      <TrophyIcon width={scaledWidth(120)} color={themedStyles.onDark.color} />
    </View>
  )

  return (
    <View style={themedStyles.container}>
      <BackgroundSvg
        background={BackgroundSvgPaths.BACKGROUND_1}
        fill={BackgroundSvgFill.GREY}
        top={scaledWidth(35)}
      />
      <ModalHeader
        componentId={componentId}
        fontColor={themedStyles.onDark.color}
        barStyle={AppThemes.LIGHT}
      />
      <Picture source={imageUri} fallback={words} style={styles.image} />
      <View style={styles.buttons}>
        <PrimaryButton
          text={{i18nKey: `${TEXTS}.depositButton`}}
          style={themedStyles.button}
          onPress={() =>
            run(async () => {
              // The modal goes first, because the next step resets the root beneath it. If the
              // dismissal rejects, goToDeposits isn't reached.
              await dismiss()
              goToDeposits({resetRootToLobby: true})
            })
          }
        />
        <SecondaryButton
          text={{i18nKey: `${TEXTS}.dismissButton`}}
          style={styles.lastButton}
          onPress={() => start(dismiss())}
        />
      </View>
    </View>
  )
}

DepositCTAModal.screenName = NAVIGATION_SCREENS.WALLET.DEPOSIT_CTA
DepositCTAModal.options = {
  topBar: {background: background(COLORS.BASE_SURFACE)},
}
