import {start} from '@platform/async/start'
import {links} from '@platform/links'
import {makeListeners} from '@platform/listeners/makeListeners'
import {session} from '@platform/session'
import {withoutSecrets} from '@services/branch/withoutSecrets'
import {showVisitor} from './fantasyLinks'

export type OpenedLink = {
  url: string
  /** Golf's navigator shows players by itself where a golf link leads. */
  isForNavigator: boolean
}

/** In milliseconds. By then the server has said whether the player's session still holds. */
const CERTAIN = 30_000

/** The last of the app's own links, until it is followed. */
let opened: OpenedLink | undefined
const NONE = {url: '', at: Number.NEGATIVE_INFINITY}
let followed = NONE
const changes = makeListeners()

let tellOpen = () => {}
const golfIsOpen = new Promise<void>(resolve => {
  tellOpen = resolve
})

function put(next: OpenedLink | undefined): void {
  opened = next
  changes.tell()
}

const waitFor = (url: string | undefined) =>
  put(url ? {url, isForNavigator: false} : undefined)

async function arrive(address: string): Promise<void> {
  await session.open()
  // A reload's memory is no place for what may open an account.
  const url = withoutSecrets(address)
  const link = {url, isForNavigator: !!session.now()}
  put(link)
  await golfIsOpen
  // The rest of it waits until they are in.
  if (opened === link && !session.now() && showVisitor(url)) put(undefined)
}

/** Whoever follows the link may come much later than it does. */
export const openedLink = {
  now: () => opened,
  onChange: changes.add,

  listen(): void {
    start(async () => {
      const url = await links.getInitialURL()
      if (url) await arrive(url)
    })
    links.onEveryURL(({url}) => start(arrive(url)))
  },

  /** After a reload, which has thrown the player off the way. */
  waitFor,

  /** Golf's first screen is there, and no forced update stands over it. */
  showVisitors: () => tellOpen(),

  hasLed(link: OpenedLink): void {
    if (opened !== link) return
    followed = {url: link.url, at: Date.now()}
    put(undefined)
  },

  /** Whose session the server has ended didn't get to see much of it. */
  playerLeaves(isLost: boolean): void {
    const isNew = Date.now() - followed.at < CERTAIN
    const url = opened?.url ?? (isNew ? followed.url : undefined)
    // The next player's session may be lost as soon.
    followed = NONE
    waitFor(isLost ? url : undefined)
  },
}
