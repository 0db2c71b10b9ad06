/** Which imports are allowed. A developer reads the comment of the rule that refuses an import. */
const unlessType = { dependencyTypesNot: ['type-only'] }
/**
 * The three lists are bare alternations, put in parentheses where a pattern uses them. Code in a
 * ground feature's state/ may import other ground features, but neither content nor followers. A
 * feature named in none of the lists is untouched by the two rules built from them.
 */
const GROUND = 'account|onboarding|habits|courses|statistics'
/**
 * Stands on both sides: ground may not import it, and its own state/ may not import followers.
 */
const CONTENT = 'chapters|quiz|discover|journal|profile'
/**
 * Serves as a target only, so these two rules do not stop followers from importing ground or
 * content.
 */
const FOLLOWERS = 'coach|ratings|reminders'

/**
 * An empty from matches any file. unlessType is spread into a rule's to rather than added here,
 * because some rules, such as screens-are-closed, refuse type imports too.
 */
const refuse = (name, comment, from, to) => ({ name, severity: 'error', comment, from, to })

// In screens-are-closed, $1 is the folder captured in from: a file in src/features/quiz/ may
// import quiz's own screens but not those of journal. In no-circles, viaOnly counts a circle only
// if none of its steps is a mere type import. This and unlessType rely on tsPreCompilationDeps,
// without which type imports are not seen at all.
module.exports = {
  forbidden: [
    refuse('picture-is-missing', 'This picture or sound does not exist.', { path: '^src/' }, { path: '\\.\\w+$', couldNotResolve: true }),
    refuse('no-circles', 'Two files need each other. Move what both need into a third.', {}, { circular: true, viaOnly: unlessType }),

    refuse('app-is-on-top', 'src/app joins the rooms. Announce, or use an app task.',
      { path: '^src/(features|ui|core|platform)/' }, { path: '^src/app/', ...unlessType }),
    refuse('ui-knows-no-feature', 'Hand the component what it shows.', { path: '^src/ui/' }, { path: '^src/features/', ...unlessType }),
    refuse('core-knows-no-room-above', 'src/core serves every room and knows none of them.',
      { path: '^src/core/' }, { path: '^src/(features|ui)/', ...unlessType }),
    refuse('platform-stands-alone', 'src/platform wraps the device and imports only packages.',
      { path: '^src/platform/' }, { path: '^src/(?!platform/)', ...unlessType }),
    refuse('device-only-through-platform', 'Wrap the package in src/platform.',
      { path: '^src/(?!platform/)' },
      { path: 'node_modules/(html2canvas|expo-(apple-authentication|application|audio|clipboard|crypto|device|file-system|font|haptics|localization|mail-composer|media-library|network|notifications|secure-store|splash-screen|sqlite|store-review|tracking-transparency|video|web-browser)|lottie-|react-native-(adjust|fbsdk-next|share|view-shot|volume-manager)|@amplitude|@react-native-(async-storage|firebase|google-signin))' }),

    refuse('state-draws-nothing', 'state/ works without components and screens. Let those show the result; an error goes to connected().showError.',
      { path: '^src/features/[^/]+/state/' }, { path: '^src/(ui|features/[^/]+/(components|screens))/', ...unlessType }),
    refuse('components-import-no-screen', 'Go to the screen by its route name.',
      { path: '^src/features/[^/]+/components/' }, { path: '^src/features/[^/]+/screens/' }),
    refuse('screens-are-closed', 'Go there by route name, or move the shared piece into components/.',
      { path: '^src/features/([^/]+)/' }, { path: '^src/features/[^/]+/screens/', pathNot: '^src/features/$1/' }),

    refuse('ground-announces', 'Announce what happened; content and followers react.',
      { path: `^src/features/(${GROUND})/state/` }, { path: `^src/features/(${CONTENT}|${FOLLOWERS})/`, ...unlessType }),
    refuse('content-announces', 'Announce what happened; coach, ratings and reminders react.',
      { path: `^src/features/(${CONTENT})/state/` }, { path: `^src/features/(${FOLLOWERS})/`, ...unlessType }),

    refuse('reactions-are-registered', 'Nothing would react: import this file in src/app/reactions.ts.',
      { path: '^src/app/reactions\\.ts$' }, { path: '^src/features/[^/]+/state/reactions\\.ts$', reachable: false }),

    refuse('server-apart', 'The server shares only types with the app.', { path: '^server/' }, { path: '^src/', ...unlessType }),
    refuse('app-apart', 'The app reaches the server through requests.', { path: '^src/' }, { path: '^server/' }),
  ],
  options: { doNotFollow: { path: 'node_modules' }, tsPreCompilationDeps: true, tsConfig: { fileName: 'tsconfig.json' } },
}
