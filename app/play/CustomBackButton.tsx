import {CustomBackArrow} from '@app/navigation/headerButtons'
import {Colors} from '@app/theme/Colors'
import {isIOS} from '@platform/device/os'
import {keyboard} from '@platform/keyboard'
import {HeaderBackButton} from '@react-navigation/elements'
import {useI18n} from '@services/i18n/useI18n'
import {backTarget, type PlayView} from './playViews'

type CustomBackButtonProps = {
  playView: PlayView
  leagueType: string | undefined
  setPlayView: (view: PlayView) => void
}

/** Back through the menus, which are no screens of their own. */
export function CustomBackButton({
  playView,
  leagueType,
  setPlayView,
}: CustomBackButtonProps) {
  const i18n = useI18n()
  const target = backTarget(playView, leagueType)
  if (!target) return null
  return (
    <HeaderBackButton
      accessibilityLabel={i18n.t('words.back')}
      backImage={isIOS ? undefined : CustomBackArrow}
      displayMode="minimal"
      tintColor={Colors.peltoPink}
      onPress={() => {
        // The screen stays, and with it the keyboard of the search.
        keyboard.dismiss()
        setPlayView(target)
      }}
    />
  )
}
