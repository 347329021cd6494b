/*
 * Gets a league's public invite through sendOnce, which is handed a way to create it, a way to
 * read the answer and a way to look for one that exists.
 */
import {res} from '@app/constants/res'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {GroupInvite} from '@services/shared/records'
import {type Sent, sendOnce} from '@services/shared/sendOnce'
import isEmpty from 'lodash/isEmpty'

const type = res.Groups.Invite.Public

/** The invite that everybody of a league passes on; a league gets only one. */
export function publicInvite(
  groupId: string,
): Promise<Sent<GroupInvite> | undefined> {
  const userManager = managers.get('userManager')
  return sendOnce<GroupInvite, GroupInvite>({
    what: ['invite', {groupId}],
    send: () => userManager.createGroupInvite({type, groupId}),
    // An empty answer counts as no result, so no invite without a code is passed on.
    resultIn: invite => (isEmpty(invite) ? undefined : (invite as GroupInvite)),
    // Gives undefined when the league has no public invite.
    look: async () => {
      const asked = userManager.getGroupInvites({groupId, type})
      return (await answered(asked)).invites?.[0]
    },
  })
}
