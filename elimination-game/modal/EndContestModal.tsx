/*
 * Draws the sheet that ends a contest, with a heading, an amount, the winners and the ways out.
 * Two facts shape it: the number of winners decides the sheet's height and how they are listed,
 * while the player's own standing decides the heading, the amount and whether there is a share
 * button. The leaderboard and the contest's record come from the store, which also remembers for
 * which contests the winner's sound has been played.
 */
import {useEffect, useEffectEvent} from 'react'
import {View} from 'react-native'
import {Close} from '../drawings/buttons'
import {H2, JackpotText, WinningText} from '../drawings/labels'
import {formatWinnings} from '../formats/formatters'
import {useGetLeaderboardUsers} from '../game/useGetLeaderboardUsers'
import {soundService} from '../sounds/soundService'
import {contestSelector} from '../store/selectors'
import {setDidWinnerSoundPlay} from '../store/slices/game'
import {store, useSelected} from '../store/store'
import {useTexts} from '../texts/initI18n'
import {Colors} from '../theme/colors'
import {combineStyles} from '../theme/combineStyles'
import {hpPixels, wpPixels} from '../theme/sizes'
import {useGetTheme} from '../theme/useGetTheme'
import {PrimaryModalButton, SecondaryModalButton} from './buttons'
import {SlideUpModal} from './SlideUpModal'
import {WinnersScroll, WinnersStatic} from './winners'

type EndContestModalProps = {
  contestId: string
  /** Shares the win. */
  onPress: () => void
  /** Leaves the game. */
  altOnPress: () => void
  /**
   * The cross at the top has its own callback, so the caller can treat it differently from the
   * exit button.
   */
  onClosePress: () => void
}

/** Who has won, and what. Nothing at all until the leaderboard is there. */
export function EndContestModal({
  contestId,
  onPress,
  altOnPress,
  onClosePress,
}: EndContestModalProps) {
  const theme = useGetTheme()
  const t = useTexts()
  // The standing is that of the store's active contest, whereas the prize below is looked up by
  // contestId. The two fit together only while contestId is the active one.
  const {isEntryStillAlive, winners} = useGetLeaderboardUsers()
  const contest = useSelected(contestSelector, contestId)
  // This has to stay above the early return, because React needs the same hooks in the same order
  // at each render.
  useWinnerSound(contestId, isEntryStillAlive)

  const {count, users, winnings} = winners
  if (!count) return null
  const isSeveral = count > 1
  const styles = themedStyles[theme]
  // The list may hold fewer users than have won. With a count of 120 and 50 users, the heading
  // speaks of 70 others; with 3 and 3 nobody is left over, and it gives the total of 3 instead.
  const others = count - users.length

  // A winner sees their own winnings, anyone else the prize of the whole contest. With one winner
  // the sheet leaves part of the screen free; with several it fills it, to make room for the
  // scrolling list.
  return (
    <SlideUpModal height={isSeveral ? '100%' : '70%'}>
      <View style={styles.close}>
        <Close width={wpPixels(36)} onPress={onClosePress} />
      </View>
      <View style={styles.content}>
        <View>
          {isEntryStillAlive ? (
            <WinningText
              label={t('progressiveElimination.game.youWin')}
              height={hpPixels(46)}
            />
          ) : (
            <WinningText
              label={t(
                isSeveral
                  ? 'progressiveElimination.game.todaysWinners'
                  : 'progressiveElimination.game.todaysWinner',
              )}
              height={hpPixels(34)}
            />
          )}
          <JackpotText
            label={formatWinnings(
              isEntryStillAlive ? winnings : contest?.prize?.prizeAmount,
            )}
            height={hpPixels(90)}
          />
        </View>
        <View style={styles.winners}>
          {isSeveral ? (
            <>
              <H2
                label={
                  others > 0
                    ? t('progressiveElimination.game.andTotalWinners', {
                        count: others,
                      })
                    : `${count} ${t('progressiveElimination.game.totalWinners')}`
                }
                fontSize={hpPixels(38)}
              />
              <WinnersScroll winners={users} />
            </>
          ) : (
            <WinnersStatic winners={users} />
          )}
        </View>
        <View>
          {isEntryStillAlive && (
            <PrimaryModalButton
              label={t('progressiveElimination.game.share')}
              testID="modal-continue-watching"
              onPress={onPress}
              theme={theme}
            />
          )}
          <SecondaryModalButton
            label={t('progressiveElimination.game.exitMirell')}
            testID="modal-exit"
            onPress={altOnPress}
            theme={theme}
          />
        </View>
      </View>
    </SlideUpModal>
  )
}

/** Once for each contest, when the sheet opens. */
function useWinnerSound(contestId: string, isEntryStillAlive: boolean): void {
  // As an effect event, this sees the current contest and standing without being a dependency, so
  // the effect below doesn't run again when they change.
  const celebrate = useEffectEvent(() => {
    // The flag is read at the moment of need instead of subscribed to, so setting it causes no
    // render here.
    const {didWinnerSoundPlay} = store.getState().game
    if (!isEntryStillAlive || didWinnerSoundPlay[contestId]) return
    soundService.playSound('winGame')
    // The mark is kept in the store because state of this component would be gone after closing,
    // and a reopened sheet would play the sound again.
    store.dispatch(setDidWinnerSoundPlay({contestId, played: true}))
  })
  useEffect(() => celebrate(), [])
}

/**
 * The first set is common to both themes; the other two hold what differs, which is just a
 * background behind the winners in one of them.
 */
const themedStyles = combineStyles(
  {
    close: {position: 'absolute', top: 16, left: 16, zIndex: 1},
    content: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'space-evenly',
      width: '100%',
      paddingTop: hpPixels(40),
      paddingBottom: hpPixels(16),
    },
    winners: {
      width: '100%',
      alignItems: 'center',
      gap: hpPixels(16),
      paddingVertical: hpPixels(24),
    },
  },
  {winners: {backgroundColor: Colors.WINNERS_BACKGROUND}},
  {},
)
