/*
 * Offers live chat or e-mail in a modal whose open state belongs to the parent. Either choice logs
 * its own event and calls onClose, and the modal goes once the parent passes isOpen as false.
 */
import {res} from '@app/constants/res'
import {DismissableModal} from '@app/ui/DismissableModal'
import {start} from '@platform/async/start'
import {eventLogger} from '@platform/eventLogger'
import {supportChat} from '@platform/supportChat'
import {useI18n} from '@services/i18n/useI18n'
import {writeToSupport} from './writeToSupport'

const {
  contactSupportLiveChat,
  contactSupportEmail,
  contactSupportModalDismiss,
} = res.customAppEvents

/** Asks how the player wants to talk with the support. */
export function SupportChooser({
  isOpen,
  onClose,
}: {
  isOpen: boolean
  onClose: () => void
}) {
  const i18n = useI18n()

  // The close is asked for before the chat is presented, so the two don't compete for the screen.
  // The handler doesn't wait for the chat.
  const chat = () => {
    eventLogger.event(contactSupportLiveChat)
    onClose()
    start(supportChat.present())
  }
  // The translator is passed along because writeToSupport is a plain function and can't call a
  // hook.
  const write = () => {
    onClose()
    eventLogger.event(contactSupportEmail)
    writeToSupport(i18n)
  }
  const dismiss = () => {
    onClose()
    eventLogger.event(contactSupportModalDismiss)
  }

  return (
    <DismissableModal
      visible={isOpen}
      content={{
        title: i18n.t('profile.supportMethod'),
        okButtonLabel: i18n.t('profile.liveChat'),
        okPressed: chat,
        altOkButtonLabel: i18n.t('profile.email'),
        altOkPressed: write,
      }}
      onDismiss={() => dismiss}
    />
  )
}
