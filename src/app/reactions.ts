// Who reacts to what is announced. The reactions to one announcement run in the order of these lines.
import '@/features/coach/state/reactions'
import '@/features/ratings/state/reactions'
import '@/features/journal/state/reactions'
import '@/features/discover/state/reactions'
import '@/features/reminders/state/reactions'
