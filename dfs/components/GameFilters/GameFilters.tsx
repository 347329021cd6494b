/*
 * Draws a row of pills that scrolls sideways, one for each game, and before them a button that
 * clears the choice while there is one. It holds no state: presses go out through the callbacks,
 * and the row changes only when its owner passes a new set of ids.
 */
import {PillButton} from '@dfs/components/Buttons/PillButton'
import {CloseIcon} from '@dfs/icons/interface'
import type {I18NType} from '@dfs/setup/hostTypes'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {ScrollView} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'

type GameFilter = {
  gameId: string
  title?: I18NType
  fullTitle?: I18NType
  numQuestions?: number
}

/** Narrows a list of questions to some games. The list keeps which. */
export function GameFilters({
  gameFilters,
  selectedFilters,
  searchTerm,
  disableGames = false,
  setFilter,
  clearFilters,
}: {
  /**
   * While this is undefined nothing is drawn. An empty list still draws the row at its full
   * height.
   */
  gameFilters?: readonly GameFilter[]
  /** The ids of the chosen games. */
  selectedFilters: ReadonlySet<string>
  /**
   * As long as it isn't empty, the pills are disabled. The button that clears the games can still
   * be pressed.
   */
  searchTerm: string
  disableGames?: boolean
  /**
   * Called for a chosen game just as for one that isn't, so the owner has to tell whether to add
   * or to remove it.
   */
  setFilter: (gameId: string) => void
  clearFilters: () => void
}) {
  const i18nService = useI18nService()
  // Must stay below the hook, since React needs the same hooks at each render, also when nothing
  // is drawn.
  if (!gameFilters) return null
  const isFiltered = selectedFilters.size > 0
  return (
    <View style={styles.row}>
      {isFiltered && (
        <PressableOpacity
          accessibilityLabel={i18nService.t('labels.clear')}
          style={styles.clear}
          onPress={clearFilters}
        >
          <CloseIcon width={scaledWidth(18)} color={COLORS.PRIMARY_TEXT} />
        </PressableOpacity>
      )}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.games, isFiltered && styles.besideClear]}
      >
        {gameFilters.map(({gameId, title, numQuestions}) => (
          <PillButton
            key={gameId}
            title={i18nService.tSSR(title)}
            number={numQuestions}
            isSelected={selectedFilters.has(gameId)}
            disabled={!!searchTerm || disableGames}
            style={styles.game}
            onPress={() => setFilter(gameId)}
          />
        ))}
      </ScrollView>
    </View>
  )
}

/**
 * The box of `clear` is 40 wide around an icon of 18, which leaves 11 on either side.
 * `besideClear` therefore takes away the list's left padding of 12, or the first pill would stand
 * too far from the icon.
 */
const {styles} = combineStyles({
  defaultStyles: {
    row: {flexDirection: 'row', width: wp(100), height: scaledWidth(36)},
    clear: {
      width: scaledWidth(40),
      height: scaledWidth(36),
      marginLeft: scaledWidth(12),
      alignItems: 'center',
      justifyContent: 'center',
    },
    games: {
      alignItems: 'center',
      gap: scaledWidth(12),
      paddingHorizontal: scaledWidth(12),
    },
    besideClear: {paddingLeft: 0},
    game: {minWidth: scaledWidth(125), paddingHorizontal: scaledWidth(12)},
  },
})
