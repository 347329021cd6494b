/** Each named parameter of a link, or the value given for it here. */
export function getURLParameters<Defaults extends Record<string, unknown>>({
  url,
  params,
}: {
  url: string | null | undefined
  params: Defaults
}): {[Name in keyof Defaults]: Defaults[Name] | string} {
  const query = (url ?? '').split('#')[0]?.split('?').slice(1).join('?')
  const given = new URLSearchParams(query)
  return Object.fromEntries(
    Object.entries(params).map(([name, value]) => [
      name,
      given.get(name) || value,
    ]),
  ) as {[Name in keyof Defaults]: Defaults[Name] | string}
}

/** Whether a link steers an internal build: its prefix, then a path or query. */
export function isSteerableBuild(
  url: string | null | undefined,
  prefix: string,
): boolean {
  return (
    !!url?.startsWith(prefix) && /^($|[/?#])/.test(url.slice(prefix.length))
  )
}
