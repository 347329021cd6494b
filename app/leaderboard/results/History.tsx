/*
 * Turns the pages of an entry's wagers into one list of rows, and keeps reading while the latest
 * page adds nothing to it. `useMyResults` supplies the pages and the state of the paging, and
 * `renderSelectionList` makes the rows of each page. Until there is a row, the state of the read
 * or a message takes the place of the list; after that, scrolling to the end asks for more.
 */
import {usePlayers} from '@app/bets/data/usePlayers'
import {emptyList, wagerList} from '@app/bets/wagers/wagerList'
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import type {Opened} from '@app/navigation/routes'
import {panel} from '@app/theme/look'
import {MissingContent} from '@app/ui/MissingContent'
import {OnceRead} from '@app/ui/OnceRead'
import {PageFooter} from '@app/ui/PageFooter'
import {UnderlinedTitle} from '@app/ui/UnderlinedTitle'
import {List} from '@platform/list'
import {useI18n} from '@services/i18n/useI18n'
import {useEffect, useMemo} from 'react'
import {View} from 'react-native'
import type {ResultParams} from './ResultScreen'
import {renderSelectionList} from './renderSelectionList'
import {useMyResults} from './useMyResults'

/** The player's settled picks in a finished contest. */
export function History({route}: Opened<ResultParams>) {
  const i18n = useI18n()
  const config = useConfig()
  const {entryId = '', contestId = ''} = route.params
  const count =
    config?.defaults?.settings?.wagerPaginationCount ?? res.Pagination.Wagers
  const {pages, ...list} = useMyResults({entryId, contestId, count})
  const {players} = usePlayers()
  // Each page is rendered on its own, since the check below has to know whether the last one gave
  // rows.
  const shown = useMemo(() => {
    const given = {players, config, i18n}
    return pages.map(page => renderSelectionList({...page, ...given}))
  }, [pages, players, config, i18n])
  // Pages with the ids a, b and then b, c give a, b, c, with the second page's b in the middle.
  const rows = useMemo(
    // A wager that came twice keeps its place and shows its newer copy.
    () => [...new Map(shown.flat().map(row => [row.id, row])).values()],
    [shown],
  )

  // A page of open or canceled wagers shows nothing, and so no scrolling brings the next one.
  const {hasMore, hasFailed, readMore} = list
  const isEmpty = rows.length === 0
  // Before the first page `shown.at(-1)` is undefined, so this is false and nothing is asked
  // twice. A failure ends it too, or the loading state below would cover the failure.
  const mustGoOn = shown.at(-1)?.length === 0 && hasMore && !hasFailed
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each page
  useEffect(() => {
    // When one empty page follows another, `mustGoOn` stays true, and only the new `pages.length`
    // runs this again.
    if (mustGoOn) readMore()
  }, [mustGoOn, pages.length])

  if (isEmpty) {
    return (
      <OnceRead of={{...list, isLoading: list.isLoading || mustGoOn}}>
        <MissingContent
          {...emptyList}
          message={i18n.t('profile.myEntries.noPastResults')}
        />
      </OnceRead>
    )
  }
  return (
    <View style={panel.page}>
      <UnderlinedTitle
        containerStyle={{paddingTop: 12}}
        title={i18n.t('profile.historyTitle')}
      />
      <List
        rows={rows}
        {...wagerList}
        footer={<PageFooter {...list} />}
        onEndReached={readMore}
      />
    </View>
  )
}
