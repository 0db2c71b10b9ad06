import { mkdirSync, renameSync, rmSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { DatabaseSync, type StatementSync } from 'node:sqlite'
import { STEPS } from './schema.ts'

type Value = string | number | boolean | null | undefined

/** Error codes of SQLite. */
const [LOCKED, DAMAGED, NO_DATABASE] = [5, 11, 26]
const codeOf = (error: unknown) => (error as { errcode?: number }).errcode

/** Statements are tagged templates: every value is bound as a parameter, so SQL injection is impossible. */
export class Database {
  private file: string
  private connection: DatabaseSync
  private statements = new WeakMap<TemplateStringsArray, StatementSync>()

  constructor(dataFolder: string, name = 'tarvo.db') {
    this.file = join(dataFolder, name)
    mkdirSync(dataFolder, { recursive: true })
    this.connection = new DatabaseSync(this.file, { open: false })
    try {
      this.open()
    } catch (error) {
      if (this.connection.isOpen) this.connection.close()
      const code = codeOf(error)
      if (code === LOCKED) {
        throw new Error(
          `Another server is using the data in ${dataFolder}. Stop it, or set DATA_DIR to another folder.`,
        )
      }
      if (code === DAMAGED || code === NO_DATABASE) {
        throw new Error(`The data in ${this.file} cannot be read. Move that file away to begin with new data.`)
      }
      throw new Error(`The data in ${this.file} cannot be opened: ${(error as Error).message}.`)
    }
  }

  private open() {
    this.connection.open()
    // Only one process may open the file. The write-ahead log keeps committed data if the process is killed.
    this.connection.exec(`
      pragma locking_mode = exclusive;
      pragma journal_mode = wal;
      pragma synchronous = normal;
      pragma foreign_keys = on;
      pragma cache_size = -64000;
    `)
    const { user_version: version } = this.connection.prepare('pragma user_version').get() as { user_version: number }
    if (version > STEPS.length) throw new Error('it was made by a newer version of this server')
    if (version === STEPS.length) return
    this.transaction(() => {
      for (const step of STEPS.slice(version)) this.connection.exec(step)
      this.connection.exec(`pragma user_version = ${STEPS.length}`)
    })
  }

  private statement(text: TemplateStringsArray) {
    let statement = this.statements.get(text)
    if (!statement) {
      statement = this.connection.prepare(text.join('?'))
      this.statements.set(text, statement)
    }
    return statement
  }

  all<Row>(text: TemplateStringsArray, ...values: Value[]) {
    return this.statement(text).all(...values.map(toColumn)) as Row[]
  }

  /** Returns rows as arrays, which is twice as fast as records. For long histories. */
  lists<Row extends unknown[]>(text: TemplateStringsArray, ...values: Value[]) {
    const statement = this.statement(text)
    statement.setReturnArrays(true)
    return statement.all(...values.map(toColumn)) as unknown as Row[]
  }

  get<Row>(text: TemplateStringsArray, ...values: Value[]) {
    return this.statement(text).get(...values.map(toColumn)) as Row | undefined
  }

  /** Returns the number of changed rows. */
  run(text: TemplateStringsArray, ...values: Value[]) {
    return Number(this.statement(text).run(...values.map(toColumn)).changes)
  }

  /** Returns the id of the new row. */
  insert(text: TemplateStringsArray, ...values: Value[]) {
    return Number(this.statement(text).run(...values.map(toColumn)).lastInsertRowid)
  }

  transaction<Result>(action: () => Result) {
    this.connection.exec('begin immediate')
    try {
      const result = action()
      this.connection.exec('commit')
      return result
    } catch (error) {
      this.connection.exec('rollback')
      throw error
    }
  }

  /**
   * Replaces the database file by a new one, because emptying a large one would take minutes. If the server is killed
   * meanwhile, either the old or the new file is complete. New ids continue after the old ones, which devices may still
   * use.
   */
  replaceWith(fill: (next: Database) => void) {
    const name = 'next.db'
    const file = join(dirname(this.file), name)
    for (const rest of [file, `${file}-wal`]) rmSync(rest, { force: true })
    const next = new Database(dirname(this.file), name)
    try {
      next.transaction(() => {
        for (const { name, seq } of this.all<{ name: string; seq: number }>`select name, seq from sqlite_sequence`) {
          next.run`insert into sqlite_sequence (name, seq) values (${name}, ${seq})`
        }
        fill(next)
      })
    } finally {
      next.close()
    }
    this.close()
    renameSync(file, this.file)
    this.statements = new WeakMap()
    this.open()
  }

  close() {
    this.connection.close()
  }
}

function toColumn(value: Value) {
  if (typeof value === 'boolean') return value ? 1 : 0
  return value ?? null
}
