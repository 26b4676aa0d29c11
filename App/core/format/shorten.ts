/** The start of a text that is too long to be quoted. Never cuts an emoji's code point in two. */
export function shorten(text: string, most: number) {
  const letters = [...text]
  return letters.length > most ? `${letters.slice(0, most).join('').trimEnd()}…` : text
}
