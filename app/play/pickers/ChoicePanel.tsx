import {WageringSlider} from '@app/play/wager/WageringSlider'
import type {GolfQuestion} from '@services/shared/records'
import {useState} from 'react'
import {Collapsible} from './Collapsible'
import {usePicking} from './picking'

type ChoicePanelProps = {
  question: GolfQuestion
  /** Open while one of these is chosen. */
  choiceIds: readonly string[]
  rowKey: string
}

/** Where the stake is set, under whatever offers the choice. */
export function ChoicePanel({question, choiceIds, rowKey}: ChoicePanelProps) {
  const {balance, selectedChoiceId, setSelectedChoiceId, adjustScroll} =
    usePicking()
  const isOpen = !!selectedChoiceId && choiceIds.includes(selectedChoiceId)
  // While it closes it still shows what it was opened for.
  const [shownId, setShownId] = useState(selectedChoiceId)
  if (isOpen && shownId !== selectedChoiceId) setShownId(selectedChoiceId)
  const choice = question.choices?.find(({_id}) => _id === shownId)

  return (
    <Collapsible
      isOpen={isOpen}
      onEnd={() => {
        // Else the row that was opened instead comes into view.
        if (isOpen || !selectedChoiceId) adjustScroll(rowKey)
      }}
    >
      <WageringSlider
        balance={balance}
        choiceId={choice?._id}
        odds={choice?.choiceData?.odds}
        questionId={question._id}
        onSubmitted={placed =>
          setSelectedChoiceId(chosen =>
            chosen === placed ? undefined : chosen,
          )
        }
      />
    </Collapsible>
  )
}
