/*
 * Lays two optional texts over a picture, each left out when missing. It returns a fragment, so
 * both are placed within the badge or bar that holds the picture.
 */
import type {I18NType} from '@dfs/setup/hostTypes'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {styles} from './styles'

/** What lies over a player's picture: a line along its foot and the team's tag. */
export function PlayerLabels({
  bottomText,
  abbreviation,
  width,
}: {
  /**
   * Kept to one line and cut with an ellipsis at its end.
   */
  bottomText?: I18NType
  abbreviation?: string
  /**
   * In a bar this is the picture's width, so the line stops where the picture does.
   */
  width: number
}) {
  const i18nService = useI18nService()
  return (
    <>
      {!!bottomText && (
        <View style={[styles.bottomBar, {width}]}>
          <Text
            numberOfLines={1}
            ellipsizeMode="tail"
            style={styles.bottomText}
          >
            {i18nService.tSSR(bottomText)}
          </Text>
        </View>
      )}
      {!!abbreviation && (
        <View style={styles.tag}>
          <Text style={styles.tagText}>{abbreviation}</Text>
        </View>
      )}
    </>
  )
}
