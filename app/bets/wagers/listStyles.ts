import {hp} from '@app/domain/screenShares'
import {space, type as text} from '@app/theme/look'

/** For the lists of wagers. */
export const wagerList = {
  gap: space.line,
  contentStyle: {paddingHorizontal: 12, paddingTop: 12},
}

/** For what they show without any; it leaves room for a header on a small phone. */
export const emptyList = {
  imageSize: Math.min(200, hp(25)),
  styles: {
    containerStyle: {gap: space.gap, marginTop: hp(6), padding: space.edge},
    messageStyle: {...text.label, textAlign: 'center'},
  },
} as const
