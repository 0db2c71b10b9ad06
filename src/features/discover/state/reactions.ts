import { withSecondTry } from '@/core/backend/second-try'
import { habitCreated } from '@/features/habits/state/announcements'
import { fetchHabitsCarousel } from './feed'
import { fetchSuperStories } from './stories'

// A new habit brings a row of content and a super story of its own.
habitCreated.react(withSecondTry(fetchHabitsCarousel))
habitCreated.react(withSecondTry(fetchSuperStories))
