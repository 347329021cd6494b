/*
 * Lays out the responsible gaming screen: the partner's text on top, then two tabs that switch
 * between play limits and self-exclusion. The selected tab is local state, and the scroll view's
 * ref is lent to the partner block so that it can bring the page back to its top. The info screen
 * is reached from the modal header when shown as a modal, and otherwise from the button in the
 * page options.
 */
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {PressableIconTypes} from '@dfs/enums/interface'
import {InfoIcon} from '@dfs/icons/messages'
import {openModalV2} from '@dfs/navigation/modals'
import {iconButton, pageOptions} from '@dfs/navigation/pageOptions'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import type {ScreenProps} from '@platform/navigation'
import {ScrollView, type ScrollViewElement, Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {useRef, useState} from 'react'
import {View} from 'react-native'
import {Exclusion} from '../exclusion/Exclusion'
import {Limits} from './Limits'
import {RorozozHealth} from './RorozozHealth'
import {styles} from './styles'

const {HOME, RESPONSIBLE_GAMING_INFO} = NAVIGATION_SCREENS.RESPONSIBLE_GAMING
const TEXTS = 'profile.responsibleGaming'

/** Where players limit their own play. */
export function ResponsibleGaming({
  componentId,
  isModal = false,
}: ScreenProps & {
  /** Such a screen has no top bar. */
  isModal?: boolean
}) {
  const i18nService = useI18nService()
  // Filled once the scroll view is mounted; until then the optional call in scrollToTop does
  // nothing.
  const scroll = useRef<ScrollViewElement>(null)
  // Only the selected tab's content is mounted, so switching drops whatever component state the
  // other one held.
  const [tab, setTab] = useState<'limits' | 'exclusion'>('limits')

  return (
    <View style={styles.screen}>
      {isModal && (
        <ModalHeader
          componentId={componentId}
          title={{i18nKey: `${TEXTS}.title`}}
          rightButton={{
            accessibilityLabel: i18nService.t(`${TEXTS}.info.open`),
            icon: (
              <InfoIcon width={scaledWidth(18)} color={COLORS.PRIMARY_TEXT} />
            ),
            // Leads to the same screen as the button in the static options below, since a modal
            // has no top bar to carry that button.
            onPress: () => openModalV2({screen: RESPONSIBLE_GAMING_INFO}),
          }}
        />
      )}
      <ScrollView ref={scroll}>
        <RorozozHealth
          scrollToTop={({animated}) =>
            scroll.current?.scrollTo({y: 0, animated})
          }
        />
        <View accessibilityRole="tablist" style={styles.tabs}>
          <ResponsibleGamingHeader
            buttonText={i18nService.t(`${TEXTS}.limits`)}
            isActive={tab === 'limits'}
            onPress={() => setTab('limits')}
          />
          <ResponsibleGamingHeader
            buttonText={i18nService.t(`${TEXTS}.exclusion`)}
            isActive={tab === 'exclusion'}
            onPress={() => setTab('exclusion')}
          />
        </View>
        {tab === 'limits' ? <Limits /> : <Exclusion />}
      </ScrollView>
    </View>
  )
}

/**
 * Holds no state: the parent decides which tab is active. That one flag drives both the look and
 * aria-selected, so what is seen and what a screen reader announces stay together.
 */
function ResponsibleGamingHeader({
  buttonText,
  isActive,
  onPress,
}: {
  buttonText: string
  isActive: boolean
  onPress: () => void
}) {
  return (
    <PressableOpacity
      accessibilityRole="tab"
      aria-selected={isActive}
      style={[styles.tab, isActive && styles.activeTab]}
      onPress={onPress}
    >
      <Text style={[styles.tabText, isActive && styles.activeTabText]}>
        {buttonText}
      </Text>
    </PressableOpacity>
  )
}

// The name and options sit on the component itself, where they can be read without rendering it.
ResponsibleGaming.screenName = HOME
ResponsibleGaming.options = pageOptions(
  'profile.responsibleGaming.title',
  iconButton('info', PressableIconTypes.INFO, {
    screen: RESPONSIBLE_GAMING_INFO,
  }),
)
