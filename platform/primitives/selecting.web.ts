import type {TextInputProps} from 'react-native'

/**
 * React Native Web selects a moment after the focus: a key that comes earlier lands in the
 * old text, and the next one takes its place. The press that enters a field ends by placing
 * the caret, so the text is selected once more after it.
 */
export function selecting({
  selectTextOnFocus,
  onFocus,
}: Pick<TextInputProps, 'selectTextOnFocus' | 'onFocus'>): TextInputProps {
  if (!selectTextOnFocus) return {}
  return {
    selectTextOnFocus: false,
    onFocus(event) {
      onFocus?.(event)
      const field = event.target as unknown as HTMLInputElement
      const {value} = field
      const select = () => {
        if (document.activeElement === field && field.value === value) {
          field.select()
        }
      }
      select()
      field.addEventListener('mouseup', select, {once: true})
      // For Safari.
      setTimeout(select)
    },
  }
}
