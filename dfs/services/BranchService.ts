import {start} from '@platform/async/start'
import {branch, type LinkParameters} from '@platform/branch'
import {links} from '@platform/links'

/** True when it has dealt with the link. */
export type LinkHandler = (link: {
  params: LinkParameters
}) => boolean | Promise<boolean>

const START_WAIT_MS = 7500

/** Marketing links that open the fantasy library. */
export class BranchService {
  /** Offers each clicked link to the handlers in turn, until one deals with it. */
  subscribe(handlers: readonly LinkHandler[]): () => void {
    branch.setStartWait(START_WAIT_MS)
    return branch.subscribe(({error, params}) => {
      if (error || !params?.['+clicked_branch_link']) return
      start(async () => {
        for (const handle of handlers) {
          if (await handle({params})) return
        }
      })
    })
  }

  /** Hands over the link that opened the app, and returns it. */
  async handleInitialBranchURL(): Promise<string | undefined> {
    const url = await links.getInitialURL()
    if (!url) return undefined
    branch.openURL(url)
    return url
  }
}
