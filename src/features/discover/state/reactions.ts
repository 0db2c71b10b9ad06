import { withSecondTry } from '@/core/backend/second-try'
import { habitCreated } from '@/features/habits/state/announcements'
import { fetchHabitsCarousel } from './feed'
import { fetchSuperStories } from './stories'

// Each new habit has its own carousel and super story.
habitCreated.react(withSecondTry(fetchHabitsCarousel))
habitCreated.react(withSecondTry(fetchSuperStories))
