/*
 * Builds the sections of the administrators' menu: tools, regular and forced refreshes, the
 * entries of known users, and a reset of the settings. Leagues and users come from the
 * configuration, so those rows vary in number. Rows either open a page through `openPage`, start a
 * task or change the store. The list is made anew at each render, which keeps its labels and
 * disabled rows in step with the state.
 */
import type {ListRow, ListSection} from '@dfs/components/Lists/ListSections'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {Leagues} from '@dfs/enums/sports'
import {dfsSettings} from '@dfs/setup/settings'
import {useAppDispatch, useStoreSelector} from '@dfs/store'
import {selectShowAdminFeatures} from '@dfs/store/selectors'
import {resetSettings, setShowAdminFeatures} from '@dfs/store/slices/settings'
import {useExecuteRefreshTask} from '@dfs/useCases/admin/useExecuteRefreshTask'
import {useConfigService, useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {links} from '@platform/links'
import {useOpenAdminPage} from './useOpenAdminPage'

const {ADMIN, MY_CONTESTS} = NAVIGATION_SCREENS
/**
 * Begins with a slash because it is appended directly to the asset host.
 */
const BUILDS = '/internal/steerable-builds/index.html'

type KnownUser = {username: string; userId: string}

export function useAdminMenu(): ListSection[] {
  const dispatch = useAppDispatch()
  const i18nService = useI18nService()
  const configService = useConfigService()
  const openPage = useOpenAdminPage()
  // One flag serves all refresh rows, so a running task disables those of both sections.
  const {executeRefreshTask, isLoading} = useExecuteRefreshTask()
  const areShown = useStoreSelector(selectShowAdminFeatures)
  // Without a configured list, baseball's league is the only one offered.
  const leagues = configService.getValue<string[]>(
    'defaults.settings.admin.leagues',
    [Leagues.mlb],
  )
  const users = configService.getValue<KnownUser[]>(
    'defaults.settings.admin.users',
    [],
  )

  // Called once for each kind: the leagues 'mlb' and 'nfl' make four rows in two sections. Both
  // sections use the league as row key, so only the section's key tells such rows apart.
  const refreshRows = (kind: 'Regular' | 'Forced') =>
    leagues.map(
      (league): ListRow => ({
        key: league,
        text: `Run ${kind} Refresh for ${league.toUpperCase()}`,
        disabled: isLoading,
        // A regular run leaves `forceRefresh` out altogether, since spreading `false` adds
        // nothing.
        onPress: () =>
          start(
            executeRefreshTask({
              league,
              ...(kind === 'Forced' && {forceRefresh: true}),
            }),
          ),
      }),
    )

  return [
    {
      key: 'tools',
      data: [
        {
          key: 'users',
          text: i18nService.t('profile.admin.userDashboard'),
          onPress: () =>
            openPage('User Selection', {name: ADMIN.USER_SELECTION}),
        },
        {
          key: 'heroes',
          text: 'Lobby Heroes',
          onPress: () => openPage('Lobby Heroes', {name: ADMIN.LOBBY_HEROES}),
        },
        {
          key: 'sportsbook',
          text: 'Sportsbook Refresh Tasks',
          onPress: () =>
            openPage('Sportsbook Tasks', {name: ADMIN.SPORTSBOOK_TASKS}),
        },
        {
          key: 'features',
          text: `${areShown ? 'Hide' : 'Show'} Admin Features`,
          // Sets the opposite of what this render saw, matching the label that was pressed.
          onPress: () =>
            dispatch(setShowAdminFeatures({showAdminFeatures: !areShown})),
        },
        {
          key: 'builds',
          text: 'Open Steerable Builds Page',
          onPress: () => start(links.openURL(dfsSettings.assetHost + BUILDS)),
        },
      ],
    },
    {key: 'regular', data: refreshRows('Regular')},
    {key: 'forced', data: refreshRows('Forced')},
    {
      key: 'entries',
      data: users.map(({username, userId}) => {
        // Used for the row and for the title of the page it opens, so both read alike.
        const text = `${username}'s entries`
        return {
          key: userId,
          text,
          onPress: () =>
            openPage(text, {name: MY_CONTESTS.OTHER_USER, passProps: {userId}}),
        }
      }),
    },
    {
      key: 'settings',
      data: [
        {
          key: 'reset',
          text: i18nService.t('profile.admin.resetSettings'),
          onPress: () => dispatch(resetSettings()),
        },
      ],
    },
  ]
}
