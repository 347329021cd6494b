/*
 * Connects an id, a translation key and an icon component to TabItem, and colours the icon to
 * match its state.
 */
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import type {ComponentType} from 'react'
import {TabItem} from './TabItem'

export type TabIcon = ComponentType<{width: number; color?: string}>

/** A tab that knows from the ids whether it is the active one. */
export function Tab({
  type,
  activeTab,
  onPress,
  Icon,
  i18nKey,
}: {
  type: string
  /**
   * Left out, it equals no id, and the tab is drawn as not active.
   */
  activeTab?: string
  onPress?: () => void
  Icon: TabIcon
  i18nKey: string
}) {
  const i18nService = useI18nService()
  const isActive = type === activeTab
  // showIcon is set outright because TabItem's default would hide the icon under ostrel.
  return (
    <TabItem
      showIcon
      isActive={isActive}
      text={i18nService.t(i18nKey)}
      icon={
        <Icon
          width={scaledWidth(20)}
          color={isActive ? COLORS.PRIMARY_TEXT : COLORS.SECONDARY_TEXT}
        />
      }
      onPress={onPress}
    />
  )
}
