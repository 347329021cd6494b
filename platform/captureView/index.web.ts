/** Browsers can't take a picture of a part of their page. */
export async function captureView(): Promise<string | undefined> {
  return undefined
}
