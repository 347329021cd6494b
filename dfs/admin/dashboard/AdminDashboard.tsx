/*
 * Shows tiles for the lobby's contests that have an administered type, and below them the menu
 * from `useAdminMenu`. Contests come from the store, so the tiles follow it. Pressing a tile opens
 * that contest's dashboard through `openPage`, which needs the contest's id, title and
 * `renderType` handed over as props.
 */
import {ContestTile} from '@dfs/components/ContestTile/ContestTile'
import {List} from '@dfs/components/Lists/List'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ContestTypes} from '@dfs/enums/contests'
import {useStoreSelector} from '@dfs/store'
import {selectLobbyContests} from '@dfs/store/selectors'
import {ScrollView} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {styles} from './styles'
import {useAdminMenu} from './useAdminMenu'
import {useOpenAdminPage} from './useOpenAdminPage'

/** Contests whose questions are administered. */
const ADMINISTERED: readonly (string | undefined)[] = [
  ContestTypes.evergreen,
  ContestTypes.multiLine,
  ContestTypes.squad,
]

/** Where administrators begin. */
export function AdminDashboard() {
  const openPage = useOpenAdminPage()
  const menu = useAdminMenu()
  const {top} = useSafeAreaInsets()
  // Without contests in the store no tiles are drawn, but the menu still shows.
  const contests = useStoreSelector(selectLobbyContests) ?? []
  // A tile prefers the lobby's title, while the accessibility label and the opened page use the
  // contest's own. With a lobby title 'Big Night' and a title 'Week 3', the tile reads 'Big Night'
  // and the page 'Week 3'.
  return (
    <ScrollView
      // As the root of a tab it has no top bar above it.
      style={[styles.screen, {paddingTop: top}]}
      contentContainerStyle={styles.content}
    >
      <View style={styles.tiles}>
        {contests
          .filter(({type}) => ADMINISTERED.includes(type))
          .map(({_id: contestId, title = '', renderType, lobby}) => (
            <PressableOpacity
              key={contestId}
              accessibilityLabel={title}
              onPress={() =>
                openPage(title, {
                  name: NAVIGATION_SCREENS.ADMIN.CONTEST,
                  passProps: {contestId, title, renderType},
                })
              }
            >
              <ContestTile
                forTracking
                title={lobby?.title ?? title}
                image={lobby?.image}
              />
            </PressableOpacity>
          ))}
      </View>
      <List data={menu} />
    </ScrollView>
  )
}

AdminDashboard.screenName = NAVIGATION_SCREENS.ADMIN.DASHBOARD
