/**
 * Bands of screen proportions, long side to short side. Each takes a record of
 * overrides and keys it by the band's media query. An upper bound stops just short
 * of the next band.
 */
function band(min: string, max: string) {
  const query = `
    @media (min-aspect-ratio: ${min})
    and (max-aspect-ratio: ${max})
`
  return <T extends object>(overrides: T): Record<string, T> => ({
    [query]: overrides,
  })
}

export const addFortyByEighteen = band('2.18', '2.23')
export const addThirtyNineByEighteen = band('2.15', '2.1799999')
export const addNineteenByNineToSixteenByNine = band('1.8', '2.149999')
export const addNineteenByNineToThirtyFiveByEighteen = band('1.96', '2.149999')
export const addThirtyFiveByEighteenToSixteenByNine = band('1.8', '1.959999')
export const addSixteenByNine = band('1.77', '1.799999')
export const addFifteenByNineToTwelveByEight = band('1.52', '1.7699999')
export const addTwelveByEightAndBelow = band('1.33', '1.5199999')

export const Ratios = {
  FORTY_BY_NINE_BY_EIGHTEEN: addFortyByEighteen,
  THIRTY_NINE_BY_EIGHTEEN: addThirtyNineByEighteen,
  NINETEEN_BY_NINE_TO_SIXTEEN_BY_NINE: addNineteenByNineToSixteenByNine,
  NINETEEN_BY_NINE_TO_THIRTY_FIVE_BY_EIGHTEEN:
    addNineteenByNineToThirtyFiveByEighteen,
  THIRTY_FIVE_BY_EIGHTEEN_TO_SIXTEEN_BY_NINE:
    addThirtyFiveByEighteenToSixteenByNine,
  SIXTEEN_BY_NINE: addSixteenByNine,
  FIFTEEN_BY_NINE_TO_TWELVE_BY_EIGHT: addFifteenByNineToTwelveByEight,
  TWELVE_BY_EIGHT_AND_BELOW: addTwelveByEightAndBelow,
} as const

export const DeviceHeights = {
  SHORT_DEVICES: <T extends object>(overrides: T): Record<string, T> => ({
    '@media (max-device-height: 640 )': overrides,
  }),
} as const
