import {BackgroundSvg} from '@dfs/assets/BackgroundSvg'
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {HostText} from '@dfs/components/TextWrapper/HostText'
import type {I18NType} from '@dfs/setup/hostTypes'
import {ScrollView} from '@platform/primitives'
import type {ComponentType} from 'react'
import {View} from 'react-native'
import {PICTURE_WIDTH, styles} from './styles'

type Words = string | I18NType

/** Says why the library goes no further, and offers the one thing that helps. */
export function StoppedScreen({
  title,
  body,
  picture: Picture,
  button,
  onPress,
}: {
  title: Words
  body: Words
  picture: ComponentType<{width: number}>
  button: Words
  onPress: () => void
}) {
  return (
    <View style={styles.screen}>
      <BackgroundSvg />
      <ScrollView contentContainerStyle={styles.container}>
        <View style={styles.header}>
          <HostText
            accessibilityRole="header"
            text={title}
            style={styles.title}
          />
          <HostText text={body} style={styles.body} />
        </View>
        <Picture width={PICTURE_WIDTH} />
        <PrimaryButton text={button} style={styles.button} onPress={onPress} />
      </ScrollView>
    </View>
  )
}
