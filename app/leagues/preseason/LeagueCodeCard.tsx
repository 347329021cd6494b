/*
 * Shows the code of the current league on a button that copies it and lets a short note appear.
 * The store decides what is drawn: nothing if nobody can join, the progress of the invite read
 * while there is no code, and otherwise the code. These choices come after the hooks, which have
 * to run in the same order on each render.
 */
import {res} from '@app/constants/res'
import {useGroupInvite} from '@app/leagues/home/useGroupInvite'
import {useHapticFeedback} from '@app/lib/useHapticFeedback'
import {useRedux} from '@app/store'
import {useMembers} from '@app/store/known/members'
import {selectCurrentLeague} from '@app/store/selectors'
import {panel, text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {OnceRead} from '@app/ui/OnceRead'
import {PeltoText} from '@app/ui/PeltoText'
import {start} from '@platform/async/start'
import {clipboard} from '@platform/clipboard'
import {useRef} from 'react'
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {type FadeInHandle, FadeInView} from './FadeInView'

/** Shown as long as somebody can join with it. */
export function LeagueCodeCard({style}: {style?: StyleProp<ViewStyle>}) {
  const {
    _id = '',
    invite,
    registrationSettings,
    status,
  } = useRedux(selectCurrentLeague)
  const {soFar} = useMembers(_id)
  // The code itself is taken from the store. This read is only handed to OnceRead, which offers
  // another try when it fails.
  const read = useGroupInvite({groupId: _id})
  const feelTap = useHapticFeedback()
  const note = useRef<FadeInHandle>(null)

  const code = invite?.code
  // A league without settings gets a maxUsers of 0 and isn't joinable, so the card stays away.
  const {joinable, maxUsers = 0} = registrationSettings ?? {}
  const isOpen = status === res.Groups.Status.Registration && joinable === true
  // With a maxUsers of 6 the card is there for five members and gone with the sixth. Members are
  // counted as far as they are known, so the card doesn't wait for the full list.
  if (!isOpen || soFar.length >= maxUsers) return null
  if (!code) return <OnceRead of={read}>{null}</OnceRead>

  // The feedback comes after the clipboard has taken the code; if that rejects, there is neither a
  // tap nor a note.
  const copy = async () => {
    await clipboard.setText(code)
    feelTap()
    // The card may have gone while the clipboard was awaited, and the ref is null then.
    note.current?.startFade()
  }

  return (
    <Button
      containerStyle={[panel.card, styles.card, style]}
      onPress={() => start(copy)}
    >
      <PeltoText
        additionalOptions={{code}}
        i18nKey="leagueHome.inactive.leagueCode"
        style={text.heading}
      />
      <FadeInView
        ref={note}
        duration={250}
        style={styles.note}
        visibleDuration={3000}
      >
        <PeltoText i18nKey="leagueHome.inactive.codeCopied" style={text.note} />
      </FadeInView>
    </Button>
  )
}

/**
 * The note is taken out of the layout, so the code doesn't move when the note comes and goes.
 */
const styles = StyleSheet.create({
  card: {alignItems: 'center', justifyContent: 'center', minHeight: 96},
  note: {bottom: 12, position: 'absolute'},
})
