// Registers the reactions to announcements. Those to one announcement run in the order of these imports.
import '@/features/coach/state/reactions'
import '@/features/ratings/state/reactions'
import '@/features/journal/state/reactions'
import '@/features/discover/state/reactions'
import '@/features/reminders/state/reactions'
