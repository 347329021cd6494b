import {storageService} from '@dfs/services/storageService'
import {createHttpClient} from '@platform/http/client'
import {type JsxAST, parse, type XmlAST} from 'react-native-svg'

export type VectorPicture = JsxAST

const LIMIT_MS = 30_000

export const vectorClient = createHttpClient()

/** Paints every shape, also those that were left empty. */
export function recolour(document: string, colour: string): string {
  return document.replace(/(?<=\s)fill="[^"]*"/g, () => `fill="${colour}"`)
}

/** What a document may not hand to the element that draws it. */
const NOT_DRAWN = /^(on|ref$|dangerously)/i

/**
 * Gradients, masks and clip paths are found by their id in the whole page. When the
 * first picture that holds an id is hidden, all others with it lose theirs.
 */
function adopt(element: XmlAST, mark: string): void {
  adoptProps(element.props, mark)
  for (const child of element.children) {
    if (typeof child === 'object') adopt(child, mark)
  }
}

function adoptProps(props: {[name: string]: unknown}, mark: string): void {
  for (const [name, value] of Object.entries(props)) {
    if (NOT_DRAWN.test(name)) delete props[name]
    else if (name === 'style' && value && typeof value === 'object') {
      adoptProps(value as typeof props, mark)
    } else if (typeof value !== 'string') continue
    else if (name === 'id') props.id = value + mark
    else if (/^(xlinkH|h)ref$/.test(name)) {
      props[name] = value.replace(/^#.+/, `$&${mark}`)
    } else {
      props[name] = value.replace(
        /url\((['"]?)#([^'")]+)\1\)/g,
        (...[, , id]) => `url(#${id}${mark})`,
      )
    }
  }
}

/** Nothing unless the text is a drawing: a log-in page may answer for one. */
export function readDrawing(
  document: string | null,
  {colour, mark = ''}: {colour?: string; mark?: string} = {},
): VectorPicture | undefined {
  if (!document) return
  try {
    const drawing = parse(
      colour ? recolour(document, colour) : document,
      root => {
        adopt(root, mark)
        return root
      },
    )
    return drawing?.tag === 'svg' ? drawing : undefined
  } catch {
    return
  }
}

/** From the device if it has been shown there before. */
export async function fetchDrawing(
  address: string,
  {
    colour,
    mark,
    signal,
  }: {colour?: string; mark?: string; signal?: AbortSignal},
): Promise<VectorPicture> {
  const key = colour ? `${address}-${colour}` : address
  const stored = readDrawing(await storageService.getItem({key}), {
    colour,
    mark,
  })
  if (stored) return stored

  const {data} = await vectorClient.get<string>(address, {
    signal,
    timeout: LIMIT_MS,
    responseType: 'text',
  })
  const drawing = readDrawing(data, {colour, mark})
  if (!drawing) throw new Error(`No drawing at ${address}`)
  void storageService.setItem({key, value: data})
  return drawing
}
