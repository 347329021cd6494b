/*
 * Lays out a how-to-play screen as a column: the header on top, the caller's pictures in the
 * middle, and a bottom bar with the way to the rules. The caller supplies the outer style, and the
 * header and the bar's dismissal both work on the same component id.
 */
import {HowToPlayBottomBar} from '@dfs/components/BottomBars/HowToPlayBottomBar'
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {ContentTypes} from '@dfs/enums/configuration'
import type {I18NType} from '@dfs/setup/hostTypes'
import {useConfigService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {Navigation, useStatusBar} from '@platform/navigation'
import type {ReactNode} from 'react'
import {type StyleProp, View, type ViewStyle} from 'react-native'

/** Explains the game, with the way to its full rules. */
export function HowToPlayModal({
  componentId,
  title,
  showRules,
  style,
  children,
}: {
  componentId: string
  title?: I18NType
  showRules: boolean
  style: StyleProp<ViewStyle>
  children: ReactNode
}) {
  // The rules' address is looked up on each render; `??` keeps a missing one from reaching the bar
  // as null or undefined.
  const configService = useConfigService()
  useStatusBar('dark')
  return (
    <View style={style}>
      <ModalHeader componentId={componentId} title={title} />
      {children}
      <HowToPlayBottomBar
        dismissModal={() => start(Navigation.dismissModal(componentId))}
        showRules={showRules}
        rulesUrl={configService.getUrl(ContentTypes.HOW_TO_PLAY) ?? ''}
      />
    </View>
  )
}
