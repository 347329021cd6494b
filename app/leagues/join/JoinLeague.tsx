import {useAnalytics} from '@app/analytics/useAnalytics'
import {res} from '@app/constants/res'
import {useFetchLeagues} from '@app/loading/cardActions'
import {panel, space, text} from '@app/theme/look'
import {GolfButton} from '@app/ui/GolfButton'
import {LoadingPage} from '@app/ui/LoadingPage'
import {PeltoText} from '@app/ui/PeltoText'
import {useI18n} from '@services/i18n/useI18n'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {CODE_LENGTH} from './codeSlots'
import {JoinGroupCodeInput} from './JoinGroupCodeInput'
import {useClipboardText} from './useClipboardText'
import {useJoinLeague} from './useJoinLeague'

/** Into a friend's league, by its code. */
export function JoinLeague() {
  useAnalytics(res.customAppEvents.leaguesJoinCodeView)
  const i18n = useI18n()
  const copied = useClipboardText()
  const {isLoading, joinLeague} = useJoinLeague()
  const reloadCards = useFetchLeagues()
  const [isLeaving, setIsLeaving] = useState(false)

  const submit = async (code: string) => {
    setIsLeaving(await joinLeague({code}))
    reloadCards()
  }

  // While the screen goes, its boxes would open the keyboard again.
  if (copied === undefined || isLoading || isLeaving) return <LoadingPage />
  return (
    <View style={[panel.page, styles.column]}>
      <PeltoText
        additionalOptions={{codeLength: CODE_LENGTH}}
        i18nKey="lobby.home.joinLeague.enterCode"
        style={[text.title, styles.heading]}
      />
      <JoinGroupCodeInput onCodeFilled={submit} />
      {/[0-9]{6}/.test(copied) && (
        <GolfButton
          kind="light"
          label={i18n.t('lobby.home.joinLeague.copyFromClipboard')}
          onPress={() => submit(copied)}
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
