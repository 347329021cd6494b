/*
 * Shows either a spinner or an error page with a button to load again. The choice takes two
 * things: isLoading from the owner, and a local flag for whether the player is waiting for this
 * load.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {ReloadIcon} from '@dfs/icons/ReloadIcon'
import {IMAGE_WIDTH, styles as shared} from '@dfs/modals/location/styles'
import {COLORS} from '@dfs/styles/colors'
import {FLEX_SPACER} from '@dfs/styles/presets'
import {useI18nService} from '@dfs/useCases/useService'
import {ScrollView, Text} from '@platform/primitives'
import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {LoadingSpinner} from '../LoadingSpinner/LoadingSpinner'

const TEXTS = 'pickSelection.errorLoading'

/**
 * Stands in for a contest that couldn't be loaded. While it opens, and after a press, a spinner
 * does; what the app reads by itself changes nothing.
 */
export function ReloadPicks({
  isLoading = false,
  onPress,
}: {
  isLoading?: boolean
  onPress: () => void
}) {
  const i18nService = useI18nService()
  // Starts true, so the first load shows the spinner. When that load ends the flag drops, and a
  // later load in the background leaves the page in place. A press raises it again.
  const [isAwaited, setIsAwaited] = useState(true)
  useEffect(() => {
    // Runs when isLoading changes, not when the flag does: a press made while nothing loads
    // therefore keeps the flag up until the new load has ended.
    if (!isLoading) setIsAwaited(false)
  }, [isLoading])

  if (isLoading && isAwaited) {
    return (
      <View style={ground}>
        <LoadingSpinner loading />
      </View>
    )
  }
  return (
    <ScrollView
      style={[shared.scroll, ground]}
      contentContainerStyle={shared.content}
    >
      <View style={shared.header}>
        <Text accessibilityRole="header" style={shared.title}>
          {i18nService.t(`${TEXTS}.title`)}
        </Text>
        <Text style={shared.body}>{i18nService.t(`${TEXTS}.content`)}</Text>
      </View>
      <ReloadIcon width={IMAGE_WIDTH} />
      <View style={FLEX_SPACER} />
      <PrimaryButton
        text={{i18nKey: `${TEXTS}.button`}}
        style={shared.button}
        onPress={() => {
          setIsAwaited(true)
          onPress()
        }}
      />
      <View style={FLEX_SPACER} />
    </ScrollView>
  )
}

/**
 * Declared below the component, which is fine because it is read at render time, after the module
 * has run.
 */
const ground = {flex: 1, backgroundColor: COLORS.BASE_BACKGROUND}
