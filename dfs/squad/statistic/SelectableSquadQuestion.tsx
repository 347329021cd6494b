/*
 * Draws one row of the player list: the pressable player, the icons for administrators on the
 * global product, and the question management beside them. Whether the player is picked comes from
 * the store and not from a prop, so a press travels through selectChoice to the store and comes
 * back as a changed look.
 */
import {QuestionManagement} from '@dfs/admin/questions/QuestionManagement'
import {FixedShadow} from '@dfs/components/FixedShadow/FixedShadow'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {productId} from '@dfs/enums/productId'
import {Products} from '@dfs/enums/products'
import {useSelected} from '@dfs/store'
import type {FantasyQuestion} from '@dfs/store/records'
import {selectSquadQuestionAnswer} from '@dfs/store/selectors'
import {useMakeSquadSelection} from '@dfs/useCases/squad/useMakeSquadSelection'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {whetherChosen} from '@platform/primitives/whetherChosen'
import {memo} from 'react'
import {View} from 'react-native'
import {AdminIcons} from './AdminIcons'
import {SquadQuestion} from './SquadQuestion'
import {styles} from './styles'

/** Administrators look at players there; they don't pick them. */
const isGlobal = productId === Products.global

/** A player, and whether they are in the squad. A press changes that. */
export const SelectableSquadQuestion = memo(function SelectableSquadQuestion({
  question,
  contestId,
}: {
  question: FantasyQuestion
  contestId: string
}) {
  const questionId = question._id
  // A stored answer of any kind counts as picked. Because the row subscribes to its own answer, it
  // is drawn again after a pick even though memo sees the same props.
  const isSelected = !!useSelected(selectSquadQuestionAnswer, {
    contestId,
    questionId,
  })
  // On the global product the press is disabled unless the player is already picked, so a pick
  // that exists there can still be pressed but a new one can't be begun.
  const {selectChoice} = useMakeSquadSelection({contestId, question})
  return (
    <View style={styles.row}>
      <PressableOpacity
        {...whetherChosen(isSelected)}
        disabled={isGlobal && !isSelected}
        visualDisable={false}
        onPress={selectChoice}
      >
        <FixedShadow style={[styles.player, isSelected && styles.picked]}>
          <SquadQuestion question={question} isSelected={isSelected} />
        </FixedShadow>
      </PressableOpacity>
      {isGlobal && <AdminIcons question={question} contestId={contestId} />}
      <QuestionManagement
        // Another question's choice of products must not stay in a row that is reused.
        key={questionId}
        question={question}
        contestRenderType={ContestRenderTypes.squad}
      />
    </View>
  )
})
