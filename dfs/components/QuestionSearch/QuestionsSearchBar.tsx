/*
 * Draws the search field above a list of questions. The term belongs to the owner: each keystroke
 * goes out through onChange and comes back as searchTerm, while the bar itself keeps just whether
 * it has the focus, for its border. The search icon and the clear button reach the field through a
 * ref. Each render also hands the current term to the search log.
 */
import {CloseIcon, SearchIcon} from '@dfs/icons/interface'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useLogSearch} from '@dfs/useCases/attribution/useLogSearch'
import {useI18nService} from '@dfs/useCases/useService'
import {isIOS} from '@platform/device/os'
import {TextInput, type TextInputElement} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {useRef, useState} from 'react'
import {View} from 'react-native'
import {styles} from './styles'

/**
 * Parent key of the league names that the placeholder is built with.
 */
const LABELS = 'pickSelection.leagueLabel'

export function QuestionsSearchBar({
  searchTerm,
  onChange,
  searchKey,
  league,
  type,
  onFocus,
  onBlur,
}: {
  searchTerm: string
  /**
   * Must lead to a new searchTerm, or the controlled field falls back to the old text.
   */
  onChange: (searchTerm: string) => void
  /** The league and period of the list; searches are logged under it. */
  searchKey: string
  league: string
  /** The kind of list. */
  type?: string
  onFocus?: () => void
  onBlur?: () => void
}) {
  const i18nService = useI18nService()
  const input = useRef<TextInputElement>(null)
  const [hasFocus, setHasFocus] = useState(false)
  useLogSearch({searchKey, searchTerm, type})

  // The keys run from the narrowest to the widest: the list's own label, then the league's, then a
  // default that can name the league from the value passed along.
  const leagueText = i18nService.t(
    [`${LABELS}.${searchKey}`, `${LABELS}.${league}`, `${LABELS}.default`],
    {league},
  )
  const placeholder = i18nService.t('pickSelection.search.placeholderV2', {
    leagueText,
  })
  // Empties the term before the field lets go of the focus. The owner's onBlur is called here too
  // because blur() raises no event on a field without focus; with focus the owner hears of it
  // twice, so onBlur must bear a repeated call.
  const clear = () => {
    onChange('')
    input.current?.blur()
    onBlur?.()
  }

  return (
    <View style={styles.container}>
      <View style={[styles.bar, hasFocus && styles.focused]}>
        <PressableOpacity
          accessibilityLabel={i18nService.t('labels.search')}
          hitSlop={10}
          onPress={() => input.current?.focus()}
        >
          <SearchIcon width={scaledWidth(24)} color={COLORS.SECONDARY_TEXT} />
        </PressableOpacity>
        <TextInput
          ref={input}
          accessibilityLabel={placeholder}
          style={styles.input}
          value={searchTerm}
          placeholder={placeholder}
          placeholderTextColor={COLORS.SECONDARY_TEXT}
          selectionColor={COLORS.SECONDARY_TEXT}
          cursorColor={COLORS.SECONDARY_TEXT}
          autoCorrect={false}
          keyboardType={isIOS ? 'ascii-capable' : 'default'}
          textContentType="none"
          contextMenuHidden
          onChangeText={onChange}
          onFocus={() => {
            setHasFocus(true)
            onFocus?.()
          }}
          onBlur={() => {
            setHasFocus(false)
            onBlur?.()
          }}
        />
        {!!searchTerm && (
          <PressableOpacity
            accessibilityLabel={i18nService.t('labels.clear')}
            hitSlop={10}
            onPress={clear}
            // Else a browser would take the focus out of the field, and the term for searched.
            {...{onMouseDown: (event: Event) => event.preventDefault()}}
          >
            <CloseIcon width={scaledWidth(20)} color={COLORS.PRIMARY_TEXT} />
          </PressableOpacity>
        )}
      </View>
    </View>
  )
}
