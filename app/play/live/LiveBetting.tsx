/*
 * Shows the questions list in its live form, for the wagering type that is current in the store.
 */
import {res} from '@app/constants/res'
import {QuestionsList} from '@app/play/questions/QuestionsList'
import {useRedux} from '@app/store'
import {selectCurrentWageringType} from '@app/store/selectors'

export function LiveBetting() {
  return (
    <QuestionsList
      isLive
      playView={res.Play.views.live}
      wageringEntryType={useRedux(selectCurrentWageringType)}
    />
  )
}
