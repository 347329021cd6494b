/*
 * Shows the three limits a player can set and saves a change once it is confirmed. useLimits
 * supplies the held values and the save; each press goes through a popup, then through a shared
 * one-at-a-time runner, and ends in a message chosen by the outcome.
 */
import {ListFailure} from '@dfs/components/ListFailure/ListFailure'
import {tellError} from '@dfs/errors/tellError'
import {showNagAlert, showPopup} from '@dfs/navigation/messages'
import {useI18nService} from '@dfs/useCases/useService'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {
  depositLimits,
  entryFeeLimits,
  entryLimits,
  type LimitValue,
} from '../choices'
import {ResponsibleGamingLimitSelector} from '../ResponsibleGamingLimitSelector'
import {type LimitName, useLimits} from './useLimits'

const TEXTS = 'profile.responsibleGaming'

/**
 * Each row ties the name a limit is held and saved under to its text section and to the function
 * that builds its choices. The const assertion keeps the names literal, which lets them index the
 * held limits.
 */
const SECTIONS = [
  ['monthlyDepositRestriction', 'depositLimits', depositLimits],
  ['entryFeeLimit', 'entryFee', entryFeeLimits],
  ['contestEntryLimit', 'contestEntry', entryLimits],
] as const

/** What players may set against themselves. */
export function Limits() {
  const i18nService = useI18nService()
  const {held, retry, save} = useLimits()
  const {isBusy, run} = useOneAtATime()

  const send = async (name: LimitName, texts: string, limit: LimitValue) => {
    const outcome = await save(name, limit)
    if (outcome === 'saved') {
      showNagAlert({
        type: 'success',
        i18nKey: `${texts}.success`,
        additionalOptions: {value: limit ?? '--'},
      })
    } else if (outcome === 'unknown') {
      // The change may or may not have been made, so this claims neither success nor refusal.
      showNagAlert({type: 'error', i18nKey: `${TEXTS}.limitUnconfirmed`})
    } else {
      tellError(outcome.refusal)
    }
  }

  const confirm = (work: () => Promise<void>) =>
    showPopup({
      title: {i18nKey: `${TEXTS}.limitConfirmation.title`},
      content: {i18nKey: `${TEXTS}.limitConfirmation.description`},
      buttonAlignment: 'horizontal',
      buttons: [
        {type: 'secondary', text: {i18nKey: `${TEXTS}.doNotSave`}},
        {
          type: 'secondary',
          text: {i18nKey: `${TEXTS}.save`},
          // Only this button starts the work; the other has no handler, so pressing it sends
          // nothing.
          onPress: () => run(work),
        },
      ],
    })

  // Stands below the hooks because React needs them called in the same order on each render.
  if (held === 'failed') return <ListFailure onRetry={retry} />
  return SECTIONS.map(([name, section, choices]) => {
    const texts = `${TEXTS}.${section}`
    // Null stands both for limits still loading and for a limit that isn't set; isLoading below
    // tells the two apart.
    const value = held === 'loading' ? null : (held[name] ?? null)
    return (
      <ResponsibleGamingLimitSelector
        key={name}
        title={i18nService.t(`${texts}.title`)}
        description={i18nService.t(`${texts}.description`)}
        limitTitle={i18nService.t(`${TEXTS}.limitAmount`)}
        limits={choices(i18nService, value)}
        value={value}
        isLoading={held === 'loading' || isBusy}
        onPress={({limit}) => confirm(() => send(name, texts, limit))}
      />
    )
  })
}
