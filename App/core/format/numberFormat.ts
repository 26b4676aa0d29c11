const formats = new Map<string, Intl.NumberFormat>()

/** Building a format takes far longer than using it, and lists write numbers by the thousand. */
export function numberFormat(language: string, options: Intl.NumberFormatOptions) {
  const key = language + JSON.stringify(options)
  const format = formats.get(key) ?? new Intl.NumberFormat(language, options)
  formats.set(key, format)
  return format
}
