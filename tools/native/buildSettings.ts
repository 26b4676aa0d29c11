import {existsSync, readFileSync} from 'node:fs'

const read = (path: string) => (existsSync(path) ? JSON.parse(readFileSync(path, 'utf8')) : {})

export type BuildSettings = Readonly<Record<string, string | undefined>>

/** Every setting of the environment that the build is made for; the build's own have the last word. */
export function buildSettings(): BuildSettings {
  const {ENV = 'development'} = read(process.env.SETTINGS_FILE ?? 'App/core/config/environment.json')
  const file = {...read('config/shared.json'), ...read(`config/${ENV}.json`)}
  const build = Object.entries(process.env).flatMap(([key, value]) =>
    key.startsWith('TAVO_') && value ? [[key.slice('TAVO_'.length), value]] : [],
  )
  return {...file, ...Object.fromEntries(build), ENV}
}
