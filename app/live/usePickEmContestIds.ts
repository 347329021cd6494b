import {ContestTypeVariant} from '@app/constants/variants'
import {start} from '@platform/async/start'
import {managers} from '@services/registry/managers'
import {useEffect, useState} from 'react'

const FIRST_PAUSE_MS = 1000
const LONGEST_PAUSE_MS = 60_000

async function fetchPickEmContestIds(): Promise<string[]> {
  const {contests, error} = await managers
    .get('contestManager')
    .getContests({statuses: ['active', 'upcoming'], apiVersion: 'v4'})
  if (error) throw new Error(`No contests: ${error.errorCode}`)
  return (contests ?? [])
    .filter(({type}) => type === ContestTypeVariant.pickEm)
    .map(({_id}) => _id)
}

/**
 * The pick'em contests of this run, read once. At a cold start the first read
 * comes too early; `isReady` says when further ones can succeed.
 */
export function usePickEmContestIds(isReady: boolean): string[] {
  const [contestIds, setContestIds] = useState<string[]>()

  useEffect(() => {
    if (contestIds) return
    let isOver = false
    let timer: ReturnType<typeof setTimeout> | undefined

    async function read(pause: number): Promise<void> {
      try {
        const found = await fetchPickEmContestIds()
        if (!isOver) setContestIds(found)
      } catch {
        if (isOver || !isReady) return
        const next = Math.min(2 * pause, LONGEST_PAUSE_MS)
        timer = setTimeout(() => start(read(next)), pause)
      }
    }

    start(read(FIRST_PAUSE_MS))
    return () => {
      isOver = true
      clearTimeout(timer)
    }
  }, [contestIds, isReady])

  return contestIds ?? NONE
}

const NONE: string[] = []
