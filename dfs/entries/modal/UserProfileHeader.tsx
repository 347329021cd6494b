/*
 * Draws a divider and below it the owner's picture and name, for the heads of entries that belong
 * to others.
 */
import {UserImageWithFallback} from '@dfs/components/UserImage/UserImageWithFallback'
import type {EntryOwner} from '@dfs/store/records'
import {scaledWidth} from '@dfs/styles/size'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {themedStyles} from '../entryStyles'

/** Whose entry it is. */
export function UserProfileHeader({user}: {user: EntryOwner}) {
  // A fragment, so that the divider and the row are laid out directly by the header around them.
  return (
    <>
      <View style={[themedStyles.divider, themedStyles.ownerDivider]} />
      <View style={themedStyles.owner}>
        <UserImageWithFallback
          image={user.image}
          size={scaledWidth(32)}
          style={themedStyles.ownerImage}
        />
        <Text style={themedStyles.ownerName}>{user.username}</Text>
      </View>
    </>
  )
}
