/*
 * Shows the page of a game score contest and leaves its state to `useGameScoreContest`. The hook
 * supplies the contest, the scores and the flags; each question row reports a changed score back
 * through `setScore`, and the button at the end submits them together. Until there is a contest
 * the page is a spinner, or a reload prompt after a failure.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {ReloadPicks} from '@dfs/components/ReloadPicks/ReloadPicks'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {GameScoreQuestion} from '@dfs/entries/rows/GameScoreQuestion'
import {ContentTypes} from '@dfs/enums/configuration'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {PrizeTypes} from '@dfs/enums/entries'
import {COLORS} from '@dfs/styles/colors'
import {useI18nService} from '@dfs/useCases/useService'
import type {ScreenProps} from '@platform/navigation'
import {ScrollView, Text} from '@platform/primitives'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {contestOptions} from '../contestOptions'
import type {FreeContestProps} from '../useFreeContest'
import {
  GameScoreGuaranteedPrize,
  GameScoreJackpotPrize,
} from './GameScorePrizes'
import {styles} from './styles'
import {useGameScoreContest} from './useGameScoreContest'

/** A free contest: the final score of every game is predicted. */
export function GameScoreContest(props: ScreenProps & FreeContestProps) {
  // All hooks run before the early returns below, since React needs the same hooks in the same
  // order on each render.
  const i18nService = useI18nService()
  const {bottom} = useSafeAreaInsets()
  const {contest, scores, setScore, isEditing, isSaving, ...rest} =
    useGameScoreContest(props)

  // Comes before the check for a missing contest: a failed load may leave none, and the spinner
  // would then hide the way to reload.
  if (rest.hasFailed) return <ReloadPicks onPress={rest.reload} />
  if (!contest) {
    return (
      <View style={styles.screen}>
        <LoadingSpinner loading color={COLORS.SECONDARY_TEXT} />
      </View>
    )
  }
  const {prize: prizes, questions, questionScoring} = contest
  // Takes the first prize of its type. If there is none, or no prize list at all, this is
  // undefined and the jackpot block is left out.
  const jackpot = prizes?.find(({type}) => type === PrizeTypes.jackpot)
  const tournament = prizes?.find(({type}) => type === PrizeTypes.tournament)
  // A question without scores gets an empty object, so its row still renders. While saving, the
  // button is disabled against a second submit, and the spinner lies outside the scroll view so
  // that it does not scroll away. The last spacer keeps the button clear of the bottom safe area.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        {jackpot && (
          <GameScoreJackpotPrize
            jackpotPrize={jackpot}
            questionScoring={questionScoring}
            numberOfQuestions={questions.length}
          />
        )}
        {isEditing && (
          <Text style={styles.editing}>
            {i18nService.t('gameScore.editing')}
          </Text>
        )}
        {questions.map(question => (
          <GameScoreQuestion
            key={question._id}
            question={question}
            selections={scores[question._id] ?? {}}
            setGameScoreAnswer={(teamId, score) =>
              setScore(question._id, teamId, score)
            }
          />
        ))}
        <Text style={styles.terms}>
          {i18nService.t('gameScore.termsAndConditions', {
            date: contest.scheduled,
          })}
        </Text>
        {tournament && (
          <GameScoreGuaranteedPrize
            guaranteedPrize={tournament}
            jackpotPrize={jackpot}
            questionScoring={questionScoring}
          />
        )}
        <PrimaryButton
          text={{i18nKey: 'gameScore.submit'}}
          style={styles.submit}
          disabled={isSaving}
          onPress={rest.submit}
        />
        <View style={{height: bottom}} />
      </ScrollView>
      <LoadingSpinner loading={isSaving} container={styles.saving} />
    </View>
  )
}

GameScoreContest.screenName = NAVIGATION_SCREENS.GAME_SCORE.CONTEST
// Computed from the screen's props, because the info button has to pass on the id of this very
// contest.
GameScoreContest.options = ({contestId}: FreeContestProps) =>
  contestOptions({
    contestId,
    howToPlayContent: ContentTypes.GAME_SCORE_HOW_TO_PLAY,
    contestType: ContestRenderTypes.gameScore,
  })
