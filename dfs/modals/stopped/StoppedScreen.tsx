/*
 * Lays out a screen that stops the player: a background, a heading, a text, a picture and one
 * button, in a column that can scroll. It keeps no state and decides nothing. ConfigError and
 * ForceAppUpdate supply the words and the action, and the press goes straight to their onPress.
 */
import {BackgroundSvg} from '@dfs/assets/BackgroundSvg'
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {textProps} from '@dfs/components/TextWrapper/textProps'
import {SMALL_MODAL_WIDTH, themedStyles} from '@dfs/modals/smallModalStyles'
import type {I18NType} from '@dfs/setup/hostTypes'
import {scaledWidth} from '@dfs/styles/size'
import {ScrollView} from '@platform/primitives'
import type {ComponentProps, ComponentType} from 'react'
import {StyleSheet, View} from 'react-native'

/**
 * Either finished text or a key to translate. ConfigError passes plain strings, ForceAppUpdate
 * passes keys, and textProps takes both for the title and the body.
 */
type Words = string | I18NType

/** Says why the library goes no further, and offers the one thing that helps. */
export function StoppedScreen({
  background,
  title,
  body,
  picture: Picture,
  button,
  onPress,
}: {
  background: ComponentProps<typeof BackgroundSvg>['background']
  title: Words
  body: Words
  /**
   * The component itself and not an element, because its width and page color are set here, the
   * color being that of the texts.
   */
  picture: ComponentType<{width: number; pageColor?: string}>
  button: Words
  onPress: () => void
}) {
  return (
    <View style={themedStyles.container}>
      <BackgroundSvg background={background} top={scaledWidth(5)} />
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={[styles.content, themedStyles.spaceEvenly]}
      >
        <View style={themedStyles.headerContainer}>
          <TextWrapper
            accessibilityRole="header"
            {...textProps(title)}
            style={[themedStyles.title, themedStyles.onDark]}
          />
          <TextWrapper
            {...textProps(body)}
            style={[themedStyles.body, themedStyles.onDark]}
          />
        </View>
        <Picture
          width={SMALL_MODAL_WIDTH}
          pageColor={themedStyles.onDark.color}
        />
        <PrimaryButton
          text={button}
          style={themedStyles.button}
          onPress={onPress}
        />
      </ScrollView>
    </View>
  )
}

// A short phone scrolls.
const styles = StyleSheet.create({
  scroll: {alignSelf: 'stretch'},
  content: {flexGrow: 1, alignItems: 'center'},
})
