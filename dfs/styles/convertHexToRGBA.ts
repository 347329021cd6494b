/** The opacity is a share from 0 to 1, or a percentage above that. */
export function convertHexToRGBA(hex: string, opacity = 1): string {
  const short = hex.replace('#', '')
  const digits = short.length === 3 ? short.replace(/./g, '$&$&') : short
  const [red, green, blue] = [0, 2, 4].map(start =>
    Number.parseInt(digits.slice(start, start + 2), 16),
  )
  const alpha = opacity > 1 && opacity <= 100 ? opacity / 100 : opacity
  return `rgba(${red},${green},${blue},${alpha})`
}
