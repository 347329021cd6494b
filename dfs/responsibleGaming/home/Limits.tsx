import {tellError} from '@dfs/errors/tellError'
import {showNagAlert, showPopup} from '@dfs/navigation/messages'
import {useStoreSelector} from '@dfs/store'
import {selectUserId} from '@dfs/store/selectors'
import {useFetchResponsibleGamingLimits} from '@dfs/useCases/limits/useFetchResponsibleGamingLimits'
import {useSetResponsibleGamingLimits} from '@dfs/useCases/limits/useSetResponsibleGamingLimits'
import {useI18nService} from '@dfs/useCases/useService'
import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {useEffect, useEffectEvent, useState} from 'react'
import {
  depositLimits,
  entryFeeLimits,
  entryLimits,
  type LimitValue,
} from '../choices'
import {ResponsibleGamingLimitSelector} from '../ResponsibleGamingLimitSelector'

const TEXTS = 'profile.responsibleGaming'

type Save = (picked: {limit: LimitValue}) => Promise<{error: unknown}>

const NONE = {
  monthlyDepositRestriction: null,
  entryFeeLimit: null,
  contestEntryLimit: null,
} as Record<
  'monthlyDepositRestriction' | 'entryFeeLimit' | 'contestEntryLimit',
  LimitValue
>

/** What players may set against themselves; the server judges each change. */
export function Limits() {
  const i18nService = useI18nService()
  const userId = useStoreSelector(selectUserId)
  const {fetchResponsibleGamingLimits} = useFetchResponsibleGamingLimits()
  const save = useSetResponsibleGamingLimits()
  const latest = useLatest()
  const {isBusy, run} = useOneAtATime()
  const [isLoading, setIsLoading] = useState(true)
  const [held, setHeld] = useState(NONE)

  const load = useEffectEvent(async () => {
    setIsLoading(true)
    const answer = await latest(fetchResponsibleGamingLimits)
    if (!answer) return
    setIsLoading(false)
    if (answer.error) {
      tellError(answer.error)
      return
    }
    setHeld({
      monthlyDepositRestriction: answer.monthlyDepositRestriction ?? null,
      entryFeeLimit: answer.entryFeeLimit ?? null,
      contestEntryLimit: answer.contestEntryLimit ?? null,
    })
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: another player has other limits
  useEffect(() => start(load()), [userId])

  const send = async (name: string, limit: LimitValue, set: Save) => {
    const {error} = await set({limit})
    if (error) {
      tellError(error)
      return
    }
    showNagAlert({
      type: 'success',
      i18nKey: `${TEXTS}.${name}.success`,
      additionalOptions: {value: limit ?? '--'},
    })
  }

  const confirm = (name: string, set: Save) => (picked: {limit: LimitValue}) =>
    showPopup({
      title: {i18nKey: `${TEXTS}.limitConfirmation.title`},
      content: {i18nKey: `${TEXTS}.limitConfirmation.description`},
      buttonAlignment: 'horizontal',
      buttons: [
        {type: 'secondary', text: {i18nKey: `${TEXTS}.doNotSave`}},
        {
          type: 'secondary',
          text: {i18nKey: `${TEXTS}.save`},
          onPress: () => run(() => send(name, picked.limit, set)),
        },
      ],
    })

  const section = (name: string, set: Save) => ({
    title: i18nService.t(`${TEXTS}.${name}.title`),
    description: i18nService.t(`${TEXTS}.${name}.description`),
    limitTitle: i18nService.t(`${TEXTS}.limitAmount`),
    isLoading: isLoading || isBusy,
    onPress: confirm(name, set),
  })

  return (
    <>
      <ResponsibleGamingLimitSelector
        {...section('depositLimits', save.setMonthlyDepositRestrictions)}
        limits={depositLimits(i18nService)}
        value={held.monthlyDepositRestriction}
      />
      <ResponsibleGamingLimitSelector
        {...section('entryFee', save.setEntryFeeLimit)}
        limits={entryFeeLimits(i18nService)}
        value={held.entryFeeLimit}
      />
      <ResponsibleGamingLimitSelector
        {...section('contestEntry', save.setContestEntryLimitForUser)}
        limits={entryLimits(i18nService)}
        value={held.contestEntryLimit}
      />
    </>
  )
}
