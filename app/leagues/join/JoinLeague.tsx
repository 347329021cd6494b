/*
 * Lets the player type or paste a code and join a league with it. Both ways end in submit, which
 * waits for joinLeague, keeps its result in isDone and reloads the cards. A loading page replaces
 * the boxes while the join runs and once it is done; after a refusal the boxes come back empty,
 * since their digits were lost when they were unmounted.
 */
import {useAnalytics} from '@app/analytics/useAnalytics'
import {res} from '@app/constants/res'
import {useFetchLeagues} from '@app/loading/cardActions'
import {goHome} from '@app/tabs/goHome'
import {panel, space, text} from '@app/theme/look'
import {GolfButton} from '@app/ui/GolfButton'
import {LoadingPage} from '@app/ui/LoadingPage'
import {PeltoText} from '@app/ui/PeltoText'
import {appState} from '@platform/appState'
import {start} from '@platform/async/start'
import {clipboard} from '@platform/clipboard'
import {useIsFocused, useNavigation} from '@react-navigation/native'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {CODE_LENGTH} from './codeSlots'
import {JoinGroupCodeInput} from './JoinGroupCodeInput'
import {useJoinLeague} from './useJoinLeague'

/** Into a friend's league, by its code. */
export function JoinLeague() {
  useAnalytics(res.customAppEvents.leaguesJoinCodeView)
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const {isLoading, joinLeague} = useJoinLeague()
  const reloadCards = useFetchLeagues()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const [isDone, setIsDone] = useState(false)
  const [mayPaste, setMayPaste] = useState(false)
  // Asks on mount and on each return to the app, since a code may have been copied elsewhere in
  // the meantime. What onReturn gives back is the effect's cleanup, so the listening ends with the
  // screen.
  useEffect(() => {
    const look = () => start(clipboard.mayHaveText().then(setMayPaste))
    look()
    return appState.onReturn(look)
  }, [])
  // Whoever was elsewhere when the answer came has nothing left to do here.
  useEffect(() => {
    // Both must hold: if the join ends while another screen is in front, goHome waits until this
    // one has the focus again.
    if (isDone && isFocused) goHome(navigation)
  }, [isDone, isFocused, navigation])

  const submit = async (code: string) => {
    // A false result keeps the screen open for another try; the cards are reloaded either way.
    setIsDone(await joinLeague({code}))
    reloadCards()
  }

  const paste = async () => {
    const copied = await clipboard.getText()
    // Six digits in a row anywhere in the text are enough, and the whole trimmed text is sent, not
    // the digits alone: " Join 123456 " goes out as "Join 123456".
    if (/[0-9]{6}/.test(copied)) return submit(copied.trim())
    togglePopup(true, {
      body: i18n.t('lobby.home.joinLeague.noCodeCopied'),
      okButtonLabel: i18n.t('words.ok'),
    })
  }

  // While the screen goes, its boxes would open the keyboard again.
  if (isLoading || isDone) return <LoadingPage />
  return (
    <View style={[panel.page, styles.column]}>
      <PeltoText
        additionalOptions={{codeLength: CODE_LENGTH}}
        i18nKey="lobby.home.joinLeague.enterCode"
        style={[text.title, styles.heading]}
      />
      <JoinGroupCodeInput onCodeFilled={submit} />
      {mayPaste && (
        <GolfButton
          kind="light"
          label={i18n.t('lobby.home.joinLeague.copyFromClipboard')}
          onPress={paste}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    gap: space.gap,
    padding: space.edge,
    paddingTop: space.edge * 2,
  },
  heading: {textAlign: 'center'},
})
