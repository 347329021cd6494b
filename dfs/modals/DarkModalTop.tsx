import {
  BackgroundSvg,
  BackgroundSvgFill,
  BackgroundSvgPaths,
} from '@dfs/assets/BackgroundSvg'
import {
  ModalHeader,
  type ModalHeaderProps,
} from '@dfs/components/ModalHeader/ModalHeader'
import {scaledWidth} from '@dfs/styles/size'
import type {ComponentProps} from 'react'
import {themedStyles} from './smallModalStyles'

/** The patterned ground of a modal, and its header in a colour that shows there. */
export const DarkModalTop = ({
  fill = BackgroundSvgFill.GREY,
  background = BackgroundSvgPaths.BACKGROUND_1,
  ...header
}: Pick<ComponentProps<typeof BackgroundSvg>, 'fill' | 'background'> &
  Pick<ModalHeaderProps, 'componentId' | 'barStyle' | 'onDismiss'>) => (
  <>
    <BackgroundSvg fill={fill} background={background} top={scaledWidth(35)} />
    <ModalHeader {...header} fontColor={themedStyles.onDark.color} />
  </>
)
