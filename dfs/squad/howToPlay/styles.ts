/*
 * Styles both how-to-play modals, with tighter spacing and lower pictures under two aspect-ratio
 * queries. The content is centred while it fits and can grow past the scroll view when it doesn't,
 * as it has flexGrow instead of a fixed height.
 */
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {Ratios} from '@dfs/styles/ratios'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'

/**
 * Holds only vertical sizes, since height is what runs out on a short screen. For a title, two
 * steps and both pictures this saves 16 + 16 + 17 + 32 = 81 scaled units; draft, for example,
 * gives up 5 in height and 12 in margin.
 */
const onShortScreens = {
  title: {marginVertical: scaledWidth(8)},
  step: {marginBottom: scaledWidth(8)},
  draft: {height: scaledWidth(80), marginBottom: scaledWidth(4)},
  milestones: {height: scaledWidth(120), marginBottom: scaledWidth(4)},
}

export const {styles} = combineStyles({
  defaultStyles: MediaQueryStyleSheet.create(
    {
      modal: {flex: 1, backgroundColor: COLORS.BASE_BACKGROUND},
      content: {
        flexGrow: 1,
        alignItems: 'center',
        justifyContent: 'center',
        padding: scaledWidth(16),
      },
      title: {
        ...Typography.TITLE,
        marginVertical: scaledWidth(16),
        color: COLORS.SUCCESS,
      },
      step: {
        ...Typography.BODY,
        marginBottom: scaledWidth(16),
        textAlign: 'center',
      },
      draft: {
        width: scaledWidth(343),
        height: scaledWidth(85),
        marginBottom: scaledWidth(16),
      },
      milestones: {
        width: scaledWidth(343),
        height: scaledWidth(140),
        marginBottom: scaledWidth(16),
      },
      bullets: {...Typography.BODY, width: scaledWidth(328)},
    },
    {
      ...Ratios.SIXTEEN_BY_NINE(onShortScreens),
      ...Ratios.FIFTEEN_BY_NINE_TO_TWELVE_BY_EIGHT(onShortScreens),
    },
  ),
})
