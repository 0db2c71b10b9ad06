import { DatabaseSync, type SQLInputValue, type StatementSync } from 'node:sqlite'

/** The native side of expo-sqlite, with real SQLite databases. */
export class NativeDatabase {
  private database: DatabaseSync

  constructor(file: string) {
    this.database = new DatabaseSync(file)
    // Test data need not survive a power failure, so writes do not wait for the disk.
    this.database.exec('PRAGMA synchronous = OFF')
  }
  initSync() {}
  async initAsync() {}
  closeSync() {
    this.database.close()
  }
  async closeAsync() {
    this.database.close()
  }
  execSync(sql: string) {
    this.database.exec(sql)
  }
  async execAsync(sql: string) {
    this.database.exec(sql)
  }
  prepareSync(statement: NativeStatement, sql: string) {
    statement.prepare(this.database, sql)
  }
  async prepareAsync(statement: NativeStatement, sql: string) {
    statement.prepare(this.database, sql)
  }
  isInTransactionSync() {
    return this.database.isTransaction
  }
  async isInTransactionAsync() {
    return this.database.isTransaction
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

  /** Returns the first row at once; the others are fetched one by one. */
  runSync(_database: NativeDatabase, values: Record<string, SQLInputValue>) {
    this.rows = this.statement.all(...Object.values(values))
    const [[changes, lastInsertRowId]] = readLastChange(this.database)
    return { changes, lastInsertRowId, firstRowValues: this.rows.shift() ?? [] }
  }
  async runAsync(database: NativeDatabase, values: Record<string, SQLInputValue>) {
    return this.runSync(database, values)
  }
  stepSync() {
    return this.rows.shift() ?? null
  }
  async stepAsync() {
    return this.stepSync()
  }
  getAllSync() {
    return this.rows.splice(0)
  }
  async getAllAsync() {
    return this.getAllSync()
  }
  getColumnNamesSync() {
    return this.statement.columns().map(({ name }) => name)
  }
  async getColumnNamesAsync() {
    return this.getColumnNamesSync()
  }
  resetSync() {}
  async resetAsync() {}
  finalizeSync() {}
  async finalizeAsync() {}
}

function readLastChange(database: DatabaseSync) {
  const statement = database.prepare('SELECT changes(), last_insert_rowid()')
  statement.setReturnArrays(true)
  return statement.all() as unknown as [[number, number]]
}
