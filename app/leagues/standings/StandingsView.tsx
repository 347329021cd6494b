/*
 * Draws the table in two halves side by side: ranks and names at a fixed width, and the figures in
 * a view that scrolls sideways. The first column of the data goes to the left half, the others to
 * the right one. The halves are laid out apart, so they line up only because both are given the
 * same row height. Taps on the headers of either half go to the same handler.
 */
import type {StandingsColumn, StandingsMember} from '@app/domain/standings'
import {useRedux} from '@app/store'
import {selectUserId} from '@app/store/selectors'
import {Colors} from '@app/theme/Colors'
import {space} from '@app/theme/look'
import {List} from '@platform/list'
import {ScrollView} from '@platform/primitives'
import {StyleSheet, View} from 'react-native'
import {FixedRow} from './FixedRow'
import {Header, type OnSort} from './Header'
import {ScrollingCell} from './ScrollingCell'

/**
 * Shared by the names and the figures; a row that differs in one half would shift everything
 * beneath it.
 */
const ROW_HEIGHT = 32
const TOTAL_WIDTH = 70
const RECORD_WIDTH = 70
const PLACE_WIDTH = 50
const SCORE_WIDTH = 150

type Figures = StandingsColumn<number | string | undefined>

type StandingsViewProps = {
  /**
   * The names come first; then totals, records, one column for each placement, and scores. The
   * widths below rely on this order.
   */
  standingData: [StandingsColumn<StandingsMember>, ...Figures[]]
  totalPlacements: number
  onRefresh: () => void
  onSort: OnSort
}

/** Names stand still while the figures beside them scroll. */
export function StandingsView({onRefresh, ...table}: StandingsViewProps) {
  // The whole table is the list's only row, hence the constant key. The list is there for its
  // scrolling and its pull to refresh.
  return (
    <List
      contentStyle={styles.page}
      renderRow={row => <Table {...row} />}
      rowKey={() => 'table'}
      rows={[table]}
      onRefresh={onRefresh}
    />
  )
}

function Table({
  standingData: [users, ...figures],
  totalPlacements,
  onSort,
}: Omit<StandingsViewProps, 'onRefresh'>) {
  // While there is no user id nobody is marked as the player; otherwise a member without an id
  // would match it, undefined being equal to undefined.
  const userId = useRedux(selectUserId)
  // Matched to the figures by position: with two placements this is 70, 70, 50, 50, 150. A new
  // column needs its width at the same place.
  const widths = [
    TOTAL_WIDTH,
    RECORD_WIDTH,
    ...Array.from({length: totalPlacements}, () => PLACE_WIDTH),
    SCORE_WIDTH,
  ]

  // Places count from zero, so place 0 is shown as rank 1. A member without a place takes its
  // position in the current order instead.
  return (
    <View style={styles.table}>
      <View style={styles.fixed}>
        <Header columns={users.header} onPress={onSort} />
        {users.values.map((member, index) => (
          <FixedRow
            key={member.userId ?? index}
            avatarURL={member.avatarURL}
            isMe={!!userId && member.userId === userId}
            rank={(member.place ?? index) + 1}
            rowHeight={ROW_HEIGHT}
            username={member.username}
          />
        ))}
      </View>
      <ScrollView bounces={false} horizontal style={styles.scrolling}>
        {figures.map(({header, values}, column) => {
          // Header and cells of the last column both learn of it, as the cells round their right
          // corners.
          const isLast = column === figures.length - 1
          return (
            <View key={header[0]?.key} style={{width: widths[column]}}>
              <Header columns={header} lastColumn={isLast} onPress={onSort} />
              {values.map((content, row) => (
                <ScrollingCell
                  // biome-ignore lint/suspicious/noArrayIndexKey: a cell is no more than its place
                  key={row}
                  content={content}
                  lastColumn={isLast}
                  rowHeight={ROW_HEIGHT}
                />
              ))}
            </View>
          )
        })}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {padding: space.listEdge},
  table: {
    backgroundColor: Colors.white,
    borderColor: Colors.borderGray,
    borderRadius: 15,
    borderWidth: 1,
    flexDirection: 'row',
    overflow: 'hidden',
    paddingBottom: space.line,
  },
  fixed: {width: 190},
  scrolling: {borderLeftColor: Colors.borderGray, borderLeftWidth: 1},
})
