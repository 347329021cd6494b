/*
 * Puts a text into the profile's pill, and for two identifiers a picture with it. The stars go
 * below the text and the fantasy logo before it; with another identifier, or none, the text stands
 * alone, so a button with an unfamiliar identifier still shows. The label is built once and placed
 * in whichever layout is chosen.
 */
import {wp} from '@app/domain/screenShares'
import {PeltoText} from '@app/ui/PeltoText'
import fantasyLogo from '@assets/images/dailyFantasyProfile.png'
import stars from '@assets/images/rate.png'
import {Picture} from '@platform/picture'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {ProfilePill, profilePill} from '../ProfilePill'

type ProfileButtonProps = {
  onPress: () => void
  buttonText: string | undefined
  /** Some have a look of their own. */
  identifier?: string
  containerStyle?: StyleProp<ViewStyle>
}

/**
 * No busy flag is passed to the pill, so it keeps its default of false and shows no spinner here.
 */
export function ProfileButton({
  onPress,
  buttonText,
  identifier,
  containerStyle,
}: ProfileButtonProps) {
  const label = (
    <PeltoText
      numberOfLines={1}
      overrideText={buttonText}
      style={profilePill.label}
    />
  )
  return (
    <ProfilePill style={containerStyle} onPress={onPress}>
      {identifier === 'rateApp' ? (
        <View style={styles.column}>
          {label}
          <Picture source={stars} fit="contain" style={styles.stars} />
        </View>
      ) : identifier === 'dfsProfile' ? (
        <View style={styles.row}>
          <Picture source={fantasyLogo} fit="contain" style={styles.logo} />
          {label}
        </View>
      ) : (
        label
      )}
    </ProfilePill>
  )
}

const styles = StyleSheet.create({
  column: {alignItems: 'center', gap: 4},
  stars: {height: 15, width: wp(30)},
  row: {alignItems: 'center', flexDirection: 'row', gap: wp(2)},
  logo: {height: wp(15), width: wp(20)},
})
