import {batch, type GolfRootState, store} from '@app/store'
import {setInvite} from '@app/store/slices/invite'
import {
  setBranchCampaign,
  setBranchChannel,
  setReferredBy,
} from '@app/store/slices/onboarding'
import {keep, recall} from '@platform/visit'
import {useEffect} from 'react'

const LINK = 'golf visitor’s link'

type Brought = Pick<GolfRootState, 'invite' | 'onboarding'>

/** What a link has brought a visitor outlives a reload, though the address has forgotten it. */
export function useKeptLink(): void {
  useEffect(() => {
    const kept = recall(LINK) as Brought | undefined
    if (kept) {
      batch(() => {
        store.dispatch(setInvite(kept.invite))
        store.dispatch(setReferredBy(kept.onboarding))
        store.dispatch(setBranchCampaign(kept.onboarding))
        store.dispatch(setBranchChannel(kept.onboarding))
      })
    }
    // Also while the fantasy onboarding stands in the place of golf's.
    keep(LINK, (): Brought => {
      const {invite, onboarding} = store.getState()
      return {invite, onboarding}
    })
  }, [])
}
