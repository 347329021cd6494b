import {batch} from '../store/store'

/** Puts an answer into the store. */
export type Landing = () => void

/** What belongs together is shown at once: half of it would tell what isn't so. */
export async function land(...reads: Promise<Landing>[]): Promise<void> {
  const landings = await Promise.all(reads)
  batch(() => {
    for (const put of landings) put()
  })
}
