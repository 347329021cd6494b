/*
 * Shows a royale as a home card whose button does what the card's action variant says. The same
 * variant picks the label from royaleButtonText and the function from useActions, so text and deed
 * stay together. Functions that lead to the game set the current league first; those that reserve
 * go through useRoyaleRegistration, which remembers a place already taken. Meanwhile
 * useRoyaleStart asks for new cards when the game begins.
 */
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import type {RoyaleCenterButtonActionVariant as Action} from '@app/constants/variants'
import type {HomeRoyaleCard} from '@app/domain/homeCards'
import {useGolfDispatch, useRedux} from '@app/store'
import {setCurrentLeagueId} from '@app/store/slices/ui'
import {PeltoText} from '@app/ui/PeltoText'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {eventLogger} from '@platform/eventLogger'
import {useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {CardButton} from '../carousel/CardButton'
import {HomeCard, prizeText} from '../carousel/HomeCard'
import {royaleButtonText} from './royaleButton'
import {useRoyaleRegistration} from './useRoyaleRegistration'
import {useRoyaleStart} from './useRoyaleStart'

const {homeScreenCtaRoyale, homeScreenInfoRoyale} = res.customAppEvents
/**
 * In UTF-16 units, cut without an ellipsis: a label of 60 loses its last 10.
 */
const LONGEST_PRIZE = 50

/** One royale of the week's tournament. The server says what its button does. */
export function RoyaleCard({
  card,
  currentContestId,
}: {
  card: HomeRoyaleCard
  currentContestId: string | undefined
}) {
  const i18n = useI18n()
  const assets = useConfig()?.defaults?.assets
  const {groupId, prizeLabel, royaleCenterButtonActionVariant: action} = card
  // Undefined until a count for this royale is in the store.
  const playerCount = useRedux(state => state.counts.entryCounts[groupId])
  const {isBusy, run} = useOneAtATime()
  const act = useActions(groupId, currentContestId)
  useRoyaleStart(card)

  // A missing or unknown action has no label, and the button's text is then empty.
  const label = action && royaleButtonText[action]
  return (
    <HomeCard
      name={card.groupName}
      background={card.backgroundImageUrl || assets?.royaleCardBackground}
      titlePicture={assets?.royaleCardTitle}
      prize={
        !!prizeLabel && (
          <PeltoText
            numberOfLines={2}
            overrideText={prizeLabel.slice(0, LONGEST_PRIZE)}
            style={prizeText}
          />
        )
      }
      playerCount={playerCount}
      startDate={card.displayDate}
      info={{
        page: `${res.InfoPopupPaths.Royale}.html`,
        event: homeScreenInfoRoyale,
      }}
    >
      <CardButton
        label={label ? i18n.t(label) : ''}
        isBusy={isBusy}
        onPress={() => {
          eventLogger.event(homeScreenCtaRoyale)
          // An unknown action finds no function here, so the press is logged and nothing else
          // happens.
          if (action && act[action]) start(run(act[action]))
        }}
      />
    </HomeCard>
  )
}

/**
 * The Record type demands a function for each known action, so a new variant won't compile until
 * it is handled here and in royaleButtonText.
 */
function useActions(
  groupId: string,
  contestId: string | undefined,
): Record<Action, () => unknown> {
  const dispatch = useGolfDispatch()
  const i18n = useI18n()
  const navigation = useNavigation()
  const {togglePopup} = usePopupToggle()
  const {reserveToPlay, reserveAhead} = useRoyaleRegistration({
    groupId,
    contestId,
  })

  const play = () => {
    dispatch(setCurrentLeagueId({currentLeagueId: groupId}))
    navigation.navigate(res.Navigation.Play)
  }
  return {
    goToPlay: play,
    reserve: reserveAhead,
    // The game opens only with a place: after a refusal the player stays here, and the
    // registration tells the reason when the error has a code. A place taken earlier through this
    // card is not asked for again.
    reserveAndGoToPlay: async () => {
      // Whoever has gone elsewhere meanwhile isn't called back.
      if ((await reserveToPlay()) && navigation.isFocused()) play()
    },
    alreadyReserved: () =>
      togglePopup(true, {
        title: i18n.t('lobby.home.tarnelLive.alreadyReservedTitle'),
        body: i18n.t('lobby.home.tarnelLive.alreadyReservedBody'),
        okButtonLabel: i18n.t('lobby.home.tarnelLive.alreadyReservedConfirm'),
      }),
  }
}
