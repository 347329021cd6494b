import {configNow} from '@app/config/configNow'
import {isFilteredString} from '@app/domain/reading'
import {reloadRoyaleCards} from '@app/loading/cardReloads'
import {readOwnEntries} from '@app/loading/readOwnEntries'
import {store, useGolfDispatch} from '@app/store'
import {registerForPeltoRoyaleGroups as query} from '@app/store/documents/royale'
import {selectUserId} from '@app/store/selectors'
import {addEntry} from '@app/store/slices/entries'
import {start} from '@platform/async/start'
import {within} from '@platform/async/within'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import type {GolfEntry} from '@services/shared/records'
import {useRef} from 'react'

type Registration = {code?: string; createdEntry?: GolfEntry}

/** What came of it: the server's own answer, or the code of its refusal. */
async function register(
  groupId: string,
  contestId: string | undefined,
): Promise<Registration | undefined> {
  const {data, error} = await managers
    .get('networkingManager')
    .graphQL<{registerForPeltoRoyaleGroups?: Registration}>({
      url: configNow()?.defaults?.urls?.clientBackend ?? '',
      data: {
        query,
        operationName: 'registerForPeltoRoyaleGroups',
        variables: {inputs: {contestId, groupIds: [groupId]}},
      },
    })
  if (error) return error.errorCode ? {code: error.errorCode} : undefined
  return data?.registerForPeltoRoyaleGroups
}

const LONGEST_LOOK_MS = 5000

/** The entry of a place whose answer got lost, now or at an earlier press. */
async function findPlace(
  groupId: string,
  contestId: string | undefined,
): Promise<GolfEntry | undefined> {
  const userId = selectUserId(store.getState())
  if (!userId || !contestId) return
  const reading = readOwnEntries({userId, contestId})
  const entries = await within(LONGEST_LOOK_MS, reading).catch(() => [])
  return entries.find(({groupIds}) => groupIds?.includes(groupId))
}

/** Takes a place in a royale, once for each card. */
export function useRoyaleRegistration({
  groupId,
  contestId,
}: {
  groupId: string
  contestId: string | undefined
}) {
  const dispatch = useGolfDispatch()
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const hasPlace = useRef(false)

  /** Whether the player has a place now. The player is told of a refusal. */
  const reserve = async (): Promise<boolean> => {
    const answer = await register(groupId, contestId).catch(() => undefined)
    const isRefused = !answer || !!answer.code
    const entry = isRefused
      ? await findPlace(groupId, contestId)
      : answer.createdEntry
    if (isRefused && !entry) {
      if (answer?.code) {
        togglePopup(true, i18n.getErrorMessage({errorCode: answer.code}))
      }
      return false
    }
    hasPlace.current = true
    if (entry) dispatch(addEntry({entry}))
    start(dispatch(reloadRoyaleCards()))
    return true
  }

  return {
    /** For a royale that runs: the player goes on to it. */
    reserveToPlay: async () =>
      hasPlace.current || !isFilteredString(groupId) || (await reserve()),

    /** For one that is still to come. */
    async reserveAhead(): Promise<void> {
      if (hasPlace.current || !isFilteredString(groupId)) return
      if (!(await reserve())) return
      togglePopup(true, {
        title: i18n.t('lobby.home.tarnelLive.reserveSuccessTitle'),
        body: i18n.t('lobby.home.tarnelLive.reserveSuccessBody'),
        okButtonLabel: i18n.t('lobby.home.tarnelLive.reserveSuccessConfirm'),
      })
    },
  }
}
