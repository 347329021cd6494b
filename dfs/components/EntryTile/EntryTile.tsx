/*
 * Shows an entry as a pressable card: title and payout on top, and below them a results row that
 * depends on the entry's type. EntryTile settles which record to show, and Tile draws it, so
 * Tile's hooks and markup can count on having one. Pressing hands over to useOpenEntry, which also
 * tells whether the entry is the user's own. Texts in the record's header are translation
 * descriptions and pass through tSSR before they are shown.
 */
import {FixedShadow} from '@dfs/components/FixedShadow/FixedShadow'
import {SquadProgressBar} from '@dfs/components/SquadProgressBar/SquadProgressBar'
import {EntryStatus, EntryTypes} from '@dfs/enums/entries'
import type {FantasyEntry} from '@dfs/store/records'
import {ENTRIES} from '@dfs/styles/presets'
import {getColorsForIndicator} from '@dfs/styles/resultColors'
import {useEntry} from '@dfs/useCases/entries/useEntries'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import {EvergreenResultsBar} from './EvergreenResultsBar'
import {Payout} from './Payout'
import {PickEmResultsBar} from './PickEmResultsBar'
import {pickMarks} from './pickMarks'
import {styles} from './styles'
import {UsernameTitle} from './UsernameTitle'
import {useOpenEntry} from './useOpenEntry'

export type EntryTileProps = {
  entryId: string
  /** From a list that the store doesn't hold. */
  overrideEntry?: FantasyEntry
  forHistory?: boolean
  /**
   * Switches three things: the given record comes first, the user's name takes the title's place
   * if known, and the shadow marks ownership instead of the result.
   */
  forRecentWins?: boolean
  /** The screen that holds the tile; a contest opens over it. */
  componentId?: string
}

/** One entry in a list of entries. */
export function EntryTile(props: EntryTileProps) {
  const {entryId, overrideEntry, forHistory, forRecentWins} = props
  const stored = useEntry(entryId)
  // History and recent wins prefer the record they were given; elsewhere the store's comes first,
  // so a tile follows updates. Either side fills in for the other, and with neither nothing is
  // drawn.
  const entry =
    forHistory || forRecentWins
      ? (overrideEntry ?? stored)
      : (stored ?? overrideEntry)
  return entry ? <Tile {...props} entry={entry} /> : null
}

function Tile({entry, ...props}: EntryTileProps & {entry: FantasyEntry}) {
  const i18nService = useI18nService()
  const {isOwn, open} = useOpenEntry({entry, ...props})
  const {header, user, indicator} = entry
  const ownShadow = isOwn ? ENTRIES.DROP_SHADOW.USER_HIGHLIGHT : undefined
  // Among recent wins the result colour would tell nothing apart, so the user's own entries get
  // the highlight and others get no extra shadow.
  const shadow = props.forRecentWins
    ? ownShadow
    : getColorsForIndicator(indicator).shadowStyle

  return (
    <PressableOpacity onPress={open}>
      <FixedShadow style={[styles.tile, shadow]}>
        <View style={styles.head}>
          <View style={styles.titles}>
            {props.forRecentWins && user ? (
              <UsernameTitle
                user={user}
                isUsersEntry={isOwn}
                highlightUsersOwnEntry
              />
            ) : (
              <Text style={styles.title}>
                {i18nService.tSSR(header?.title)}
              </Text>
            )}
            {!!header?.subtitle && (
              <Text style={styles.subtitle}>
                {i18nService.tSSR(header.subtitle)}
              </Text>
            )}
          </View>
          <Payout entry={entry} />
        </View>
        <Results entry={entry} />
      </FixedShadow>
    </PressableOpacity>
  )
}

/**
 * Picks the row by entry type. Returning null leaves the card with its head alone.
 */
function Results({entry}: {entry: FantasyEntry}) {
  const {status, indicator, header, selections, progressBar} = entry
  switch (entry.type) {
    case EntryTypes.pickEm:
      // Before an entry is running or closed there is no result to report, so an upcoming one
      // shows no bar.
      if (status !== EntryStatus.active && status !== EntryStatus.closed) {
        return null
      }
      return (
        <PickEmResultsBar
          standing={header?.standing}
          score={header?.score}
          indicator={indicator}
        />
      )
    case EntryTypes.evergreen:
    case EntryTypes.multiLine:
      return (
        <EvergreenResultsBar
          selections={pickMarks(selections)}
          indicator={indicator}
        />
      )
    case EntryTypes.squad:
      // Without this check, reading the indicator of a missing progress record would throw and
      // take the tile down.
      if (!progressBar) return null
      return (
        <View style={styles.squad}>
          <SquadProgressBar
            showIndicator
            entryStatus={status}
            indicator={progressBar.indicator}
            levels={progressBar.levels}
            title={progressBar.title}
          />
        </View>
      )
    default:
      // A new type has to say what it shows.
      entry.type satisfies undefined
      // Still reached at run time if the server sends a type that this build doesn't know; the
      // card then goes without a row.
      return null
  }
}
