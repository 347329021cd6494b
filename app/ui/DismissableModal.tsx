/*
 * Shows either a web page or a message with up to two buttons in a box over the dimmed screen. The
 * caller owns the visibility: the cross, a press beside the box and the system's request to close
 * all run the action that onDismiss makes. An address wins over a message, whose title then only
 * names the modal for screen readers. Errors of the web page go to the crash reporter.
 */
import {hp, wp} from '@app/domain/screenShares'
import {Colors} from '@app/theme/Colors'
import {useHasSettled} from '@platform/async/useHasSettled'
import {crashReporter} from '@platform/crashReporter'
import {useI18n} from '@services/i18n/useI18n'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {Button} from './Button'
import {DimmedModal} from './DimmedModal'
import {Icon} from './Icon'
import {ModalButton} from './ModalButton'
import {messageTexts} from './messageTexts'
import {PeltoText} from './PeltoText'
import {Spinner} from './Spinner'
import {WrappedWebView} from './WrappedWebView'

export type ModalMessage = {
  title?: string
  body?: string
  okButtonLabel?: string
  /**
   * Nothing here closes the modal after this press; the action has to do so itself if it should.
   */
  okPressed?: () => void
  altOkButtonLabel?: string
  altOkPressed?: () => void
  /**
   * Replaces the usual size altogether, so it should give a width as well; its height becomes a
   * minimum.
   */
  customModalDimension?: StyleProp<ViewStyle>
}

type DismissableModalProps = {
  visible: boolean
  /** Of a web page, which the message's title names. */
  uri?: string
  content?: ModalMessage
  /** Makes the action that closes the modal, which never hides itself. */
  onDismiss: (isVisible: false) => () => void
}

export function DismissableModal({
  visible,
  uri,
  content,
  onDismiss,
}: DismissableModalProps) {
  // Called on each draw, so onDismiss must only return the action and change nothing itself.
  const dismiss = onDismiss(false)
  return (
    <DimmedModal
      label={content?.title || content?.body}
      visible={visible}
      onClose={dismiss}
    >
      {uri ? (
        <Box size={styles.page} onClose={dismiss}>
          <WrappedWebView
            source={{uri, headers: {'Content-Type': '*'}}}
            loading={<Spinner />}
            onError={({title, url, code}) => report(title, url, code)}
            onHttpError={({title, url, statusCode}) =>
              report(title, url, statusCode)
            }
          />
          <View style={styles.strip} />
        </Box>
      ) : (
        content && (
          <Box
            size={atLeast(content.customModalDimension ?? styles.message)}
            onClose={dismiss}
          >
            <Message {...content} />
          </Box>
        )
      )}
    </DimmedModal>
  )
}

type BoxProps = {
  size: StyleProp<ViewStyle>
  onClose: () => void
  children: ReactNode
}

/**
 * Puts the strip with the cross above the children, so both kinds of content close in the same
 * way.
 */
function Box({size, onClose, children}: BoxProps) {
  const i18n = useI18n()
  return (
    <View style={[styles.box, size]}>
      <View style={styles.strip}>
        <Button
          accessibilityLabel={i18n.t('words.close')}
          hitSlop={14}
          onPress={onClose}
        >
          <Icon name="close" size={30} />
        </Button>
      </View>
      {children}
    </View>
  )
}

function Message({
  title,
  body,
  okButtonLabel,
  okPressed,
  altOkButtonLabel,
  altOkPressed,
}: ModalMessage) {
  // Until this turns true the message ignores touches, so a press meant for the screen before
  // cannot hit a button that has just appeared. The cross lies outside the message and works at
  // once.
  const hasSettled = useHasSettled()
  return (
    <View style={[styles.content, !hasSettled && {pointerEvents: 'none'}]}>
      {!!title && <PeltoText style={messageTexts.title}>{title}</PeltoText>}
      {!!body && <PeltoText style={messageTexts.body}>{body}</PeltoText>}
      {!!okButtonLabel && (
        <ModalButton
          label={okButtonLabel}
          style={styles.button}
          onPress={okPressed}
        />
      )}
      {!!altOkButtonLabel && (
        <ModalButton
          label={altOkButtonLabel}
          style={styles.button}
          onPress={altOkPressed}
        />
      )}
    </View>
  )
}

/** On a small phone, a message may need more than its share of the height. */
function atLeast(size: StyleProp<ViewStyle>): ViewStyle {
  // Turns a height of 200 into a minHeight of 200 and keeps the rest, so a long body can stretch
  // the box up to its maxHeight. A minHeight in the given size comes later in the spread and wins.
  const {height, ...rest} = StyleSheet.flatten(size)
  return {minHeight: height, ...rest}
}

function report(name: string, message: string, code: number): void {
  // The code takes the place of a stack.
  const stack = String(code)
  crashReporter.recordError({name, message, stack})
  crashReporter.log(`WebView Error: ${name} || ${message} || ${stack}`)
}

/**
 * Half of this is also the message's bottom padding, which offsets part of the strip above: in a
 * box of 200 with a strip of 32, the message is centred at 108 instead of 116.
 */
const stripHeight = hp(4)

const styles = StyleSheet.create({
  box: {
    backgroundColor: Colors.white,
    borderRadius: 15,
    // A phone that is turned is lower than its pages were made for.
    maxHeight: '100%',
    overflow: 'hidden',
  },
  page: {height: hp(70), width: wp(85)},
  message: {height: hp(25), width: wp(90)},
  strip: {
    alignItems: 'center',
    flexDirection: 'row',
    height: stripHeight,
    justifyContent: 'flex-end',
    paddingHorizontal: 6,
  },
  content: {
    alignItems: 'center',
    flexGrow: 1,
    gap: 10,
    justifyContent: 'center',
    paddingBottom: stripHeight / 2,
    paddingHorizontal: 16,
  },
  button: {minWidth: 225},
})
