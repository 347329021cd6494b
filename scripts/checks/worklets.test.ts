import {readFileSync} from 'node:fs'
import {
  parseSync,
  type TransformOptions,
  transformSync,
  traverse,
} from '@babel/core'
import * as reanimated from 'react-native-reanimated'
import * as worklets from 'react-native-worklets'
import {sources} from './sources'

/** In a browser there is only one thread. */
const files = sources
  .filter(file => !/\.(test|web)\./.test(file))
  .map(file => ({file, code: readFileSync(file, 'utf8')}))
  .filter(({code}) => /react-native-reanimated|'worklet'/.test(code))

const syntax: TransformOptions = {
  babelrc: false,
  configFile: false,
  parserOpts: {plugins: ['typescript', 'jsx']},
}

/** The functions that say of themselves that they may run on the animation's thread. */
function namesOfWorklets(code: string): string[] {
  const names: string[] = []
  traverse(parseSync(code, syntax)!, {
    Directive({node, scope}) {
      if (node.value.value !== 'worklet') return
      const named = scope.path.isFunctionDeclaration()
        ? scope.path
        : scope.path.findParent(
            path => path.isFunction() || path.isVariableDeclarator(),
          )
      const {id} = (named?.node ?? {}) as {id?: {name?: string}}
      if (id?.name) names.push(id.name)
    },
  })
  return names
}

/** What each function that will run there takes along and calls. */
function calledInWorklets(filename: string, code: string): string[] {
  const built = transformSync(code, {
    ...syntax,
    filename,
    plugins: ['react-native-worklets/plugin'],
  })
  const texts = built?.code?.matchAll(/\bcode: ("(?:[^"\\]|\\.)*")/g) ?? []
  return [...texts].flatMap(([, text = '""']) => {
    const [, taken = '', body = ''] =
      /const\{([^}]*)\}=this\.__closure;(.*)/s.exec(JSON.parse(text)) ?? []
    return taken
      .split(',')
      .filter(name => RegExp(`(?<![.\\w$])${name}\\(`).test(body))
  })
}

/** Any other function is only a name there, and throws when it is called. */
test('what runs on the animation’s thread calls only what can run there', () => {
  const known = new Set([
    ...Object.keys(reanimated),
    ...Object.keys(worklets),
    ...files.flatMap(({code}) => namesOfWorklets(code)),
  ])
  const calls = files.flatMap(({file, code}) =>
    calledInWorklets(file, code).map(name => ({file, name})),
  )
  expect(calls).toContainEqual({
    file: 'dfs/wheels/wheel/useWheelSpin.ts',
    name: 'sliceAt',
  })
  expect(calls.filter(({name}) => !known.has(name))).toEqual([])
})
