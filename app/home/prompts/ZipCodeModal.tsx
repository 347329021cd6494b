/*
 * Asks for a zip code a moment after it is allowed to, then sends the code in the background.
 * Typing changes one state and submitting copies it to another, which starts the sending. The
 * modal disappears at once on submit, but the component must stay mounted for the effect to go on
 * asking. The store learns the code through updateZipCode, while the end of the onboarding is
 * announced without waiting for that.
 */
import {res} from '@app/constants/res'
import {wp} from '@app/domain/screenShares'
import {isValidUSZip} from '@app/domain/validation'
import {useGolfDispatch} from '@app/store'
import {setHasSeenZipCodeModal} from '@app/store/slices/settings'
import {Colors} from '@app/theme/Colors'
import {space, text} from '@app/theme/look'
import {DimmedModal} from '@app/ui/DimmedModal'
import {GolfButton} from '@app/ui/GolfButton'
import {PeltoText} from '@app/ui/PeltoText'
import {keepAsking} from '@platform/async/untilAnswered'
import {deviceEvents} from '@platform/deviceEvents'
import {eventLogger} from '@platform/eventLogger'
import {TextInput} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {updateZipCode} from './updateZipCode'

const DELAY_MS = 1000
/**
 * Limits the field and also tells when an entry is complete enough to be called wrong.
 */
const ZIP_LENGTH = 5

/** Asks where those live who don't share their location: prizes depend on it. */
export function ZipCodeModal({canDisplayModal}: {canDisplayModal: boolean}) {
  const i18n = useI18n()
  const dispatch = useGolfDispatch()
  const [isVisible, setIsVisible] = useState(false)
  const [zipCode, setZipCode] = useState('')
  // What was submitted, apart from what is being typed: if the effect followed zipCode instead, it
  // would send while the player is still typing. It is undefined until the first submit.
  const [given, setGiven] = useState<string>()

  // Nobody is asked for it twice.
  useEffect(() => {
    // What keepAsking returns becomes the effect's cleanup, so it runs when the component goes or
    // another code is given.
    if (given) return keepAsking(() => dispatch(updateZipCode(given)))
  }, [dispatch, given])

  useEffect(() => {
    if (!canDisplayModal) return
    eventLogger.event(res.customAppEvents.zipCodeModalView)
    // The last argument is handed to setIsVisible, so the timer calls it with true.
    const timer = setTimeout(setIsVisible, DELAY_MS, true)
    // If the permission is withdrawn or the component goes within the second, the modal doesn't
    // appear.
    return () => clearTimeout(timer)
  }, [canDisplayModal])

  // The hooks stand above this, so the sending effect stays alive while the modal is hidden.
  if (!isVisible) return null
  const isValid = isValidUSZip(zipCode)
  // An unfinished code isn't called wrong: '152' only keeps the button disabled, while five
  // characters that fail the check also bring up the error.
  const isWrong = !isValid && zipCode.length === ZIP_LENGTH
  const submit = () => {
    dispatch(setHasSeenZipCodeModal(true))
    setGiven(zipCode)
    // Hides the modal without waiting for the server; the effect that depends on given takes over
    // from here.
    setIsVisible(false)
    deviceEvents.emit('onboardingComplete')
  }

  return (
    <DimmedModal
      visible
      label={i18n.t('locationHandling.zipCodeModal.body')}
      dimming={0.7}
    >
      <View style={styles.card}>
        <PeltoText
          i18nKey="locationHandling.zipCodeModal.body"
          style={[text.heading, styles.text]}
        />
        <TextInput
          accessibilityLabel={i18n.t(
            'locationHandling.zipCodeModal.inputPlaceholder',
          )}
          keyboardType="number-pad"
          maxLength={ZIP_LENGTH}
          placeholder={i18n.t('locationHandling.zipCodeModal.inputPlaceholder')}
          placeholderTextColor={Colors.tabGrey}
          style={styles.input}
          autoComplete="postal-code"
          textContentType="postalCode"
          value={zipCode}
          onChangeText={setZipCode}
        />
        <PeltoText
          aria-hidden={!isWrong}
          i18nKey="locationHandling.zipCodeModal.error"
          style={[text.note, styles.error, !isWrong && styles.hidden]}
        />
        <GolfButton
          disabled={!isValid}
          label={i18n.t('locationHandling.zipCodeModal.submit')}
          style={styles.button}
          onPress={submit}
        />
      </View>
    </DimmedModal>
  )
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: Colors.white,
    borderRadius: 15,
    gap: space.line,
    padding: space.edge,
    width: wp(85),
  },
  text: {textAlign: 'center'},
  input: {
    backgroundColor: Colors.barelyBlue,
    borderColor: Colors.darkBlue,
    borderRadius: 10,
    borderWidth: 1,
    color: Colors.darkBlue,
    fontFamily: res.Fonts.FoundersGroteskMedium,
    fontSize: 22,
    height: 52,
    marginTop: space.line,
    textAlign: 'center',
    width: 180,
  },
  error: {color: Colors.loserRed, textAlign: 'center'},
  // Keeps its line, so that the button doesn't move under the finger.
  hidden: {opacity: 0},
  button: {minWidth: 180},
})
