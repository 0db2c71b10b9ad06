import { mkdirSync, renameSync, rmSync, statfsSync, statSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { DatabaseSync, type StatementSync } from 'node:sqlite'
import { LIMITS, MB } from '../limits.ts'
import { STEPS } from './schema.ts'

type Value = string | number | boolean | null | undefined

/** Error codes of SQLite. */
const [LOCKED, DAMAGED, FULL, NO_DATABASE] = [5, 11, 13, 26]
const codeOf = (error: unknown) => (error as { errcode?: number }).errcode
const isDiskFull = (error: unknown) => codeOf(error) === FULL

/** Statements are tagged templates: every value is bound as a parameter, so SQL injection is impossible. */
export class Database {
  private file: string
  /** A file without content, which keeps some space on the disk for deletions. */
  private reserve: string
  private connection: DatabaseSync
  private statements = new WeakMap<TemplateStringsArray, StatementSync>()

  constructor(dataFolder: string, name = 'tarvo.db') {
    this.file = join(dataFolder, name)
    this.reserve = join(dataFolder, 'reserve')
    mkdirSync(dataFolder, { recursive: true })
    this.connection = new DatabaseSync(this.file, { open: false })
    try {
      // Opening writes to the disk as well.
      this.withReserve(() => this.open())
      this.keepReserve()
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
    if (this.connection.isOpen) this.connection.close()
    this.connection.open()
    // Only one process may open the file. The write-ahead log keeps committed data if the process is killed.
    // The file shrinks when data is deleted, and so does the log, which grows with large changes.
    this.connection.exec(`
      pragma locking_mode = exclusive;
      pragma auto_vacuum = full;
      pragma journal_mode = wal;
      pragma journal_size_limit = 4000000;
      pragma synchronous = normal;
      pragma foreign_keys = on;
      pragma cache_size = -64000;
    `)
    const { user_version: version } = this.connection.prepare('pragma user_version').get() as { user_version: number }
    if (version > STEPS.length) throw new Error('it was made by a newer version of this server')
    if (version < STEPS.length) {
      this.transaction(() => {
        for (const step of STEPS.slice(version)) this.connection.exec(step)
        this.connection.exec(`pragma user_version = ${STEPS.length}`)
      })
    }
    // Files of earlier versions cannot shrink before they have been rewritten once.
    const { auto_vacuum: canShrink } = this.connection.prepare('pragma auto_vacuum').get() as { auto_vacuum: number }
    if (!canShrink) this.whenRoom(() => this.connection.exec('vacuum'))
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
      // After some errors, such as a full disk, SQLite has rolled back already.
      if (this.connection.isTransaction) this.connection.exec('rollback')
      throw error
    }
  }

  /** For changes that the server can do without: on a full disk they are left out. */
  whenRoom(change: () => void) {
    try {
      change()
    } catch (error) {
      if (!isDiskFull(error)) throw error
    }
  }

  /** A transaction that deletes data. On a full disk it uses the reserve, because deleting has to write first. */
  deletion<Result>(action: () => Result) {
    try {
      return this.withReserve(() => this.transaction(action))
    } finally {
      this.shrink()
      this.keepReserve()
    }
  }

  /** Runs the action again without the reserve if the disk is full. */
  private withReserve<Result>(action: () => Result) {
    try {
      return action()
    } catch (error) {
      if (!isDiskFull(error)) throw error
      rmSync(this.reserve, { force: true })
      return action()
    }
  }

  /** SQLite would shrink the file only after further changes. */
  private shrink() {
    const { size } = this.connection
      .prepare('select page_count * page_size as size from pragma_page_count, pragma_page_size')
      .get() as { size: number }
    if (statSync(this.file).size - size < MB) return
    this.whenRoom(() => this.connection.exec('pragma wal_checkpoint(truncate)'))
  }

  /** Leaves some of the free space on a small disk. */
  private keepReserve() {
    const kept = statSync(this.reserve, { throwIfNoEntry: false })?.size ?? 0
    const { bavail, bsize } = statfsSync(dirname(this.file))
    const size = Math.min(LIMITS.reservedBytes, kept + Math.floor(bavail * bsize * 0.8))
    if (size > kept) writeFileSync(this.reserve, Buffer.alloc(size))
  }

  /**
   * Replaces the database file by a new one, because emptying a large one would take minutes. If the server is killed
   * meanwhile, either the old or the new file is complete. New ids continue after the old ones, which devices may still
   * use.
   */
  replaceWith(fill: (next: Database) => void) {
    const name = 'next.db'
    const file = join(dirname(this.file), name)
    for (const rest of [file, `${file}-wal`, this.reserve]) rmSync(rest, { force: true })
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
