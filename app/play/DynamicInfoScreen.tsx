/*
 * Fills the place of the game with the logo and a centred text when there is nothing to play. The
 * text is either one of the app's own, named by its key, or copy handed in ready-made. Two small
 * components fix the key for particular cases.
 */
import {res} from '@app/constants/res'
import {wp} from '@app/domain/screenShares'
import {space, text} from '@app/theme/look'
import {PeltoText} from '@app/ui/PeltoText'
import logo from '@assets/images/logoFTP.png'
import {Picture} from '@platform/picture'
import {ScrollView} from '@platform/primitives'
import type {TextKey} from '@services/i18n/I18nManager'
import {StyleSheet, View} from 'react-native'

type DynamicInfoScreenProps = {
  /**
   * Optional because dynamicCopy can take its place.
   */
  i18nKey?: TextKey
  /** In place of a text of the app's own. */
  dynamicCopy?: string
}

/** What the player reads where nothing can be played. */
export function DynamicInfoScreen({
  i18nKey,
  dynamicCopy,
}: DynamicInfoScreenProps) {
  const {boldStyle, italicsStyle} = res.DynamicTextOptions
  return (
    <View style={styles.panel}>
      <Picture source={logo} fit="contain" style={styles.logo} />
      <ScrollView style={styles.words}>
        <PeltoText
          i18nKey={i18nKey}
          boldStyle={boldStyle}
          italicsStyle={italicsStyle}
          alternateStyle={styles.alternate}
          style={styles.text}
        >
          {dynamicCopy}
        </PeltoText>
      </ScrollView>
    </View>
  )
}

/**
 * The live game has a text of its own; elsewhere the player reads that no questions were found.
 */
export function NoQuestionsAvailable({isLive = false}: {isLive?: boolean}) {
  return (
    <DynamicInfoScreen
      i18nKey={
        isLive
          ? 'lobby.play.defaultText.liveBetting'
          : 'pickSelection.noQuestionsFound'
      }
    />
  )
}

/** No screen uses it. @public */
export function NoContests() {
  return <DynamicInfoScreen i18nKey="lobby.play.defaultText.noContests" />
}

/**
 * Kept apart because the line height is derived from it: a size of 18 gives lines of 24.3.
 */
const fontSize = wp(4.5)

/**
 * Shrinking is weighted by size. If a logo of 200 and words of 400 are together 100 too tall, the
 * logo gives up about 99.8 and the words 0.2. Once the logo is used up, the words shrink and
 * scroll. They don't grow, so a short text stays centred together with the logo.
 */
const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    flex: 1,
    gap: space.gap,
    justifyContent: 'center',
    padding: space.edge,
  },
  // Where there is too little room for both, the picture gives way.
  logo: {flexShrink: 1000, height: wp(50), width: wp(50)},
  words: {alignSelf: 'stretch', flexGrow: 0, flexShrink: 1},
  text: {
    ...text.body,
    fontSize,
    lineHeight: fontSize * 1.35,
    textAlign: 'center',
  },
  alternate: {fontFamily: res.Fonts.SuperetteMedium, fontSize: wp(5)},
})
