/*
 * Draws the rules of one contest on a slide-up sheet: its start time, its prize, the rounds
 * completed when it is a jackpot, and how heads or tails is played. The data comes from the store
 * under contestId, and the sheet still draws while that contest is absent. The corner cross, the
 * button at the end, the way back and the opening of a new round all end in altOnPress. Nothing
 * here hides the sheet itself, so the caller's callback has to do that.
 */
import {useWayBack} from '@platform/navigation'
import {Picture} from '@platform/picture'
import {ScrollView, Text} from '@platform/primitives'
import {useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Close} from '../drawings/buttons'
import {WinningText} from '../drawings/labels'
import {formatJackpot} from '../formats/formatters'
import {getDateTimeString} from '../formats/startTimes'
import {res} from '../store/res'
import {contestSelector, selectLiveQuestion} from '../store/selectors'
import {useSelected} from '../store/store'
import {useTexts} from '../texts/initI18n'
import {Colors} from '../theme/colors'
import {Images} from '../theme/images'
import {hpPixels, wp, wpPixels} from '../theme/sizes'
import {useGetTheme} from '../theme/useGetTheme'
import {PrimaryModalButton} from './buttons'
import {SlideUpModal} from './SlideUpModal'

export function HowToPlayModal({
  contestId,
  altOnPress,
}: {
  contestId: string
  /** Closes it. */
  altOnPress: () => void
}) {
  const theme = useGetTheme()
  const t = useTexts()
  const contest = useSelected(contestSelector, contestId)
  // A round that opens while the rules are being read closes them, so the player gets back to the
  // game without a tap.
  useRoundOpening(contestId, altOnPress)
  // useModal opens this content as not dismissable, so Modal passes no handler to its own
  // useWayBack; this call supplies one.
  useWayBack(altOnPress)
  // While the contest is undefined, the empty object leaves both fields undefined and the prize
  // detail is left out. An amount of 0 leaves it out too.
  const {prizeType, prizeAmount} = contest?.prize ?? {}
  const isJackpot = prizeType === res.PrizeTypes.jackpot

  return (
    <SlideUpModal>
      <View style={styles.close}>
        <Close width={wpPixels(36)} onPress={altOnPress} />
      </View>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <WinningText
          label={t('progressiveElimination.howToPlay.howToPlay')}
          height={hpPixels(50)}
        />
        <View style={styles.details}>
          <Detail
            label={t('progressiveElimination.howToPlay.startLabel')}
            content={getDateTimeString(contest?.waitingRoom?.startTime)}
          />
          {!!prizeAmount && (
            <Detail
              label={t(
                isJackpot
                  ? 'progressiveElimination.howToPlay.splitJackpot'
                  : 'progressiveElimination.howToPlay.jackpot',
              )}
              content={formatJackpot(prizeAmount)}
            />
          )}
          {isJackpot && (
            <Detail
              label={t('progressiveElimination.howToPlay.roundLabel')}
              content={String(contest?.lastCompletedPass ?? 0)}
            />
          )}
        </View>
        <CenteredText>
          {t('progressiveElimination.howToPlay.chooseYourSide')}
        </CenteredText>
        <View style={styles.sides}>
          <Picture source={Images.headsSmall} style={styles.coin} />
          <Text style={styles.sidesText}>
            {t('progressiveElimination.howToPlay.headsOrTails')}
          </Text>
          <Picture source={Images.tailsSmall} style={styles.coin} />
        </View>
        <CenteredText>
          {t('progressiveElimination.howToPlay.correctChoice')}
        </CenteredText>
        <CenteredText>
          {t('progressiveElimination.howToPlay.makeItToTheEnd')}
        </CenteredText>
        <PrimaryModalButton
          label={t('progressiveElimination.howToPlay.okClose')}
          testID="close"
          onPress={altOnPress}
          theme={theme}
        />
      </ScrollView>
    </SlideUpModal>
  )
}

/** The round that is already open when the rules are doesn't count. */
function useRoundOpening(contestId: string, onOpening: () => void): void {
  const question = useSelected(selectLiveQuestion, contestId)
  const isOpen = question?.status === res.QuestionStatus.Available
  // Reduced to an id, so other changes to a question that stays open don't run the effect again.
  // Undefined means that no round is open.
  const openRound = isOpen ? question._id : undefined
  // useState keeps its first value, so this stays the round that was open on mounting. Example:
  // mounted during q1, known is q1; q1 closing gives undefined and does nothing, then q2 opening
  // differs from known and tells. Mounted between rounds, known is undefined and the first round
  // to open tells.
  const [known] = useState(openRound)
  // Reaches the latest onOpening without being a dependency; otherwise a caller that passes a new
  // function on each render would rerun the effect and could be told twice about one round.
  const tell = useEffectEvent(onOpening)
  useEffect(() => {
    if (openRound && openRound !== known) tell()
  }, [openRound, known])
}

const CenteredText = ({children}: {children: string}) => (
  <Text style={styles.text}>{children}</Text>
)

const Detail = ({label, content}: {label: string; content: string}) => (
  <View style={styles.detail}>
    <Text style={styles.detailLabel}>{label}</Text>
    <Text style={styles.detailContent}>{content}</Text>
  </View>
)

const COIN = wpPixels(48)

/**
 * The cross is drawn before the scroll view, so it needs its zIndex to stay on top and receive
 * touches. flexGrow lets the content spread over a tall sheet and still scroll when it is taller
 * than the sheet.
 */
const styles = StyleSheet.create({
  close: {position: 'absolute', top: 16, left: 16, zIndex: 1},
  scroll: {width: '100%'},
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingTop: hpPixels(64),
    paddingBottom: hpPixels(16),
    gap: hpPixels(16),
  },
  details: {
    flexDirection: 'row',
    width: wp(80),
    paddingVertical: hpPixels(12),
    borderTopWidth: 2,
    borderBottomWidth: 2,
    borderColor: Colors.PRIMARY_MODAL_BUTTON_BACKGROUND,
  },
  detail: {flex: 1, alignItems: 'center', gap: 2},
  detailLabel: {
    color: '#B7B7B7',
    fontSize: 14,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  detailContent: {
    color: Colors.WHITE,
    fontSize: 17,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  text: {
    paddingHorizontal: wp(12),
    color: Colors.WHITE,
    fontSize: hpPixels(21),
    fontWeight: 'bold',
    textAlign: 'center',
  },
  sides: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    gap: wpPixels(20),
    paddingVertical: hpPixels(16),
    backgroundColor: Colors.MODAL_DARK_CENTER,
  },
  coin: {width: COIN, height: COIN},
  sidesText: {
    width: wpPixels(60),
    color: Colors.WHITE,
    fontSize: wpPixels(16),
    fontWeight: 'bold',
    textAlign: 'center',
  },
})
