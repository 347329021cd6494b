import {useEffect} from 'react'
import {useBranchInviteLink} from './useBranchInviteLink'
import {useBranchSubscription} from './useBranchSubscription'

/** An invite that is opened while somebody plays joins the league at once. */
export function useInviteLinks(): void {
  const {branchInviteCallback} = useBranchInviteLink()
  const subscribe = useBranchSubscription([branchInviteCallback])
  useEffect(() => subscribe(), [subscribe])
}
