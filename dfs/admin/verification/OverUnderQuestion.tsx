/*
 * Draws one card for each choice of an over/under question. The player, game, period and question
 * text are the same on all the cards; the choice adds its type, its live statistic and the shadow
 * for its scoring result.
 */
import {PeriodClassifiers} from '@dfs/enums/questions'
import type {OverUnderVerification} from '@dfs/services/clientBackend/verification'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {gameLine, playerName} from './cardTexts'
import {PlayerCard} from './PlayerCard'
import {scoringShadow} from './scoringShadow'
import {styles} from './styles'

const PERIODS = 'pickSelection.periodClassifiers.sectionTitles'

export function OverUnderQuestion({
  question,
}: {
  question: OverUnderVerification
}) {
  const i18nService = useI18nService()
  const {playerImage, player, game, periodClassifier, choices} = question
  // Only a period other than the full game is named; it follows the player's name directly, with
  // no space added here.
  const period =
    periodClassifier && periodClassifier !== PeriodClassifiers.fullGame
      ? i18nService.t(`${PERIODS}.${periodClassifier}`)
      : ''
  // Worked out once, as each card repeats it after its own type.
  const asked = i18nService.tSSR(question.pickSelectionSubTitle)
  return (
    <View style={styles.choices}>
      {choices?.map(({_id, type, scoringResult, liveStatTitle}) => (
        <PlayerCard
          key={_id}
          playerImage={playerImage}
          shadow={scoringShadow(scoringResult)}
        >
          <Text style={styles.name}>{playerName(player) + period}</Text>
          <Text style={styles.text}>{gameLine(game)}</Text>
          <Text style={styles.text}>{[type, asked].join(' ')}</Text>
          <Text style={styles.text}>{i18nService.tSSR(liveStatTitle)}</Text>
        </PlayerCard>
      ))}
    </View>
  )
}
