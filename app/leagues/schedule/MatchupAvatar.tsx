/*
 * Draws a round picture for one side of a matchup, with a bundled image and a gray background
 * where no URL is given.
 */
import {wp} from '@app/domain/screenShares'
import {Colors} from '@app/theme/Colors'
import whiteGolf from '@assets/icons/whiteGolf.png'
import mediumAvatar from '@assets/images/avatar_md.png'
import {Picture} from '@platform/picture'
import {StyleSheet} from 'react-native'

/** A player's picture; a golf sign stands for whoever isn't known yet. */
export function MatchupAvatar({
  avatarURL,
  isPlayoff = true,
}: {
  avatarURL: string | undefined
  isPlayoff?: boolean
}) {
  // Counts only without a URL. With one, the fallback is the medium avatar even in a playoff, so a
  // side that has a picture never gets the golf sign.
  const nobody = isPlayoff ? whiteGolf : mediumAvatar
  return (
    <Picture
      fallback={avatarURL ? mediumAvatar : nobody}
      source={avatarURL ?? nobody}
      style={[styles.circle, !avatarURL && styles.nobody]}
    />
  )
}

const size = wp(10)

const styles = StyleSheet.create({
  circle: {borderRadius: size / 2, height: size, width: size},
  nobody: {backgroundColor: Colors.mediumGray},
})
