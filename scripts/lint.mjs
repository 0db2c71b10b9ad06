// npm run lint: the rules for code and for imports. Both are checked, also if one finds a mistake.
import { run } from './run.mjs'

const imports = ['src', 'server', 'testing', '--config', '.dependency-cruiser.cjs', '--output-type', 'err-long']
const results = await Promise.allSettled([run('eslint', ['.']), run('depcruise', imports)])
process.exit(results.some(({ status }) => status === 'rejected') ? 1 : 0)
