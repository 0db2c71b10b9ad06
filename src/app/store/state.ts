import type { ThunkAction, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import type { AppSliceState } from '@/core/app-status/slice'
import type { NavigationState } from '@/core/navigation/slice'
import type { RemoteConfigState } from '@/core/remote-config/slice'
import type { SettingsState } from '@/core/settings/slice'
import type { FlowState } from '@/core/store/flow-state'
import type { AuthState } from '@/features/account/state/auth-slice'
import type { UserState } from '@/features/account/state/user-slice'
import type { CoachState } from '@/features/coach/state/slice'
import type { CoursesState } from '@/features/courses/state/slice'
import type { InsightState } from '@/features/discover/state/insight-slice'
import type { StoriesState } from '@/features/discover/state/stories-slice'
import type { TooltipsState } from '@/features/discover/state/tooltips-slice'
import type { CalendarState } from '@/features/habits/state/calendar-slice'
import type { HabitsState } from '@/features/habits/state/slice'
import type { JournalDraftsState } from '@/features/journal/state/drafts-slice'
import type { JournalState } from '@/features/journal/state/slice'
import type { FirstSessionState } from '@/features/onboarding/state/first-session-slice'
import type { OnboardingState } from '@/features/onboarding/state/slice'
import type { QuizState } from '@/features/quiz/state/slice'
import type { RateUsState } from '@/features/ratings/state/slice'
import type { MessagingState } from '@/features/reminders/state/slice'
import type { StatsState } from '@/features/statistics/state/slice'
import type { VersionState } from '@/app/store/version-slice'

export type AppState = {
  version: VersionState
  app: AppSliceState
  auth: AuthState
  calendar: CalendarState
  habits: HabitsState
  courses: CoursesState
  coach: CoachState
  journal: JournalState
  journalDrafts: JournalDraftsState
  insight: InsightState
  stories: StoriesState
  quiz: QuizState
  messaging: MessagingState
  navigation: NavigationState
  onboarding: OnboardingState
  rateUs: RateUsState
  remoteConfig: RemoteConfigState
  settings: SettingsState
  stats: StatsState
  tooltips: TooltipsState
  user: UserState
  firstSession: FirstSessionState
  'firstSession[FLOW]': FlowState
}

export type AppAction = UnknownAction & { payload?: unknown }

/** An action that is a function: it reads the state, dispatches other actions and returns a result to its caller. */
export type AppThunk<Result = void> = ThunkAction<Result, AppState, undefined, AppAction>

export type AppDispatch = ThunkDispatch<AppState, undefined, AppAction>
