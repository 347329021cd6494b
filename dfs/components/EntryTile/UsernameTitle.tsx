/*
 * Names an entry's owner with a small picture and a name cut to one line. For the player's own
 * entry both come from the store, so a changed profile shows at once; for others they come from
 * `user`.
 */
import {UserImageWithFallback} from '@dfs/components/UserImage/UserImageWithFallback'
import {useStoreSelector} from '@dfs/store'
import type {EntryOwner} from '@dfs/store/records'
import {selectUserProfileImage, selectUserUsername} from '@dfs/store/selectors'
import {scaledWidth} from '@dfs/styles/size'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {styles} from './styles'

/** Whose entry it is. The player's own picture and name are always the newest. */
export function UsernameTitle({
  user,
  isUsersEntry,
  highlightUsersOwnEntry = false,
}: {
  /**
   * Without it another player's entry shows no name, while the player's own entry doesn't need it.
   */
  user?: EntryOwner | null
  isUsersEntry: boolean
  /**
   * Has an effect only together with `isUsersEntry`.
   */
  highlightUsersOwnEntry?: boolean
}) {
  const ownImage = useStoreSelector(selectUserProfileImage)
  const ownName = useStoreSelector(selectUserUsername)
  return (
    <View style={styles.owner}>
      <UserImageWithFallback
        image={isUsersEntry ? ownImage : user?.image}
        size={scaledWidth(24)}
        style={styles.avatar}
      />
      <Text
        numberOfLines={1}
        style={[
          styles.ownerName,
          isUsersEntry && highlightUsersOwnEntry && styles.ownName,
        ]}
      >
        {isUsersEntry ? ownName : user?.username}
      </Text>
    </View>
  )
}
