import { DatabaseSync, type SQLInputValue, type StatementSync } from 'node:sqlite'

/** The native side of expo-sqlite as far as the app uses it, with real SQLite databases. */
export class NativeDatabase {
  private database: DatabaseSync

  constructor(file: string) {
    this.database = new DatabaseSync(file)
    // Test data need not survive a power failure, so writes do not wait for the disk.
    this.database.exec('PRAGMA synchronous = OFF')
  }
  async initAsync() {}
  async execAsync(sql: string) {
    this.database.exec(sql)
  }
  async prepareAsync(statement: NativeStatement, sql: string) {
    statement.prepare(this.database, sql)
  }
}

export class NativeStatement {
  private database!: DatabaseSync
  private statement!: StatementSync
  private rows: unknown[] = []

  prepare(database: DatabaseSync, sql: string) {
    this.database = database
    this.statement = database.prepare(sql)
    this.statement.setReturnArrays(true)
  }

  /** Returns the first row at once, and `getAllAsync` the others. */
  async runAsync(_database: NativeDatabase, values: Record<string, SQLInputValue>) {
    this.rows = this.statement.all(...Object.values(values))
    const [[changes, lastInsertRowId]] = readLastChange(this.database)
    return { changes, lastInsertRowId, firstRowValues: this.rows.shift() ?? [] }
  }
  async getAllAsync() {
    return this.rows.splice(0)
  }
  async getColumnNamesAsync() {
    return this.statement.columns().map(({ name }) => name)
  }
  async finalizeAsync() {}
}

function readLastChange(database: DatabaseSync) {
  const statement = database.prepare('SELECT changes(), last_insert_rowid()')
  statement.setReturnArrays(true)
  return statement.all() as unknown as [[number, number]]
}
