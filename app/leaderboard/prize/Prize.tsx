/*
 * Shows the picture of a prize, whose path comes with the route, in a frame of fixed width that is
 * either tall or low. The address is built from the config, the picture behind it is measured in
 * an effect, and the result picks the height of the frame.
 */
import {useConfig} from '@app/config/useConfig'
import {wp} from '@app/domain/screenShares'
import type {Opened, RootRoutes} from '@app/navigation/routes'
import {panel, space} from '@app/theme/look'
import {AssetUtil} from '@app/ui/AssetUtil'
import {PeltoFastImage} from '@app/ui/PeltoFastImage'
import {UnderlinedTitle} from '@app/ui/UnderlinedTitle'
import logo from '@assets/images/logoFTP.png'
import {pictureSize} from '@platform/picture/pictureSize'
import {ScrollView} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import {useEffect, useState} from 'react'
import {StyleSheet} from 'react-native'

/** What the winner gets. */
export function Prize({route}: Opened<RootRoutes['Prize']>) {
  const config = useConfig()
  const url = AssetUtil.constructGeneralAssetURL({
    config,
    image: {path: route.params.assetPath},
    contentType: 'media',
  })
  const isTall = useIsTall(url)

  return (
    <ScrollView contentContainerStyle={styles.content} style={panel.page}>
      <UnderlinedTitle title={useI18n().t('leaderboard.prize')} />
      <PeltoFastImage
        placeholder={logo}
        resizeMode="contain"
        style={{height: isTall ? wp(90) : wp(33), width: wp(90)}}
        url={url}
      />
    </ScrollView>
  )
}

/** Until it is measured, a picture counts as wide. */
function useIsTall(url: string | undefined): boolean {
  // Holds the address that was found tall rather than a flag, so a late result for an earlier
  // picture doesn't count for the present one.
  const [tallUrl, setTallUrl] = useState<string>()
  useEffect(() => {
    if (!url) return
    // A picture of 600 by 900 is tall; a square one isn't, as the comparison is strict. A failed
    // measurement is swallowed and leaves the low frame.
    pictureSize(url).then(
      ({width, height}) => height > width && setTallUrl(url),
      () => {},
    )
  }, [url])
  return !!url && tallUrl === url
}

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: space.gap, paddingVertical: space.edge},
})
