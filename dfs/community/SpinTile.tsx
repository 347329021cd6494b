/*
 * Draws a spin as a tile in two rows, the owner and payout above, the prize and age below.
 * Pressing it expands the entry, with a view that depends on whether it is the player's own. The
 * owner's name is left out when the entry has no user.
 */
import {Payout} from '@dfs/components/EntryTile/Payout'
import {UsernameTitle} from '@dfs/components/EntryTile/UsernameTitle'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {GAEvents} from '@dfs/enums/analytics'
import {EntryViewTypes} from '@dfs/enums/entries'
import {useStoreSelector} from '@dfs/store'
import type {FantasyEntry} from '@dfs/store/records'
import {selectUserId} from '@dfs/store/selectors'
import {useExpandEntry} from '@dfs/useCases/entries/useExpandEntry'
import {
  useGoogleAnalyticsService,
  useI18nService,
} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import {styles} from './styles'

/** One big spin: who made it, what it pays and how long ago it was. */
export function SpinTile({entry}: {entry: FantasyEntry}) {
  const i18nService = useI18nService()
  const analytics = useGoogleAnalyticsService()
  const {_id: entryId, contestId, user, prize, entryAgeTitle} = entry
  const isOwn = entry.userId === useStoreSelector(selectUserId)
  const expandEntry = useExpandEntry({
    contestId,
    forHistory: false,
    view: isOwn ? EntryViewTypes.SELF : EntryViewTypes.OTHERS,
  })

  // Opening another player's entry is also logged; opening one's own ends before that. The log is
  // started without waiting, after the entry has been told to expand.
  const open = () => {
    expandEntry({entryId, user})
    if (isOwn) return
    start(analytics.logEvent(GAEvents.VIEW_RECENT_SPINS_ENTRY, {entryId}))
  }
  // A spin without a prize is allowed: spreading an undefined title adds no props, and without a
  // colour the alternate style is simply false.
  return (
    <PressableOpacity style={styles.tile} onPress={open}>
      <View style={styles.row}>
        <View style={styles.owner}>
          {user && <UsernameTitle user={user} isUsersEntry={isOwn} />}
        </View>
        <Payout entry={entry} />
      </View>
      <View style={styles.divider} />
      <View style={styles.row}>
        <TextWrapper
          interceptTouch
          {...prize?.title}
          style={styles.prize}
          alternateStyle={!!prize?.color && {color: prize.color}}
        />
        <Text style={styles.age}>{i18nService.tSSR(entryAgeTitle)}</Text>
      </View>
    </PressableOpacity>
  )
}
