/*
 * Gives callers of `trackEvent` the fixed texts to send as parameter values, so that one source or
 * type is spelled the same wherever it is reported. `./names` exports the table again beside the
 * categories and event names. Unlike those, its values are not joined to the event name: they
 * travel in `params`, and the path to a value only shows where it belongs. The leaves are texts,
 * except `course_module_n`, which is a function to be called with the module. A key and its text
 * can differ, as in `profile_open` with "profile open" or `reflection` with "open_reflection", so
 * take the value and not the key.
 */
import type { Argument } from './events/argument'

/**
 * Builds the source for a numbered course module: 3 and '3' both give "course_module_3". The
 * argument is not checked, so an empty text would give "course_module_". `STATS.open` and
 * `JOURNEY.open` share this function, which keeps their sources alike; a change to the pattern
 * alters the values reported for both. Callers must send the result of the call. Event parameters
 * are typed as `unknown`, so the compiler accepts the function itself without complaint.
 */
const courseModule = (n: Argument) => `course_module_${n}`

/** Fixed values of event parameters. The path names the event and, last, the parameter. */
export const AP = {
  QUIZ: {
    start: { open: { source: { feed: 'feed', today: 'today', habit_course: 'habit_course' } } },
    /** Sent as "choice" of `AE.QUIZ.question.success`. */
    question_n: { success: { right: 'right', wrong: 'wrong' } },
  },
  CONTENT: {
    source: {
      habit_insight: 'habit_insight',
      featured_insight: 'featured_insight',
      detail_habit_insight: 'detail_habit_insight',
      detail_featured_insight: 'detail_featured_insight',
      story_discover: 'story_discover',
      featured_discover: 'featured_discover',
      feed_discover: 'feed_discover',
      course_bonus: 'course_bonus',
      bookmarks_discover: 'bookmarks_discover',
      detail_feed_discover: 'detail_feed_discover',
      detail_featured_discover: 'detail_featured_discover',
      super_story: 'super_story',
      returns_story: 'returns_story',
      content_detail: 'content_detail',
      content_preview: 'content_preview',
      content_bookmark: 'content_bookmark',
      tracking: 'tracking',
    },
  },
  COURSE: {
    source: {
      today: 'today',
      journey: 'journey',
      notification: 'notification',
      onboarding: 'onboarding',
      first_session: 'first_session',
    },
  },
  COUNTER: {
    habit_check: {
      source: {
        longtap_one: 'longtap_one',
        longtap_all: 'longtap_all',
        modal_one: 'modal_one',
        modal_all: 'modal_all',
        modal: 'modal',
      },
    },
    habit_delete: { source: { tracker: 'tracker', journey: 'journey', stats: 'stats' } },
    app_share: { source: { profile: 'profile', course: 'course', habit_stats: 'habit_stats', insights: 'insights' } },
  },
  HABIT_SETTINGS: {
    screen: { source: { tracking: 'tracking', journey: 'journey', chapter: 'chapter', superstory: 'superstory' } },
  },
  SIGN_IN_UP: {
    screen: {
      screenFrom: {
        settings: 'settings',
        profile_open: 'profile open',
        welcome: 'welcome',
        onboarding: 'onboarding',
      },
    },
  },
  COACH: { config: { coach_view: { full: 'full', compact: 'compact' } } },
  HABIT_ROUTINE: {
    menu: { open: { source: { tracking: 'tracking', stats: 'stats', journey: 'journey' } } },
    milestone: { received: { type: { best_streak: 'best_streak' } } },
    reminder: {
      source: {
        course: 'course',
        habit_settings: 'habit_settings',
        habit_time_settings: 'habit_time_settings',
      },
    },
  },
  STATS: {
    open: {
      source: {
        view_progress: 'view_progress',
        tracking_popup: 'tracking_popup',
        superstory: 'superstory',
        course_module_n: courseModule,
      },
    },
    month: { change: { navigation: { prev: 'prev', next: 'next' } } },
  },
  JOURNEY: {
    open: { source: { today: 'today', course_module_n: courseModule } },
    course: {
      open: {
        trigger: {
          main_button_start: 'main_button_start',
          main_button_continue: 'main_button_continue',
          chapter: 'chapter',
        },
        chapter_state: { complete: 'complete', new: 'new', disabled: 'disabled' },
      },
    },
  },
  INSIGHT: { feed: { open: { source: { tabbar: 'tabbar', notification: 'notification' } } } },
  TUTORIAL: { check_progress: { success: { result: { reflection: 'open_reflection', stats: 'open_stats' } } } },
  TRACKER: { source: { one_habit: 'one_habit', all_habits: 'all_habits' } },
  TODAY: { habit: { add_click: { source: { header: 'header', multiline: 'multiline', single: 'single' } } } },
  REFLECTION: {
    start: {
      success: {
        reflection_type: { day: 'day', habit: 'habit', routine: 'routine' },
        source: {
          today: 'today',
          reflection_list: 'reflection_list',
          notification: 'notification',
          tracking: 'tracking',
        },
      },
    },
    list: { open: { source: { reflection: 'reflection' } } },
  },
  ONBOARDING: {
    auth: { success: { type: { email: 'email', apple: 'apple', google: 'google', facebook: 'facebook' } } },
  },
} as const
