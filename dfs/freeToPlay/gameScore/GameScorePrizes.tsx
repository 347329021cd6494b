/*
 * Renders the two prize blocks of a game score contest, both from the prize and the points per
 * question. The jackpot block translates its minimum score into a number of perfect predictions.
 * The guaranteed block lists what each kind of result earns and mentions the jackpot if there is
 * one.
 */
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import type {GameScoreContest} from '@dfs/services/clientBackend/documents/freeContests'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {perfectScores} from './perfectScores'
import {styles} from './styles'

/**
 * Derived from the contest document, so the props follow any change to its prizes.
 */
type Prize = NonNullable<GameScoreContest['prize']>[number]
type QuestionScoring = GameScoreContest['questionScoring']

export function GameScoreJackpotPrize({
  jackpotPrize: {minEligibleScore, prize},
  questionScoring,
  numberOfQuestions,
}: {
  jackpotPrize: Prize
  questionScoring?: QuestionScoring
  numberOfQuestions: number
}) {
  const i18nService = useI18nService()
  // With a minimum of 25 and 5 + 3 points for a perfect score this is 4. Without a scoring it is
  // the number of questions.
  const questionsCount = perfectScores({
    minEligibleScore,
    questionScoring,
    numberOfQuestions,
  })
  return (
    <View style={styles.jackpot}>
      <TextWrapper
        i18nKey="gameScore.jackpotPrize.scoring"
        additionalOptions={{questionsCount, prizeValue: prize}}
        textStyle={styles.prizeTitle}
        alternateStyle={styles.accent}
      />
      <Text style={styles.prizeCaption}>
        {i18nService.t('gameScore.jackpotPrize.rules')}
      </Text>
    </View>
  )
}

export function GameScoreGuaranteedPrize({
  guaranteedPrize: {prize},
  jackpotPrize,
  questionScoring,
}: {
  guaranteedPrize: Prize
  /**
   * When absent, only the sentence about the jackpot is dropped.
   */
  jackpotPrize?: Prize
  questionScoring?: QuestionScoring
}) {
  const i18nService = useI18nService()
  // The zeros stand in for single missing values; a scoring that is missing altogether gives no
  // lines at all.
  const {exactScore = 0, outcome = 0, wrong = 0} = questionScoring ?? {}
  // The first item of each pair is both the React key and the end of a text key, as in
  // "gameScore.guaranteedPrize.scoringExact", so renaming one loses its text. With 5 for an exact
  // score, 3 for the outcome and no `wrong`, the lines show 8, 3 and 0.
  const lines = questionScoring
    ? [
        // An exact score is a correct outcome too.
        ['Exact', exactScore + outcome],
        ['Outcome', outcome],
        ['Wrong', wrong],
      ]
    : []
  return (
    <View style={styles.guaranteed}>
      <Text style={[styles.prizeTitle, styles.accent]}>
        {i18nService.t('gameScore.guaranteedPrize.guaranteed', {prize})}
      </Text>
      {jackpotPrize && (
        <Text style={styles.prizeText}>
          {i18nService.t('gameScore.guaranteedPrize.jackpot', {
            score: jackpotPrize.minEligibleScore,
            prize: jackpotPrize.prize,
          })}
        </Text>
      )}
      <View style={styles.divider} />
      {lines.map(([result, score]) => (
        <TextWrapper
          key={result}
          i18nKey={`gameScore.guaranteedPrize.scoring${result}`}
          additionalOptions={{score}}
          textStyle={styles.prizeText}
          alternateStyle={styles.accent}
        />
      ))}
    </View>
  )
}
