// node bench/phone-start.mts SCRIPTS TEXT: starts an app on the tests' made-up Android phone until TEXT is on the screen.
import { createFolder } from '../server/testing.ts';
import { installApp } from '../testing/phone/device/app.ts';
import { withChildren } from '../testing/phone/device/views.ts';
import { isCalled } from '../testing/phone/screen.ts';

const [bundle, text] = process.argv.slice(2) as [string, string];
const { folder, remove } = createFolder();
const app = installApp({
  ...{ system: 'android', id: 'phone', folder, bundle },
  network: async () => { throw new Error('no network'); },
  onError: error => { throw error; },
});

const begin = performance.now();
app.start();
const evaluated = performance.now() - begin;
while (!app.getViews().flatMap(withChildren).some(view => isCalled(view, text))) await new Promise(resolve => setTimeout(resolve, 1));
console.log(JSON.stringify({ evaluated: Math.round(evaluated), drawn: Math.round(performance.now() - begin) }));
remove();
process.exit();
