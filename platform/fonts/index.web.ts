import {families} from './families'

const SYSTEM_SANS = ['Helvetica Neue', 'Arial', 'Roboto', 'Liberation Sans']
const SYSTEM_MONO = ['Menlo', 'Consolas', 'Liberation Mono']

const REGULAR = '1 599'
const BOLD = '600 1000'

/**
 * Only declares the families: the browser fetches a file when a text first needs
 * it, and shows that text in a system font until then.
 */
export async function loadFonts(): Promise<void> {
  const rules = Object.entries(families).flatMap(
    ([name, {file, bold = name, monospaced}]) => {
      const system = monospaced ? SYSTEM_MONO : SYSTEM_SANS
      return [
        face(name, REGULAR, installed(system)),
        face(name, REGULAR, download(file)),
        face(name, BOLD, installed(system)),
        face(name, BOLD, download(families[bold]?.file ?? file)),
      ]
    },
  )
  for (const name of ['SFPro-Regular', 'SFPro-Bold']) {
    rules.push(face(name, '1 1000', installed(['SF Pro Text', ...SYSTEM_SANS])))
  }
  const style = document.createElement('style')
  style.textContent = rules.join('\n')
  document.head.append(style)
}

/**
 * Of two faces for the same weights the later one takes precedence, once it has
 * arrived. With one alone, a text would first appear in the browser's default
 * font, which has serifs.
 */
function face(family: string, weights: string, source: string): string {
  return `@font-face{font-family:"${family}";font-weight:${weights};${source}}`
}

function installed(fonts: string[]): string {
  return `src:${fonts.map(font => `local("${font}")`)}`
}

/** In a browser a file stands for its own address. */
function download(file: number): string {
  return `font-display:swap;src:url("${file}")`
}
