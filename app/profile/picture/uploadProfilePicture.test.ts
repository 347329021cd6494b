/*
 * Runs the picking and uploading flow with a fake picker and notes which callbacks fire, so that
 * each row ends in a list of outcomes. A separate test looks at the form that is built for a
 * picture without a name.
 */
import {CANCELLED, imagePicker} from '@platform/imagePicker'
import {UNREADABLE} from '@platform/imagePicker/types'
import {createPhotoFormData, uploadProfilePicture} from './uploadProfilePicture'

// The real types are spread in so that the error messages and the checks made on them stay
// genuine; just the picker itself is replaced.
jest.mock('@platform/imagePicker', () => ({
  ...jest.requireActual('@platform/imagePicker/types'),
  imagePicker: {openLibrary: jest.fn(), clean: async () => {}},
}))

const picked = {path: 'file:///cut.jpg', mime: 'image/jpeg', filename: 'me.jpg'}

const took = async () => picked
const failed = (message: string) => async () => {
  throw new Error(message)
}

// Where the pick fails, the upload is set to fail too: were it reached by mistake, an extra 'not
// saved' would break the expected list.
test.each([
  ['a picture that is taken', took, async () => '/new', ['uploaded /new']],
  ['an answer without a path', took, async () => '', []],
  ['a lost upload', took, failed('offline'), ['not saved']],
  [
    'a picture that can’t be read',
    failed(UNREADABLE),
    failed(''),
    ['not saved'],
  ],
  ['a player who picks nothing', failed(CANCELLED), failed(''), []],
  [
    'pictures that are closed to us',
    failed('denied'),
    failed(''),
    ['no access'],
  ],
])('%s', async (_, pick, upload, outcome) => {
  jest.mocked(imagePicker.openLibrary).mockImplementation(pick)
  const heard: string[] = []
  await uploadProfilePicture({
    onSelectSuccess: upload,
    onUploadSuccess: path => heard.push(`uploaded ${path}`),
    onAccessError: () => heard.push('no access'),
    onSaveError: () => heard.push('not saved'),
  })
  expect(heard).toEqual(outcome)
})

test('a picture without a name gets one', () => {
  // Replacing append records the photo object as it was passed; a standard form would turn a plain
  // object into a string.
  const append = jest.spyOn(FormData.prototype, 'append').mockReturnValue()
  createPhotoFormData({...picked, filename: null}, {userId: 'u1'})
  const photo = {name: 'hello', type: 'image/jpeg', uri: picked.path}
  expect(append.mock.calls).toEqual([
    ['photo', photo],
    ['userId', 'u1'],
  ])
  append.mockRestore()
})
