// No screen uses it.

import {SearchEmpty} from '@dfs/components/QuestionSearch/SearchEmpty'
import {EverGreenSectionTypes} from '@dfs/enums/pickSelection'
import type {
  LeagueSection,
  MinimalQuestion,
} from '@dfs/services/clientBackend/multiLine'
import {SectionedList} from '@platform/list'
import {useMemo} from 'react'
import {View} from 'react-native'
import {EmptySection} from './EmptySection'
import {styles} from './groupStyles'
import {ListHeaderComponent} from './ListHeaderComponent'
import {OverUnderSectionHeader} from './OverUnderSectionHeader'
import {chooseGroups, type PlayerSection} from './sectionRows'
import {useListFilters} from './useListFilters'

/**
 * The full list of questions travels under its own name, apart from the `q` that a pick carries,
 * and is renamed to `q` below because chooseGroups filters that field.
 */
type Group = PlayerSection & {fullQuestions: MinimalQuestion[]}

/** The form for contests whose questions come in full. */
export function OverUnderSectionV2({
  league,
  periodClassifier,
  gameFilters,
  sections,
}: {
  league: string
  periodClassifier?: string
  gameFilters: LeagueSection['gameFilters']
  contestId: string
  sections: readonly Group[]
}) {
  // `header` follows each keystroke at once, while `shown` is deferred and may lag behind it, so
  // the rows and the empty text are both taken from `shown`.
  const {shown, choice, header} = useListFilters(gameFilters)

  const players = useMemo(() => {
    // Only questions are searched here, never their player.
    const groups = sections.map(({fullQuestions: q, ...group}) => ({
      ...group,
      qgI: '',
      q,
      searchTerms: undefined,
    }))
    // The index is the place after filtering. It tells apart two groups of one player in one game,
    // such as ann-g1-false-0 and ann-g1-false-1, which would otherwise share a key.
    return chooseGroups(groups, shown).map(({q, ...section}, index) => ({
      key: [
        section.playerId,
        section.gameId,
        !!section.promoData?.isPromo,
        index,
      ].join('-'),
      section,
      rows: q,
    }))
  }, [sections, shown])

  // This looks at the groups before filtering, so a search without a match still gets the list
  // with its header, where the term can be changed. The return has to stay below the hooks, which
  // must run on every render.
  if (sections.length === 0) {
    return (
      <EmptySection league={league} type={EverGreenSectionTypes.overUnder} />
    )
  }
  return (
    <SectionedList
      sections={players}
      rowKey={({_id}: MinimalQuestion) => _id}
      renderRow={() => <OverUnderQuestionV2 />}
      renderSectionHeader={({section}) => (
        <OverUnderSectionHeader section={section} />
      )}
      header={
        <ListHeaderComponent
          {...header}
          gameFilters={gameFilters}
          league={league}
          periodClassifier={periodClassifier}
        />
      }
      choice={choice}
      empty={<SearchEmpty searchTerm={shown.searchTerm} />}
    />
  )
}

/** Such questions have no form of their own yet. */
export const OverUnderQuestionV2 = () => <View style={styles.separator} />
