/*
 * Turns the question groups of a league into flat rows and shows them in one list. useListFilters
 * supplies the filters twice: shown picks the groups and header drives the controls above the
 * rows. The groups become header and question rows through chooseGroups and sectionRows, and
 * renderRow draws either kind. Scrolling to the top is asked for from outside through scrollKey.
 */
import {SearchEmpty} from '@dfs/components/QuestionSearch/SearchEmpty'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {productId} from '@dfs/enums/productId'
import {Products} from '@dfs/enums/products'
import type {QuestionStatus} from '@dfs/enums/questions'
import type {
  ContestAdvertisement,
  LeagueSection,
} from '@dfs/services/clientBackend/multiLine'
import {useSelected} from '@dfs/store'
import {selectPickEmSelections} from '@dfs/store/selectors'
import type {ContestView} from '@dfs/store/slices/pickEm'
import {scaledWidth} from '@dfs/styles/size'
import {List, type ListHandle, type ScrollPlace} from '@platform/list'
import {memo, useCallback, useEffect, useMemo, useRef} from 'react'
import {View} from 'react-native'
import {MultiLineQuestion} from '../question/MultiLineQuestion'
import {rowHeight} from '../question/rowHeight'
import {ListHeaderComponent} from './ListHeaderComponent'
import {MultiLineGroupManagemnt} from './MultiLineGroupManagemnt'
import {OverUnderSectionHeader} from './OverUnderSectionHeader'
import {chooseGroups, type SectionRow, sectionRows} from './sectionRows'
import {styles} from './styles'
import {useListFilters} from './useListFilters'

/**
 * Settles three things below: single choice of a game, refreshing by the list, and the
 * administrator's tools.
 */
const isGlobal = productId === Products.global

type Props = Pick<
  LeagueSection,
  'qG' | 'gameFilters' | 'league' | 'periodClassifier'
> & {
  contestId: string
  contestRenderType: ContestRenderTypes
  questionStatus: QuestionStatus
  contestAdvertisement?: ContestAdvertisement
  /**
   * This list's own page number, compared with the one in scrollKey.
   */
  sectionIndex: number
  /** "2-1700000000000" sends the list of page 2 to its top, anew for each time. */
  scrollKey: string
  /** Space above the rows, for what lies over the list. */
  topSpace: number
  handleScroll?: (place: ScrollPlace) => void
  onRefresh: () => void
}

/** All questions of one league and period. */
export const MultiLineSection = memo(function MultiLineSection({
  qG,
  gameFilters,
  league,
  periodClassifier,
  contestId,
  contestRenderType,
  questionStatus,
  contestAdvertisement,
  sectionIndex,
  scrollKey,
  topSpace,
  handleScroll,
  onRefresh,
}: Props) {
  const {shown, choice, header} = useListFilters(gameFilters, {
    isSingle: isGlobal,
  })
  const list = useRef<ListHandle>(null)

  // Filtering and flattening are memoised one after the other, so a render for another reason,
  // such as a new topSpace, hands the list the same rows.
  const groups = useMemo(() => chooseGroups(qG, shown), [qG, shown])
  const rows = useMemo(() => sectionRows(groups), [groups])

  useEffect(() => {
    // parseInt stops at the hyphen, so "2-1700000000000" gives 2 and other pages ignore it. The
    // effect depends on the whole key: a later time for the same page makes a new string and
    // scrolls again.
    if (scrollKey && Number.parseInt(scrollKey, 10) === sectionIndex) {
      list.current?.scrollToTop()
    }
  }, [scrollKey, sectionIndex])

  // Keeps its identity until the contest or the status changes, so the list is not given a new row
  // renderer on every render.
  const renderRow = useCallback(
    (row: SectionRow) =>
      row.type === 'sectionHeader' ? (
        <OverUnderSectionHeader hidePromoHeader section={row.section} />
      ) : (
        <View style={styles.row}>
          <MultiLineQuestion
            section={row.section}
            question={row.question}
            isLastItem={row.isLastItem}
            promoSection={row.promoSection}
            contestId={contestId}
            contestRenderType={contestRenderType}
            status={questionStatus}
          />
        </View>
      ),
    [contestId, contestRenderType, questionStatus],
  )

  // Header, notice and footer are handed to the list, not placed around it. The notice for an
  // empty result names the term in shown, the one the rows were filtered by. The tools for a group
  // appear in the global product and for the multiLine render type alone, and they follow the game
  // selected in the header.
  return (
    <List
      ref={list}
      rows={rows}
      rowKey={rowKey}
      rowType={rowType}
      renderRow={renderRow}
      estimatedRowSize={rowHeight(periodClassifier)}
      onScroll={handleScroll}
      onRefresh={isGlobal ? onRefresh : undefined}
      choice={choice}
      contentStyle={{paddingTop: topSpace}}
      header={
        <>
          <ListHeaderComponent
            {...header}
            gameFilters={gameFilters}
            league={league}
            periodClassifier={periodClassifier}
            contestAdvertisement={contestAdvertisement}
          />
          {isGlobal && contestRenderType === ContestRenderTypes.multiLine && (
            <MultiLineGroupManagemnt
              contestId={contestId}
              gameFilters={gameFilters}
              selectedFilters={header.selectedFilters}
              questionStatus={questionStatus}
            />
          )}
        </>
      }
      empty={<SearchEmpty searchTerm={shown.searchTerm} />}
      footer={
        <Footer contestId={contestId} contestRenderType={contestRenderType} />
      }
    />
  )
})

/**
 * Defined outside the component, so the list gets the same functions each time.
 */
const rowKey = ({key}: SectionRow) => key
const rowType = ({type}: SectionRow) => type

/** Keeps the last rows clear of the bar that floats over them once there is a pick. */
function Footer(contest: ContestView) {
  // Read here and not in MultiLineSection, so the first pick changes the footer without rendering
  // the whole section again.
  const hasPicks = useSelected(selectHasPicks, contest)
  return <View style={{height: scaledWidth(hasPicks ? 80 : 16)}} />
}

/**
 * Reduces the picks to a yes or no: going from one pick to two leaves the result true, and the
 * height stays as it is. Missing selections count as no picks.
 */
const selectHasPicks =
  (contest: ContestView) =>
  (state: Parameters<ReturnType<typeof selectPickEmSelections>>[0]) =>
    Object.keys(selectPickEmSelections(contest)(state) ?? {}).length > 0
