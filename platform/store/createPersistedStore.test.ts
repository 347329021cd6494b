import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import {createPersistedStore} from './createPersistedStore'

const names = createSlice({
  name: 'names',
  initialState: {first: '', last: ''},
  reducers: {
    setFirst(state, {payload}: PayloadAction<string>) {
      state.first = payload
    },
    setLast(state, {payload}: PayloadAction<string>) {
      state.last = payload
    },
  },
})
const {setFirst, setLast} = names.actions

test('subscribers hear of a batch once, at its end, even when it fails', () => {
  const {store, batch} = createPersistedStore(names.reducer, {
    key: 'names',
    slices: [],
    secretSlices: [],
  })
  const seen: string[] = []
  store.subscribe(() => {
    const {first, last} = store.getState()
    seen.push(`${first} ${last}`)
  })

  batch(() => {
    store.dispatch(setFirst('Ann'))
    batch(() => store.dispatch(setLast('Lee')))
    expect(store.getState().last).toBe('Lee')
    expect(seen).toEqual([])
  })
  expect(seen).toEqual(['Ann Lee'])

  expect(() =>
    batch(() => {
      store.dispatch(setFirst('Bea'))
      throw new Error('later')
    }),
  ).toThrow('later')
  store.dispatch(setFirst('Cleo'))
  expect(seen.slice(1)).toEqual(['Bea Lee', 'Cleo Lee'])
})
