/*
 * Renders the page on which testers reset the data, set rules for requests, change parameters and
 * look up what came in. The server builds it anew from the current state on each call of
 * testersPage. In the browser a script sends each form as JSON to the address in its action and
 * reloads the page after success, so the new state appears without any updating of single
 * elements. The message survives that reload in sessionStorage.
 */
import type { Backend } from '../backend.ts'
import { LIMITS_IN_WORDS } from '../limits.ts'
import { readExperimentStatus, readParameters } from './experiments.ts'
import { html, renderPage, raw } from './html.ts'
import { KIND_OF } from './parameters.ts'

/**
 * Added after the shared style, so its rules win where both are equally specific. The output
 * element sticks to the top, which keeps a message in sight while a tester scrolls, and disappears
 * while it has no text. Forms have two columns, and the class wide makes a field span both.
 */
const STYLE = `
  section { background: #fff; border: 1px solid #e4dfd3; border-radius: 12px; padding: 1rem; margin: 0 0 1rem }
  h2 { font-size: 1.125rem; margin: 0 0 .25rem }
  p { margin: 0 0 .75rem }
  form { display: grid; grid-template-columns: 1fr 1fr; gap: .75rem }
  label { display: grid; gap: .25rem; font-size: .875rem; min-width: 0 }
  .wide { grid-column: 1 / -1 }
  input, select, button { font: inherit; color: inherit; min-height: 44px; width: 100%; box-sizing: border-box;
    border: 1px solid #bdb7a8; border-radius: 8px; padding: 0 .75rem; background: #fff }
  button { background: #23705a; border-color: #23705a; color: #fff; cursor: pointer }
  button:disabled { opacity: .5 }
  :focus-visible { outline: 3px solid #e0a458; outline-offset: 1px }
  ul { list-style: none; margin: .75rem 0 0; padding: 0 }
  li { border-top: 1px solid #eee9de; padding: .5rem 0; overflow-wrap: anywhere }
  summary { cursor: pointer; min-height: 44px; display: flex; align-items: center }
  pre { white-space: pre-wrap; overflow-wrap: anywhere; font-size: .8125rem; margin: 0 }
  .code { font-size: 1.5rem; letter-spacing: .15em }
  .quiet { color: #6b736e; font-size: .875rem }
  output { display: block; position: sticky; top: 0; background: #f7f5f0; padding: .5rem 0 }
  output:empty { display: none }
`

/** Sends each form as JSON, reloads the page and shows the result. */
const SCRIPT = `
  const said = document.querySelector('output')
  said.textContent = sessionStorage.getItem('said') ?? ''
  sessionStorage.removeItem('said')

  const read = text => { try { return JSON.parse(text) } catch { return text } }

  for (const form of document.forms) form.addEventListener('submit', async event => {
    event.preventDefault()
    if (form.dataset.ask && !confirm(form.dataset.ask)) return
    let body = {}
    for (const [name, text] of new FormData(form)) if (text !== '') body[name] = name === 'path' ? text : read(text)
    if ('key' in body) body = { [body.key]: body.value ?? null }
    const button = form.querySelector('button')
    button.disabled = true
    try {
      const answer = await fetch(form.getAttribute('action'), {
        method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body) })
      if (!answer.ok) throw new Error((await answer.json()).message)
      sessionStorage.setItem('said', form.dataset.done)
      location.reload()
    } catch (error) {
      said.textContent = error.message
      button.disabled = false
    }
  })
`

/**
 * Empties the object stores instead of deleting the databases, because a deletion would have to
 * wait for other tabs that still have them open. Opening without a version takes the existing one,
 * so no upgrade is needed. A transaction over no stores would throw, hence the early resolve for a
 * database without any. Errors and aborts resolve as well, so one failing database does not stop
 * the rest. Each database is finished before the next begins, and the app is opened only at the
 * end.
 */
const NEW_PHONE_SCRIPT = `
  document.querySelector('#new-phone').addEventListener('click', async () => {
    if (!confirm('Forget everything that the app keeps in this browser?')) return
    localStorage.clear()
    for (const { name } of await indexedDB.databases()) await new Promise(resolve => {
      const opening = indexedDB.open(name)
      opening.onerror = resolve
      opening.onsuccess = () => {
        const stores = [...opening.result.objectStoreNames]
        if (stores.length === 0) return resolve()
        const change = opening.result.transaction(stores, 'readwrite')
        stores.forEach(store => change.objectStore(store).clear())
        change.oncomplete = change.onabort = resolve
      }
    })
    location.href = '/'
  })
`

/**
 * The values are sent as experiment_status and compared with the current status to preselect an
 * option, so they must match what readExperimentStatus returns. The labels are only for display.
 */
const STATUSES = [
  { value: 'draft', label: 'Off' },
  { value: 'running', label: 'Running' },
  { value: 'collecting', label: 'Collecting: nobody new gets in' },
]

/** Remote parameters of the onboarding with their possible values. */
const ONBOARDING_PARAMETERS = [
  { key: 'welcomeListType', label: 'Greeting', values: ['old', 'new_text', 'new_screen'] },
  { key: 'personalInfoPlace', label: 'Personal details', values: ['beginning', 'end'] },
  { key: 'authPlaceInOnboarding', label: 'Signing up', values: ['nowhere', 'before', 'inside', 'after'] },
  { key: 'skipOnbQuestions', label: 'Questions on habits', values: ['false', 'true'], names: ['ask', 'skip'] },
  { key: 'skipOnbMeans', label: 'Motivations', values: ['false', 'true'], names: ['ask', 'skip'] },
  { key: 'openDescriptionPlan', label: 'How It Works', values: ['false', 'true'], names: ['closed', 'open'] },
]
/**
 * Only shown to testers as a reminder of the names. Changing this text changes no step.
 */
const STEPS = 'WELCOME, ADD_NAME, GENDER, YEARS, SUPPORT, QUESTIONS, PROGRAM, MAGIC, LANDING, NOTIFICATION, MESSAGE'

/**
 * The forms depend on what the script makes of their fields. Empty fields are left out, and the
 * others are read as JSON where possible, so "true" is sent as a boolean and "running" stays text.
 * A path is never parsed. A form with a field named key is turned into one pair: surveyConfig with
 * the value {"version":1} is sent as {"surveyConfig":{"version":1}}, and without a value as null,
 * which takes the parameter out. The given paths are mere suggestions in the input, so the server
 * still has to check what is typed.
 */
export function testersPage(backend: Backend, address: string, paths: string[]) {
  const { received, settings } = backend
  // The selects of the onboarding compare these values as strings, so the boolean false preselects
  // "false". For a parameter that has been taken out no option matches, and the browser shows the
  // first one.
  const parameters = readParameters(backend, address)
  const status = readExperimentStatus(backend)

  // The html tag escapes plain strings, so text from events, tickets and codes cannot become
  // markup, while nested html parts stay as they are. The scripts need raw, because escaped quotes
  // and arrows would break them. They stand at the end, where the forms and the button they look
  // up already exist.
  const content = html`
    <h1>Trying out Tarvo</h1>
    <output></output>

    <section>
      <h2>Begin anew</h2>
      <p>
        Throws all accounts away and loads the sample data, with a history that ends today.
        ${
          settings.demoPassword
            ? 'Sign in as ann@example.com, cleo@example.com or ben@example.com with the demo password.'
            : 'There are no demo accounts, because DEMO_PASSWORD is not set.'
        }
      </p>
      <form action="/dev/reset" data-ask="Throw all accounts away?" data-done="Everything is new.">
        <button class="wide">Reset</button>
      </form>
    </section>

    <section>
      <h2>Reset codes</h2>
      ${received.outbox.list().length ? '' : html`<p class="quiet">No code has been sent.</p>`}
      <ul>
        ${received.outbox
          .list()
          .map(({ email, code, at }) => html`<li><b class="code">${code}</b><br />${email}, ${timeOf(at)}</li>`)}
      </ul>
    </section>

    <section>
      <h2>Let a request fail or wait</h2>
      <form action="/dev/rule" data-done="The next answer of this request will do so.">
        <label class="wide"
          >Path
          <input name="path" list="paths" required placeholder="courses/habit-completed" autocapitalize="off" />
        </label>
        <datalist id="paths">${paths.map(path => html`<option>${path}</option>`)}</datalist>
        <label>Status <input name="status" type="number" min="400" max="599" placeholder="500" /></label>
        <label>Code <input name="code" type="number" min="11" max="18" placeholder="none" /></label>
        <label>Wait, in ms <input name="delay_ms" type="number" min="0" placeholder="0" /></label>
        <label>How often <input name="times" type="number" min="1" placeholder="1" /></label>
        <button class="wide">Set</button>
      </form>
      <ul>
        ${received.rules.map(
          ({ path, times, ...rule }) =>
            html`<li>${path}, ${times} more: ${Object.entries(rule).map(([key, value]) => `${key} ${value} `)}</li>`,
        )}
      </ul>
    </section>

    <section>
      <h2>Remote parameters</h2>
      <p>
        The app reads them when it starts, but not twice within a minute. Leave the value empty to take a parameter out.
      </p>
      <form action="/dev/config" data-done="Changed. Reload the app to see it.">
        <label class="wide">
          Parameter
          <select name="key">
            ${Object.keys(KIND_OF).map(key => html`<option>${key}</option>`)}
          </select>
        </label>
        <label class="wide">Value <input name="value" autocapitalize="off" spellcheck="false" /></label>
        <button class="wide">Change</button>
      </form>
      <ul>
        ${Object.entries(parameters).map(([key, value]) => html`<li>${key}<br /><span class="quiet">${value}</span></li>`)}
      </ul>
    </section>

    <section>
      <h2>The beginning</h2>
      <p>
        A phone that has started once keeps its steps. To see others, make this browser a new phone. The steps are
        ${STEPS}; NOTIFICATION comes on iPhones only.
      </p>
      <form action="/dev/config" data-done="Changed for new phones.">
        ${ONBOARDING_PARAMETERS.map(
          ({ key, label, values, names = values }) =>
            html`<label
              >${label}
              <select name="${key}">
                ${values.map(
                  (value, i) =>
                    html`<option value="${value}" ${value === String(parameters[key]) ? 'selected' : ''}>
                      ${names[i]}
                    </option>`,
                )}
              </select>
            </label>`,
        )}
        <label class="wide"
          >Steps left out
          <input name="onboardingHiddenScreens" value="${parameters.onboardingHiddenScreens ?? ''}" />
        </label>
        <button class="wide">Change</button>
      </form>
      <p></p>
      <button id="new-phone">Make this browser a new phone</button>
    </section>

    <section>
      <h2>Experiment</h2>
      <p>Half of the installs choose between plants, the other half between apples.</p>
      <form action="/dev/config" data-done="Changed. Reload the app to see it.">
        <label class="wide">
          Status
          <select name="experiment_status">
            ${STATUSES.map(
              ({ value, label }) =>
                html`<option value="${value}" ${value === status ? 'selected' : ''}>${label}</option>`,
            )}
          </select>
        </label>
        <button class="wide">Change</button>
      </form>
    </section>

    <section>
      <h2>New content</h2>
      <p>Lights the dot on Discover, as if the feed had changed just now.</p>
      <form action="/dev/feed-update" data-done="The feed is new.">
        <button class="wide">Renew the feed</button>
      </form>
    </section>

    <section>
      <h2>Limits</h2>
      <ul>
        ${LIMITS_IN_WORDS.map(sentence => html`<li>${sentence}</li>`)}
      </ul>
    </section>

    <section>
      <h2>What came in</h2>
      ${listReceived('Support tickets', received.tickets.list())} ${listReceived('Events', received.events.list())}
    </section>
    <script>
      ${raw(SCRIPT + NEW_PHONE_SCRIPT)}
    </script>
  `
  return renderPage('Trying out Tarvo', content, STYLE)
}

/**
 * Up to 1000 events can be in memory, many more than a tester reads, and each is printed in full.
 */
const SHOWN = 100

/**
 * Expects the newest items first, as list returns them, so the cut drops the oldest. The summary
 * counts all of them: with 250 events it says 250 and shows 100. The time is taken out of each
 * item, so that it is not repeated in the JSON below it.
 */
function listReceived(title: string, items: { at: string }[]) {
  return html`<details>
    <summary>${title}: ${items.length}</summary>
    <ul>
      ${items.slice(0, SHOWN).map(({ at, ...item }) => {
        return html`<li>
          <span class="quiet">${timeOf(at)}</span>
          <pre>${JSON.stringify(item, null, 2)}</pre>
        </li>`
      })}
    </ul>
  </details>`
}

/**
 * Gives hours, minutes and seconds on a 24-hour clock, without the day. The page is rendered on
 * the server, so its time zone counts and not that of the browser: 15:04:05.000Z reads 15:04:05 on
 * a server set to UTC.
 */
function timeOf(at: string) {
  return new Date(at).toLocaleTimeString('en-GB')
}
