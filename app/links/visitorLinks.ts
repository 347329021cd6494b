import {start} from '@platform/async/start'
import {links} from '@platform/links'
import {session} from '@platform/session'
import {keep, recall} from '@platform/visit'
import {showVisitor} from './fantasyLinks'

const WAITING = 'link for players'

/** What a visitor has opened and only players may see. */
let waiting: string | undefined

let isLaunchLinkTaken = false

/** The link that opened the app, for whoever comes first and for nobody after them. */
export async function takeLaunchLink(): Promise<string | null> {
  if (isLaunchLinkTaken) return null
  isLaunchLinkTaken = true
  return links.getInitialURL()
}

/** For the visitor who has become a player. */
export function takeWaitingLink(): string | undefined {
  const link = waiting
  waiting = undefined
  return link
}

/** Players' links are followed by the home screen, which a visitor doesn't see. */
export function followVisitorLinks(): () => void {
  const follow = (url: string | null) => {
    if (url && !session.now() && !showVisitor(url)) waiting = url
  }
  waiting ??= recall(WAITING) as string | undefined
  keep(WAITING, () => waiting)
  if (!session.now()) start(takeLaunchLink().then(follow))
  return links.onEveryURL(({url}) => follow(url))
}
