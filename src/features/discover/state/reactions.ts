import { untilLoaded } from '@/core/backend/until-loaded'
import { habitCreated } from '@/features/habits/state/announcements'
import { fetchHabitsCarousel } from './feed'
import { fetchSuperStories } from './stories'

// Each new habit has its own carousel and super story.
habitCreated.react(untilLoaded(fetchHabitsCarousel))
habitCreated.react(untilLoaded(fetchSuperStories))
