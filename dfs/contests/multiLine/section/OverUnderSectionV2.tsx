import {SearchEmpty} from '@dfs/components/QuestionSearch/SearchEmpty'
import {EverGreenSectionTypes} from '@dfs/enums/pickSelection'
import type {
  LeagueSection,
  MinimalQuestion,
} from '@dfs/services/clientBackend/multiLine'
import {SectionedList} from '@platform/list'
import {useMemo, useState} from 'react'
import {View} from 'react-native'
import {EmptySection} from './EmptySection'
import {styles} from './groupStyles'
import {ListHeaderComponent} from './ListHeaderComponent'
import {OverUnderSectionHeader} from './OverUnderSectionHeader'
import {chooseGroups, gamesStillThere, type PlayerSection} from './sectionRows'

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
  const [searchTerm, setSearchTerm] = useState('')
  const [chosen, setChosen] = useState<ReadonlySet<string>>(new Set())
  const [disableGames, setDisableGames] = useState(false)
  const selectedFilters = gamesStillThere(chosen, gameFilters)

  const shown = useMemo(() => {
    // Only questions are searched here, never their player.
    const groups = sections.map(({fullQuestions: q, ...group}) => ({
      ...group,
      qgI: '',
      q,
      searchTerms: undefined,
    }))
    const games = gamesStillThere(chosen, gameFilters)
    return chooseGroups(groups, {games, searchTerm}).map(
      ({q, ...section}, index) => ({
        key: [
          section.playerId,
          section.gameId,
          !!section.promoData?.isPromo,
          index,
        ].join('-'),
        section,
        rows: q,
      }),
    )
  }, [sections, chosen, gameFilters, searchTerm])

  if (sections.length === 0) {
    return (
      <EmptySection league={league} type={EverGreenSectionTypes.overUnder} />
    )
  }
  return (
    <SectionedList
      sections={shown}
      rowKey={({_id}: MinimalQuestion) => _id}
      renderRow={() => <OverUnderQuestionV2 />}
      renderSectionHeader={({section}) => (
        <OverUnderSectionHeader section={section} />
      )}
      header={
        <ListHeaderComponent
          gameFilters={gameFilters}
          selectedFilters={selectedFilters}
          searchTerm={searchTerm}
          disableGames={disableGames}
          setDisableGames={setDisableGames}
          setFilter={gameId =>
            setChosen(before => {
              const next = new Set(before)
              if (!next.delete(gameId)) next.add(gameId)
              return next
            })
          }
          clearFilters={() => setChosen(new Set())}
          setSearchTerm={setSearchTerm}
          league={league}
          periodClassifier={periodClassifier}
        />
      }
      empty={<SearchEmpty searchTerm={searchTerm} />}
    />
  )
}

/** Such questions have no form of their own yet. */
export const OverUnderQuestionV2 = () => <View style={styles.separator} />
