/*
 * Picks the card for a question by its __typename. Matchup and over/under questions have
 * components of their own, while the multi-line and squad cards are put together here on
 * PlayerCard. Their names, games and statistics pass through tSSR before being shown, and the
 * multi-line title goes to TextWrapper as a key with options.
 */
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import type {
  MultiLineVerificationQuestion,
  SquadVerification,
  VerificationQuestion,
} from '@dfs/services/clientBackend/verification'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {MatchupQuestion} from './MatchupQuestion'
import {OverUnderQuestion} from './OverUnderQuestion'
import {PlayerCard} from './PlayerCard'
import {styles} from './styles'

/** What a question asked and how it ended. */
export function QuestionCard({question}: {question: VerificationQuestion}) {
  switch (question.__typename) {
    case 'MatchupQuestionType':
      return <MatchupQuestion question={question} />
    case 'OverUnderQuestionType':
      return <OverUnderQuestion question={question} />
    case 'SquadQuestion':
      return <SquadQuestion question={question} />
    // A multi-line question is known by having no __typename; rowType in the verification list
    // rests on the same rule.
    case undefined:
      return <MultiLineQuestion question={question} />
    // A type not listed here leaves the row with its buttons but no card.
    default:
      return null
  }
}

function MultiLineQuestion({
  question,
}: {
  question: MultiLineVerificationQuestion
}) {
  const i18nService = useI18nService()
  const {playerImage, playerName, gameInfo, timeInfo, questionTitle} = question
  // Without a title both are undefined, and the card is still drawn.
  const {i18nKey, additionalOptions} = questionTitle ?? {}
  const game = [gameInfo, timeInfo].map(text => i18nService.tSSR(text))
  return (
    <PlayerCard playerImage={playerImage}>
      <Text style={styles.name}>{i18nService.tSSR(playerName)}</Text>
      <Text style={styles.text}>{game.join(' ')}</Text>
      <TextWrapper
        i18nKey={i18nKey}
        additionalOptions={additionalOptions}
        style={styles.text}
      />
      <Text style={styles.text}>{`${question.numChoices ?? 0} choices`}</Text>
    </PlayerCard>
  )
}

function SquadQuestion({question}: {question: SquadVerification}) {
  const i18nService = useI18nService()
  // A liveStatValue of 0 is kept, since ?? replaces only null and undefined: 0 with the text
  // Points reads 0 Points.
  const {playerImage, title, gameInfo, liveStatValue, statText} = question
  return (
    <PlayerCard playerImage={playerImage}>
      <Text style={styles.name}>{i18nService.tSSR(title)}</Text>
      <Text style={styles.text}>{i18nService.tSSR(gameInfo)}</Text>
      <Text style={styles.text}>
        {[liveStatValue ?? '', i18nService.tSSR(statText)].join(' ')}
      </Text>
    </PlayerCard>
  )
}
