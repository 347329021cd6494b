/*
 * Tests a drawing's way from the server's text to the screen. Recolouring and reading are tried
 * alone first, then the whole component with a mocked HTTP client and a mocked address. In the
 * long test each step starts from the failure or picture that the step before left behind, so
 * their order matters.
 */
import {services} from '@dfs/services'
import {Library} from '@dfs/useCases/renderUseCase'
import {Text} from '@platform/primitives'
import {storage} from '@platform/storage'
import {render, screen, waitFor} from '@testing-library/react-native'
import {ImageWrapper} from './ImageWrapper'
import {readDrawing, recolour, vectorClient} from './vectorPicture'

const DRAWING =
  '<svg viewBox="0 0 2 2"><defs><linearGradient id="a"/></defs><path fill="url(#a)" fill-rule="evenodd"/><path fill="none" d="M0 0"/></svg>'

// `fill-rule` has to survive because the pattern wants `fill="` right after a blank.
test('a colour paints every shape and touches no other attribute', () => {
  expect(recolour(DRAWING, 'red')).toBe(
    DRAWING.replace('fill="url(#a)"', 'fill="red"').replace(
      'fill="none"',
      'fill="red"',
    ),
  )
})

// Only a document with `svg` at its root passes, and a parser that throws counts as no drawing.
test.each([
  ['a drawing', DRAWING, true],
  ['a page', '<html><body>Please log in</body></html>', false],
  ['words', 'Bad gateway', false],
  ['half a drawing', '<svg><path', false],
])('%s', (_, document, isDrawing) => {
  expect(!!readDrawing(document)).toBe(isDrawing)
})

// The mark goes on the id and on each reference to it, also inside `style`; if one were left out,
// `url(#a)` would no longer find `a-1`. Names such as `children` and `forwardedRef` would reach
// the drawing element as props, so they are dropped.
test('a drawing brings ids of its own, and nothing that isn’t drawn', () => {
  const drawing = readDrawing(
    '<svg id="a" onClick="steal()" onload="steal()" forwardedRef="x" children="y" fill="url(#a)" width="2" style="stroke:url(#a);forwardedRef:x"/>',
    {mark: '-1'},
  )
  expect(drawing?.props).toEqual({
    id: 'a-1',
    fill: 'url(#a-1)',
    width: 2,
    style: {stroke: 'url(#a-1)'},
  })
})

describe('a picture of the server', () => {
  const get = jest.spyOn(vectorClient, 'get')
  // Another path rerenders the same `ImageWrapper`, which keeps its recorded failure. The steps
  // below rely on that.
  const show = (path: string | undefined) => (
    <Library>
      <ImageWrapper
        type="svg"
        path={path}
        width={10}
        height={10}
        fallbackComponent={<Text>instead</Text>}
      />
    </Library>
  )
  // The component reads the address anew at each render, so a rerender is enough to pick up the
  // new value.
  const configure = (media: string) =>
    jest.spyOn(services.configService, 'getUrl').mockReturnValue(media)

  test('is asked for only with a whole address, and kept only if it is one', async () => {
    configure('')
    const {rerender} = render(show('/a.svg'))
    expect(screen.getByText('instead')).toBeOnTheScreen()
    expect(get).not.toHaveBeenCalled()

    configure('https://media.test')
    get.mockResolvedValueOnce({data: '<html></html>'})
    rerender(show('/a.svg'))
    await waitFor(() => expect(get).toHaveBeenCalledTimes(1))
    expect(await screen.findByText('instead')).toBeOnTheScreen()
    // The page is refused before anything is stored, so it can't come back from the device next
    // time.
    expect(await storage.getItem('https://media.test/a.svg')).toBeNull()

    // Another path is tried although the last one failed.
    get.mockResolvedValueOnce({data: DRAWING})
    rerender(show('/b.svg'))
    await waitFor(() => expect(screen.queryByText('instead')).toBeNull())
    await waitFor(async () =>
      expect(await storage.getItem('https://media.test/b.svg')).toBe(DRAWING),
    )

    // So is the one that failed, once a list comes back to it.
    get.mockResolvedValueOnce({data: DRAWING})
    // The step with `/b.svg` cleared the recorded failure, so this path is requested a second
    // time.
    rerender(show('/a.svg'))
    await waitFor(async () =>
      expect(await storage.getItem('https://media.test/a.svg')).toBe(DRAWING),
    )
    expect(screen.queryByText('instead')).toBeNull()
  })

  test('gives its place up when it can’t be drawn', async () => {
    // React logs errors thrown while rendering, even those that a boundary catches.
    jest.spyOn(console, 'error').mockImplementation(() => {})
    configure('https://media.test')
    // The root is `svg`, so reading succeeds and the failure comes only while drawing, through the
    // boundary in `VectorImage`.
    get.mockResolvedValueOnce({data: '<svg><constructor/></svg>'})
    render(show('/odd.svg'))
    expect(await screen.findByText('instead')).toBeOnTheScreen()
  })
})
