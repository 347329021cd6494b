/*
 * Draws a matchup question as its title above a card for each rival, with picture, game, name,
 * live statistic and a shadow chosen by the scoring result. Empty places in the list of choices
 * are skipped.
 */
import {FixedShadow} from '@dfs/components/FixedShadow/FixedShadow'
import {PlayerImage} from '@dfs/components/PlayerImage/PlayerImage'
import type {
  MatchupChoice,
  MatchupVerification,
} from '@dfs/services/clientBackend/verification'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {gameLine, playerName} from './cardTexts'
import {scoringShadow} from './scoringShadow'
import {styles} from './styles'

export function MatchupQuestion({question}: {question: MatchupVerification}) {
  const i18nService = useI18nService()
  return (
    <View style={styles.choices}>
      <Text style={[styles.name, styles.centred]}>
        {i18nService.tSSR(question.pickSelectionTitle)}
      </Text>
      <View style={styles.rivals}>
        {question.choices?.map(
          choice => choice && <Rival key={choice._id} choice={choice} />,
        )}
      </View>
    </View>
  )
}

function Rival({choice}: {choice: MatchupChoice}) {
  const i18nService = useI18nService()
  const {playerImage, player, game, scoringResult, valueAdjustment} = choice
  // Brings its own leading space, as it is joined straight onto the name; a choice without a value
  // adjustment adds nothing, so no stray space follows the name.
  const adjustment = valueAdjustment
    ? ` ${i18nService.t('pickSelection.choiceInfo.valueAdjustment', {
        valueAdjustment,
        unit: '',
      })}`
    : ''
  // The picture's ratio repeats the 149 of its width, which makes it 89/149 of that width high.
  // Changing one number without the other changes the height.
  return (
    <FixedShadow style={[styles.rival, scoringShadow(scoringResult)]}>
      <PlayerImage
        {...playerImage}
        width={scaledWidth(149)}
        aspectRatio={149 / 89}
      />
      <Text style={[styles.text, styles.centred]}>{gameLine(game)}</Text>
      <Text style={[styles.name, styles.centred]}>
        {playerName(player) + adjustment}
      </Text>
      <Text style={[styles.text, styles.centred]}>
        {i18nService.tSSR(choice.liveStatTitle)}
      </Text>
    </FixedShadow>
  )
}
