/*
 * Loads a squad contest and shows it as pages, a page for each league, with the squad's bar
 * underneath. `useSquadContest` supplies the contest, while the store holds the active league and
 * the picks: the tabs dispatch `setActiveLeague`, and the pager follows the index that comes back.
 * Two small hooks add the first-time modal and the top bar's colour for administrators.
 */
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {Pager} from '@dfs/components/Pager/Pager'
import {ReloadPicks} from '@dfs/components/ReloadPicks/ReloadPicks'
import {LeaguesTabBar} from '@dfs/components/TabBars/LeaguesTabBar'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {PressableIconTypes} from '@dfs/enums/interface'
import type {QuestionStatus} from '@dfs/enums/questions'
import {openModalV2} from '@dfs/navigation/modals'
import {iconButton} from '@dfs/navigation/pageOptions'
import {background} from '@dfs/navigation/titles'
import {useAppDispatch, useSelected, useStoreSelector} from '@dfs/store'
import {
  selectHasMadeSquadSelection,
  selectShownSquadFTUE,
  selectSquadActiveLeagueIndex,
} from '@dfs/store/selectors'
import {setActiveLeague} from '@dfs/store/slices/squad'
import {COLORS} from '@dfs/styles/colors'
import {start} from '@platform/async/start'
import {
  type Options,
  type ScreenProps,
  useNavigation,
} from '@platform/navigation'
import {useEffect} from 'react'
import {View} from 'react-native'
import {SquadBottomBar} from '../bottomBar/SquadBottomBar'
import {EmptySection} from '../statistic/EmptySection'
import {EmptySquadContest} from './EmptySquadContest'
import {SquadLeagueSection} from './SquadLeagueSection'
import {styles} from './styles'
import {useSquadContest} from './useSquadContest'

const {SQUAD} = NAVIGATION_SCREENS

/** Where a squad is drafted: players of one league, judged on one statistic. */
export function SquadContest({
  contestId,
  questionStatuses,
  adminPreview = false,
  league,
  statistic,
}: ScreenProps & {
  contestId: string
  /** Administrators look at others than the available ones. */
  questionStatuses?: readonly QuestionStatus[]
  adminPreview?: boolean
  /** The page to begin with. */
  league?: string
  statistic?: string
}) {
  const dispatch = useAppDispatch()
  // Called with the other hooks above the early returns, because React needs the same hooks in the
  // same order at each render.
  const {contest, hasFailed, reload} = useSquadContest({
    contestId,
    questionStatuses,
    link: {league, statistic},
  })
  const activeLeague = useSelected(selectSquadActiveLeagueIndex, {contestId})
  const hasPicks = useSelected(selectHasMadeSquadSelection, {contestId})
  useFirstTimeModal()
  useAdminColor(adminPreview)

  // Failure is checked before the missing contest, or a load that failed with nothing to show
  // would leave the spinner turning.
  if (hasFailed) return <ReloadPicks onPress={reload} />
  if (!contest) {
    return (
      <View style={styles.screen}>
        <LoadingSpinner loading color={COLORS.SECONDARY_TEXT} />
      </View>
    )
  }
  // No sections is an answer, not a wait: the contest has come, with a list that is empty or
  // absent.
  if (!contest.sections?.length) {
    return <EmptySquadContest title={contest.title ?? ''} />
  }
  // The tabs disappear with the first pick, so the league can't be changed from them while a squad
  // is in the making. The pager works by position: a league without statistics still gets a page,
  // since dropping the first of three sections would make an `activeLeague` of 1 show the third
  // league.
  return (
    <View style={styles.screen}>
      {!hasPicks && (
        <LeaguesTabBar
          fullTabs={contest.sections}
          activeTab={activeLeague}
          onPress={leagueIndex =>
            dispatch(setActiveLeague({contestId, leagueIndex}))
          }
        />
      )}
      <Pager buildsAll page={activeLeague}>
        {contest.sections.map((section, leagueIndex) =>
          section.statistics?.length ? (
            <SquadLeagueSection
              key={section.league}
              section={section}
              contestId={contestId}
              leagueIndex={leagueIndex}
            />
          ) : (
            <EmptySection key={section.league} league={section.league ?? ''} />
          ),
        )}
      </Pager>
      <SquadBottomBar contestId={contestId} />
    </View>
  )
}

SquadContest.screenName = SQUAD.CONTEST
// `satisfies` checks the options against the type yet keeps the narrower inferred one.
SquadContest.options = {
  bottomTabs: {visible: false},
  topBar: {
    title: {
      alignment: 'center',
      component: {
        id: SQUAD.CORVANA_LOGO,
        name: SQUAD.CORVANA_LOGO,
        alignment: 'center',
      },
    },
    rightButtons: [
      iconButton('info', PressableIconTypes.INFO, {screen: SQUAD.SQUAD_HTP}),
    ],
  },
} satisfies Options

/** Until a signed-in player has seen it. */
function useFirstTimeModal(): void {
  // The modal is opened from an effect, not during render, and again if the flag turns back to
  // unseen.
  const hasSeen = useStoreSelector(selectShownSquadFTUE)
  useEffect(() => {
    if (!hasSeen) openModalV2({screen: SQUAD.SQUAD_FTUE})
  }, [hasSeen])
}

/**
 * `mergeOptions` gets just the background, so the title and button of `options` need not be
 * repeated here.
 */
function useAdminColor(isPreview: boolean): void {
  const {mergeOptions} = useNavigation()
  useEffect(() => {
    if (!isPreview) return
    const topBar = {background: background(COLORS.BRAND_SECONDARY)}
    start(mergeOptions({topBar}))
  }, [mergeOptions, isPreview])
}
