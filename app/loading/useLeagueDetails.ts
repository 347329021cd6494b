/*
 * Starts the reads for leagues that haven't been seen yet, and remembers them so that a changed
 * list doesn't load the old ones again.
 */
import {useConfig} from '@app/config/useConfig'
import {groupsOf} from '@app/domain/groups'
import {useRedux} from '@app/store'
import {selectNonPeltoRoyaleLeagues} from '@app/store/selectors'
import {start} from '@platform/async/start'
import {readNow} from '@platform/reads/readNow'
import {useEffect, useState} from 'react'
import {leagueContents, standings} from './leagueDetails'

/** Loads matchups, members and standings of each league once it is known; a royale has none. */
export function useLeagueDetails(): void {
  const hasAddress = !!useConfig()?.defaults?.urls?.graphql
  const leagues = useRedux(selectNonPeltoRoyaleLeagues)
  // One set for the component's whole life; adding to it causes no render.
  const [loaded] = useState(() => new Set<string>())

  useEffect(() => {
    // Leaves before any id is noted, so leagues known earlier are loaded once the address is
    // there.
    if (!hasAddress) return
    const groupIds = groupsOf(leagues)
      .map(({_id}) => _id)
      .filter(id => !loaded.has(id))
    if (groupIds.length === 0) return
    start(readNow(leagueContents(groupIds)))
    for (const id of groupIds) {
      // Noted when the read starts, not when it ends. If the list grows from A to A and B, only B
      // is read.
      loaded.add(id)
      start(readNow(standings(id)))
    }
  }, [hasAddress, leagues, loaded])
}
