import {StyleSheet} from 'react-native'

/** Of the tournament's scoreboard: its header and its rows. */
export const columns = StyleSheet.create({
  position: {textAlign: 'center', width: '14%'},
  player: {width: '52.5%'},
  par: {textAlign: 'center', width: '9.5%'},
  thru: {textAlign: 'center', width: '24%'},
})
