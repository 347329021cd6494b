import {hp} from '@app/domain/screenShares'
import {Colors} from '@app/theme/Colors'
import {space, text} from '@app/theme/look'
import {WagerRow} from './WagerRow'
import type {WagerRowRecord} from './wagerRows'

/** For the lists of wagers. */
export const wagerList = {
  rowKey: ({id}: WagerRowRecord) => id,
  renderRow: ({id, ...row}: WagerRowRecord) => <WagerRow key={id} {...row} />,
  estimatedRowSize: 86,
  gap: space.line,
  refreshColor: Colors.neonPink,
  contentStyle: {
    paddingHorizontal: space.listEdge,
    paddingTop: space.listEdge,
  },
}

/** For what they show without any; it leaves room for a header on a small phone. */
export const emptyList = {
  imageSize: Math.min(200, hp(25)),
  styles: {
    containerStyle: {gap: space.gap, marginTop: hp(6), padding: space.edge},
    messageStyle: {...text.label, textAlign: 'center'},
  },
} as const
