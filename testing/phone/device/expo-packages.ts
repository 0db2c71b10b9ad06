import fs from 'node:fs'
import path from 'node:path'

const ROOT = path.resolve(import.meta.dirname, '../../..')
const MODULES = path.join(ROOT, 'node_modules')
export type System = 'android' | 'ios'

/** What a module declares in Kotlin or Swift. */
export interface ExpoModule {
  functions: string[]
  asyncFunctions: string[]
  properties: string[]
  classes: string[]
}

/**
 * Reads which native modules the linked Expo packages declare, so that tests fail on modules that a phone would not
 * have.
 */
export function readExpoModules(system: System): Map<string, ExpoModule> {
  const { expo } = JSON.parse(fs.readFileSync(path.join(ROOT, 'package.json'), 'utf8'))
  const packages = fs.readdirSync(MODULES).filter(name => /^expo(-|$)/.test(name))
  const linked = packages.filter(name => !expo.autolinking.exclude.includes(name))
  const modules = new Map<string, ExpoModule>()
  for (const [name, parts] of linked.flatMap(folder =>
    findSources(path.join(MODULES, folder, system)).flatMap(readModule),
  )) {
    const others = modules.get(name)
    // Some packages have two variants of a module, of which a build uses one.
    modules.set(name, others ? join(others, parts) : parts)
  }
  return modules
}

const join = (one: ExpoModule, other: ExpoModule): ExpoModule => ({
  functions: [...one.functions, ...other.functions],
  asyncFunctions: [...one.asyncFunctions, ...other.asyncFunctions],
  properties: [...one.properties, ...other.properties],
  classes: [...one.classes, ...other.classes],
})

function findSources(folder: string): string[] {
  if (!fs.existsSync(folder)) return []
  const files = fs.readdirSync(folder, { recursive: true, encoding: 'utf8' })
  return files.filter(file => /\.(kt|swift)$/.test(file) && !/test/i.test(file)).map(file => path.join(folder, file))
}

function readModule(file: string): [string, ExpoModule][] {
  const text = fs.readFileSync(file, 'utf8')
  const name = /ModuleDefinition|definition\(\)/.test(text) && readName(text)
  if (!name) return []
  const all = (kind: string) =>
    [...text.matchAll(new RegExp(`(?<!\\w)(?:${kind})\\s*(?:<[^(\\n]*>)?\\(\\s*"?(\\w+)`, 'g'))].map(match => match[1]!)
  const functions = all('Function')
  return [
    [
      name,
      { functions, asyncFunctions: all('AsyncFunction'), properties: all('Constant|Property'), classes: all('Class') },
    ],
  ]
}

/** `Name("ExpoAudio")`, or a constant that holds it. */
function readName(text: string): string | undefined {
  const [, quote, name] = /\bName\(("?)(\w+)"?\)/.exec(text) ?? []
  return quote ? name : name && new RegExp(`\\b${name}\\s*(?::\\s*String\\s*)?=\\s*"(\\w+)"`).exec(text)?.[1]
}
