/*
 * Draws the search field for a question about the winner. The typed text isn't kept here: each
 * change goes to search of the shared picking state under the question's id, and comes back
 * through searches as the field's value. So every question has a search of its own.
 */
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {Icon} from '@app/ui/Icon'
import {TextInput, type TextInputElement} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import type {GolfQuestion} from '@services/shared/records'
import {useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import {usePicking} from './picking'

/** The search above the golfers, who are rows of the list themselves. */
export function EventWinnerWagering({question}: {question: GolfQuestion}) {
  const i18n = useI18n()
  const {searches, search} = usePicking()
  // Only for the button with the magnifier, which moves the focus into the field. It doesn't have
  // to start a search, since typing already does.
  const input = useRef<TextInputElement>(null)
  const placeholder = i18n.t('pickSelection.searchPlaceholder')
  // Before the first typing there is no entry for the question; the empty string keeps the field
  // controlled from the start.
  return (
    <View style={styles.bar}>
      <TextInput
        ref={input}
        accessibilityLabel={placeholder}
        autoCorrect={false}
        placeholder={placeholder}
        placeholderTextColor={Colors.inactiveGray}
        spellCheck={false}
        style={styles.input}
        value={searches[question._id] ?? ''}
        onChangeText={typed => search(question._id, typed)}
      />
      <Button
        accessibilityLabel={i18n.t('pickSelection.search')}
        containerStyle={styles.icon}
        onPress={() => input.current?.focus()}
      >
        <Icon name="magnify" />
      </Button>
    </View>
  )
}

/**
 * The radius of 24 is half the bar's height of 48, which makes its ends round. The lineHeight is
 * set to undefined to undo the one that text.body may bring.
 */
const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: Colors.white,
    borderColor: Colors.borderGray,
    borderRadius: 24,
    borderWidth: 1,
    flexDirection: 'row',
    height: 48,
  },
  // Its own room and corners: the ring around it would cut its text.
  input: {
    ...text.body,
    borderRadius: 24,
    flex: 1,
    height: '100%',
    lineHeight: undefined,
    paddingLeft: 18,
  },
  icon: {
    alignItems: 'center',
    height: 48,
    justifyContent: 'center',
    width: 48,
  },
})
