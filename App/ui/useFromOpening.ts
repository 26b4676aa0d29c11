import {useState} from 'react'

/** The value as it was when a list got its first rows. What stands above them must not appear later and move them. */
export function useFromOpening(value: boolean, isOpening: boolean) {
  const [latest, setLatest] = useState(value)
  if (isOpening && latest !== value) setLatest(value)
  return isOpening ? value : latest
}
