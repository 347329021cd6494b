import {storageService} from '@dfs/services/storageService'
import {start} from '@platform/async/start'
import {createHttpClient} from '@platform/http/client'
import {keepPicture} from '@platform/storage'
import {type JsxAST, parse, type XmlAST} from 'react-native-svg'

export type VectorPicture = JsxAST

const LIMIT_MS = 30_000

export const vectorClient = createHttpClient()

/** Paints every shape, also those that were left empty. */
export function recolour(document: string, colour: string): string {
  return document.replace(
    /(\s)fill="[^"]*"/g,
    (_, blank) => `${blank}fill="${colour}"`,
  )
}

/**
 * All that a document may hand to the element that draws it, which takes others for props of
 * its own.
 */
const DRAWN = new Set(
  `id href xlinkHref style transform viewBox preserveAspectRatio
  x y x1 y1 x2 y2 cx cy r rx ry fx fy dx dy width height d points offset overflow
  fill fillOpacity fillRule stroke strokeWidth strokeOpacity strokeLinecap strokeLinejoin
  strokeMiterlimit strokeDasharray strokeDashoffset vectorEffect
  color opacity display visibility mixBlendMode isolation
  clipPath clipRule clipPathUnits mask maskType maskUnits maskContentUnits
  gradientUnits gradientTransform spreadMethod stopColor stopOpacity
  patternUnits patternContentUnits patternTransform
  markerStart markerMid markerEnd markerUnits markerWidth markerHeight refX refY orient
  filter filterUnits primitiveUnits colorInterpolationFilters floodColor floodOpacity
  in in2 result stdDeviation values type mode operator radius k1 k2 k3 k4
  fontFamily fontSize fontStyle fontWeight letterSpacing textAnchor rotate startOffset`.split(
    /\s+/,
  ),
)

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
    if (!DRAWN.has(name)) delete props[name]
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
  start(keepPicture(key, data).catch(() => {}))
  return drawing
}
