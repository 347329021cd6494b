import type {ReactNode} from 'react'
import type {ImageSourcePropType} from 'react-native'

export type Colour = string | {light: string; dark: string}

/** A registered component that stands in a top bar. */
export type BarComponent = {
  id?: string
  name: string
  passProps?: object
  alignment?: 'center' | 'fill'
}

export type TopBarButton = {
  id: string
  component?: BarComponent
  icon?: ImageSourcePropType
  accessibilityLabel?: string
}

export type Options = {
  topBar?: {
    visible?: boolean
    title?: {
      text?: string
      color?: Colour
      component?: BarComponent
      alignment?: 'center' | 'fill'
    }
    background?: {color?: Colour}
    backButton?: {
      visible?: boolean
      title?: string
      color?: Colour
      /** Reported when the button is pressed. */
      id?: string
      /** False: a press, or the phone's own way back, only reports the button. */
      popStackOnPress?: boolean
      enableMenu?: boolean
    }
    leftButtons?: readonly TopBarButton[]
    rightButtons?: readonly TopBarButton[]
  }
  bottomTab?: {
    text?: string
    icon?: ImageSourcePropType
    textColor?: Colour
    selectedTextColor?: Colour
    iconColor?: Colour
    selectedIconColor?: Colour
    fontFamily?: string
    fontSize?: number
    iconInsets?: {top?: number; bottom?: number; left?: number; right?: number}
    badge?: string
    badgeColor?: Colour
    testID?: string
  }
  bottomTabs?: {
    visible?: boolean
    backgroundColor?: Colour
    titleDisplayMode?: 'alwaysShow' | 'showWhenActive' | 'alwaysHide'
    animateTabSelection?: boolean
    /** The other tabs are built once the first one is on show, or when selected. */
    tabsAttachMode?: 'afterInitialTab' | 'onSwitchToTab'
    /** Merged from outside, these select a tab. */
    currentTabIndex?: number
    currentTabId?: string
  }
  /** False for a screen that works on while its tab is hidden, as one with live events. */
  restsWhenHidden?: boolean
  layout?: {
    orientation?: readonly 'portrait'[]
    componentBackgroundColor?: Colour
  }
  statusBar?: {visible?: boolean; style?: 'light' | 'dark'}
  overlay?: {interceptTouchOutside?: boolean}
  modalPresentationStyle?: 'default' | 'fullScreen' | 'overCurrentContext'
  modal?: {swipeToDismiss?: boolean}
  /** Swiping back inside a stack. */
  popGesture?: boolean
  /** The phone's back key, or the browser's back button. */
  hardwareBackButton?: {
    dismissModalOnPress?: boolean
    popStackOnPress?: boolean
  }
}

export type ComponentLayout = {
  id?: string
  /** The name that the component is registered under. */
  name: string
  /** Handed over by reference: functions, elements and numbers stay what they are. */
  passProps?: object
  options?: Options
}

export type StackLayout = {
  stack: {
    id?: string
    children: readonly ComponentLayout[]
    options?: Options
  }
}

type BottomTabsLayout = {
  bottomTabs: {
    id?: string
    children: readonly (StackLayout | ComponentLayout)[]
    options?: Options
  }
}

export type Layout = ComponentLayout | StackLayout | BottomTabsLayout

/** What every registered component gets besides the values that its opener passes. */
export type ScreenProps = {componentId: string}

/**
 * A component that can be registered. Its static options are its defaults, fixed or
 * worked out from the values that it is opened with.
 */
export type RegisteredComponent<P = never> = ((props: P) => ReactNode) & {
  options?: Options | ((props: P) => Options)
}

export type ButtonPress = {
  buttonId: string
  componentId: string
  /** Tells apart two screens that bear one id. */
  instance: string
}

export type Appearance = {
  componentId: string
  instance: string
  componentName: string
  /** "Component" is a screen or an overlay; the others stand in a top bar. */
  componentType: 'Component' | 'TopBarTitle' | 'TopBarButton'
}

export type ModalDismissal = {
  /** The id of the modal's outermost layout. */
  componentId: string
  /** The screens that it held. */
  instances: readonly string[]
}

export type TabSelection = {
  selectedTabIndex: number
  unselectedTabIndex: number
}
