/*
 * Looks for Chrome or Chromium on this machine and, after a miss, tries one package install before
 * repeating the same search.
 */
import {execFileSync, spawnSync} from 'node:child_process'

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

/**
 * A set CHROMIUM wins over the names; an empty one counts as unset.
 */
const find = () =>
  process.env.CHROMIUM ||
  NAMES.map((name) => spawnSync('which', [name], {encoding: 'utf8'}).stdout?.trim()).find((path) => path)

/** The path of Chromium; installs it where the system's package manager can. */
export function chromium(): string {
  const found = find()
  if (found) return found
  console.log('Installing Chromium…')
  try {
    execFileSync('apt-get', ['update', '-qq'], {stdio: 'inherit'})
    execFileSync('apt-get', ['install', '-y', '-qq', 'chromium'], {stdio: ['ignore', 'ignore', 'inherit']})
  } catch {}
  // A failed install is swallowed above, so this search alone decides whether to throw.
  const installed = find()
  if (!installed)
    throw new Error('Chromium is missing: install it, or set CHROMIUM to the path of a Chrome or Chromium.')
  return installed
}
