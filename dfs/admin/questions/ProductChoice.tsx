/*
 * Shows the products of a question's contest as a row of toggles and saves the chosen ones to the
 * question. A press on a toggle changes local state alone; the Save button sends the whole list,
 * not the difference. That button is disabled while an update is loading, and while the choice
 * holds the same products as the question, in whatever order.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import type {ContestRenderTypes} from '@dfs/enums/contests'
import {QuestionStatus} from '@dfs/enums/questions'
import {showNagAlert} from '@dfs/navigation/messages'
import {useSelected} from '@dfs/store'
import type {FantasyQuestion} from '@dfs/store/records'
import {selectContest} from '@dfs/store/selectors'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useUpdateQuestion} from '@dfs/useCases/admin/useUpdateQuestion'
import {useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {ScrollView, Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {whetherChosen} from '@platform/primitives/whetherChosen'
import xor from 'lodash/xor'
import {useState} from 'react'
import {View} from 'react-native'
import {ProductLogos} from './ProductLogos'
import {styles} from './styles'

/** In which of the contest's products a question is asked. */
export function ProductChoice({
  question,
  contestRenderType,
}: {
  question: FantasyQuestion
  contestRenderType: ContestRenderTypes
}) {
  const i18nService = useI18nService()
  const {updateQuestion, isLoading} = useUpdateQuestion()
  const {_id: questionId, contestId = '', status} = question
  // The server says null where it has none.
  const productIds = question.productIds ?? []
  // The toggles come from the contest in the store, not from the question; without that contest
  // the row is empty, though the Save button is still drawn.
  const contest = useSelected(selectContest, {contestId, contestRenderType})
  // Taken from the question on the first render only; a later change to the question alters what
  // Save compares with, not this choice.
  const [chosen, setChosen] = useState<readonly string[]>(productIds)

  // Adding is allowed in any status, removing only while the question is created; otherwise a
  // warning is shown and the choice stays as it was.
  const toggle = (product: string) => {
    if (!chosen.includes(product)) {
      setChosen([...chosen, product])
    } else if (status === QuestionStatus.created) {
      setChosen(chosen.filter(known => known !== product))
    } else {
      showNagAlert({
        type: 'warning',
        i18nKey: 'products.cantRemoveFromNonCreated',
      })
    }
  }
  // The key is built at run time and may have no text, so exists is asked first. Without a text
  // the identifier itself is shown, with a line break for each hyphen: north-league becomes north
  // above league.
  const labelOf = (product: string) => {
    const key = `products.${product}`
    return i18nService.exists({key})
      ? i18nService.t(key)
      : product.replaceAll('-', '\n')
  }
  return (
    <View style={styles.products}>
      <ScrollView horizontal contentContainerStyle={styles.choices}>
        {contest?.productIds?.map(product => {
          const isChosen = chosen.includes(product)
          const color = isChosen ? COLORS.PRIMARY_TEXT : COLORS.DISABLE
          return (
            <PressableOpacity
              key={product}
              {...whetherChosen(isChosen)}
              style={styles.product}
              onPress={() => toggle(product)}
            >
              <ProductLogos
                product={product}
                width={scaledWidth(50)}
                color={color}
              />
              <Text style={[styles.productName, {color}]}>
                {labelOf(product)}
              </Text>
            </PressableOpacity>
          )
        })}
      </ScrollView>
      <PrimaryButton
        text={'Save\n Product Ids '}
        disabled={isLoading || xor(chosen, productIds).length === 0}
        style={styles.save}
        onPress={() =>
          start(
            updateQuestion({
              contestId,
              questionId,
              questionUpdate: {productIds: chosen},
            }),
          )
        }
      />
    </View>
  )
}
