import {Image} from 'react-native'

type Size = {width: number; height: number}

/** Rejects for a picture that can't be read. */
export const pictureSize = (address: string): Promise<Size> =>
  new Promise((resolve, reject) => {
    Image.getSize(address, (width, height) => resolve({width, height}), reject)
  })
