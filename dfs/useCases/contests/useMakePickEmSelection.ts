/*
 * Turns a tap on a choice into a change of the stored picks. A player without an access token gets
 * a modal instead. Otherwise planPick decides from the current picks and the leg limit whether the
 * tap is refused, takes a pick back or adds one, perhaps at the cost of others. Additions and
 * swaps reach the store in one batch, and an alert about swapped picks follows.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {legLimit} from '@dfs/contests/legLimit'
import {planPick} from '@dfs/contests/planPick'
import {removePick} from '@dfs/contests/removePick'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {Products} from '@dfs/enums/products'
import {showNagAlert} from '@dfs/navigation/messages'
import {openModalV2} from '@dfs/navigation/modals'
import {Product} from '@dfs/setup/Product'
import {batch, store} from '@dfs/store'
import {selectAccessToken, selectContest} from '@dfs/store/selectors'
import {picksOf} from '@dfs/store/selectors/picks'
import {
  addChoiceMultipliers,
  addSelection,
  type ContestView,
  clearChoiceMultipliers,
} from '@dfs/store/slices/pickEm'
import {pulse} from '@platform/haptics'
import {useCallback} from 'react'

const rules = Product.select({
  [Products.ostrel]: NAVIGATION_SCREENS.ONBOARDING.WELCOME_MODAL,
  default: NAVIGATION_SCREENS.MULTI_LINE.RULES,
})

function refuse(reason: string): void {
  showNagAlert({
    type: 'error',
    i18nKey: `pickSelection.errors.${reason}`,
    autoDismiss: true,
  })
}

/**
 * A promo swap goes before the wheel wording: its alert has no count and stays until it is
 * dismissed.
 */
function tellSwap(isWheel: boolean, isPromoSwap: boolean, count: number): void {
  const swapped = isWheel ? 'questionSwappedWheels' : 'questionSwapped'
  showNagAlert(
    isPromoSwap
      ? {
          type: 'info',
          i18nKey: 'pickSelection.promoSwapped',
          autoDismiss: false,
        }
      : {
          type: 'info',
          i18nKey: `pickSelection.${swapped}`,
          additionalOptions: {count},
          autoDismiss: true,
        },
  )
}

type Choice = {
  choiceId: string
  /** Claimed beside the row's own keys. */
  additionalKeys?: readonly string[]
  multiplier?: number
}

/** Picks a choice of one question, changes the pick or takes it back. */
export function useMakePickEmSelection({
  contestId,
  contestRenderType,
  questionId,
  sportdataKeys,
  selectionData,
}: ContestView & {
  questionId: string
  /** What only one pick of an entry may claim. */
  sportdataKeys: readonly string[]
  selectionData?: unknown
}) {
  const selectChoice = useCallback(
    ({choiceId, additionalKeys = [], multiplier}: Choice): void => {
      const contest = {contestId, contestRenderType}
      const isWheel = contestRenderType === ContestRenderTypes.wheels
      // Read at the tap, not at render, so a second quick tap sees what the first one changed.
      const state = store.getState()
      if (!selectAccessToken(state)) {
        const screen = isWheel ? NAVIGATION_SCREENS.WHEELS.FTUE_MODAL : rules
        openModalV2({screen, props: {contestId}})
        return
      }

      // The choice's additional keys count as claimed too, both in the plan and in the stored
      // pick.
      const keys = [...sportdataKeys, ...additionalKeys]
      const picks = picksOf(state, contest) ?? {}
      const plan = planPick(
        picks,
        {questionId, choiceId, keys},
        legLimit(selectContest(contest)(state), contest, picks.prizeType),
      )
      if (plan.kind === 'refuse') {
        refuse(plan.reason)
        return
      }
      if (plan.kind === 'remove') {
        pulse('impactLight')
        removePick(contest, questionId, keys)
        return
      }
      pulse('impactMedium')
      batch(() => {
        // Picks that give way leave before the new one comes in, so the store doesn't hold more
        // than planned.
        for (const id of plan.swapped) removePick(contest, id, keys)
        store.dispatch(
          addSelection({
            ...contest,
            questionId,
            choiceId,
            selectionData,
            sportdataKeys: keys,
          }),
        )
        // A missing multiplier, or 0, isn't stored. useGetMultiLineMultipliers counts the stored
        // ones, so it may then hold back its quote.
        if (multiplier) {
          const multipliers = {[choiceId]: multiplier}
          store.dispatch(addChoiceMultipliers({...contest, multipliers}))
        }
        // These picks were read before the batch, so this is still the old choice. Going from
        // 'over' to 'under' drops the multiplier of 'over'; if it stayed, one question would count
        // twice there.
        const replaced = picks.selections?.[questionId]
        if (replaced) {
          store.dispatch(
            clearChoiceMultipliers({...contest, choiceId: replaced}),
          )
        }
      })
      const {swapped, isPromoSwap} = plan
      if (swapped.length > 0) tellSwap(isWheel, isPromoSwap, swapped.length)
    },
    [contestId, contestRenderType, questionId, sportdataKeys, selectionData],
  )
  return {selectChoice}
}
