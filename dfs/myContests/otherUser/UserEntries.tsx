/*
 * Shows another player's open entries and history in the same two tabs that MyContests uses. The
 * userId goes to both pages, and it is what turns HistoryPage from the signed-in player's history
 * to this player's.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {background} from '@dfs/navigation/titles'
import {COLORS} from '@dfs/styles/colors'
import type {Options, ScreenProps} from '@platform/navigation'
import {View} from 'react-native'
import {EntryPages} from '../EntryPages'
import {HistoryPage} from '../history/HistoryPage'
import {styles} from '../styles'
import {OtherUserEntries} from './OtherUserEntries'

/** What another player has entered, for administrators. */
export function UserEntries({
  componentId,
  userId,
}: ScreenProps & {userId: string}) {
  return (
    <View style={styles.screen}>
      <EntryPages
        open={<OtherUserEntries userId={userId} />}
        history={<HistoryPage componentId={componentId} userId={userId} />}
      />
    </View>
  )
}

UserEntries.screenName = NAVIGATION_SCREENS.MY_CONTESTS.OTHER_USER
// Gives the top bar the secondary brand color and hides the bottom tabs while this screen is
// shown.
UserEntries.options = {
  topBar: {background: background(COLORS.BRAND_SECONDARY)},
  bottomTabs: {visible: false},
} satisfies Options
