/*
 * The bar at the top of a contest: a back button, the contest's picture and an info button. Each
 * button reports its tap first and then acts, closing through the caller or opening the rules
 * through the modal hook.
 */
import {Picture} from '@platform/picture'
import {StyleSheet, View} from 'react-native'
import {Back, Info} from '../drawings/buttons'
import {useModal} from '../modal/useModal'
import {contestSelector} from '../store/selectors'
import {useSelected} from '../store/store'
import {Colors} from '../theme/colors'
import {hpPixels, wp, wpPixels} from '../theme/sizes'

export function ContestHeader({
  contestId,
  onClosePress,
  onLogEvent,
}: {
  contestId: string
  onClosePress: () => void
  onLogEvent: (name: string) => void
}) {
  const {toggleHowToPlayModal} = useModal()
  // Neither the contest nor its extended fields need to be there yet; the bar then renders with an
  // undefined picture source, and both buttons keep working.
  const {headerImage} =
    useSelected(contestSelector, contestId)?.extendedFields ?? {}
  return (
    <View style={styles.bar}>
      <Back
        width={wpPixels(22)}
        onPress={() => {
          onLogEvent('mirell_close_tap')
          onClosePress()
        }}
      />
      <Picture source={headerImage} fit="contain" style={styles.picture} />
      <Info
        width={wpPixels(24)}
        onPress={() => {
          onLogEvent('mirell_info_tap')
          toggleHowToPlayModal({contestId, visible: true})
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    height: wpPixels(55),
    paddingHorizontal: wp(3),
    backgroundColor: Colors.HEADER_BACKGROUND,
  },
  picture: {width: hpPixels(167), height: hpPixels(38)},
})
