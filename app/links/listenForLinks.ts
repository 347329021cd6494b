import {batch, type GolfRootState, store} from '@app/store'
import {setInvite} from '@app/store/slices/invite'
import {
  setBranchCampaign,
  setBranchChannel,
  setReferredBy,
} from '@app/store/slices/onboarding'
import {
  type Attribution,
  advertisementOf,
  attributionNow,
  keepAttribution,
  referralOf,
} from '@dfs/useCases/attribution/linkAttribution'
import {start} from '@platform/async/start'
import {branch} from '@platform/branch'
import {session} from '@platform/session'
import {keep, recall} from '@platform/visit'
import {managers} from '@services/registry/managers'
import {openedLink} from './openedLink'

const BROUGHT = 'what links have brought'

type Brought = Pick<GolfRootState, 'invite' | 'onboarding'> & {
  link?: string
  /** For the fantasy library's own sign-up. */
  attribution: Attribution
}

function broughtNow(): Brought {
  const {invite, onboarding} = store.getState()
  return {
    link: openedLink.now()?.url,
    invite,
    onboarding,
    attribution: attributionNow(),
  }
}

function bringAgain({link, invite, onboarding, attribution}: Brought): void {
  batch(() => {
    store.dispatch(setInvite(invite))
    store.dispatch(setReferredBy(onboarding))
    store.dispatch(setBranchCampaign(onboarding))
    store.dispatch(setBranchChannel(onboarding))
  })
  keepAttribution(attribution)
  if (link) openedLink.waitFor(link)
}

/**
 * From the first script on. What links bring outlives a reload, though the address has
 * forgotten them, and waits for whoever needs it: golf, or the fantasy library, which may
 * come much later.
 */
export function listenForLinks(): void {
  // Golf's screens hear of each marketing link through it.
  managers.get('branchManager')
  branch.subscribe(({error, params}) => {
    if (error || !params || session.now()) return
    const attribution = referralOf(params) ?? advertisementOf(params)
    if (attribution) keepAttribution(attribution)
  })
  openedLink.listen()
  start(async () => {
    await session.open()
    const before = recall(BROUGHT) as Brought | undefined
    if (before) bringAgain(before)
    keep(BROUGHT, broughtNow)
  })
}
