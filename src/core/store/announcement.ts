import type { AppThunk } from '@/app/store/state'

type Reaction<Details> = (details: Details) => AppThunk<unknown>

/** An event between features: `announce` runs the reactions that other features have added, without knowing them. */
export function createAnnouncement<Details = void>(name: string) {
  const reactions: Reaction<Details>[] = []
  return {
    name,
    react(reaction: Reaction<Details>) {
      reactions.push(reaction)
    },
    /**
     * Starts every reaction, in the order in which they were added, without waiting. A failed one does not stop the
     * others.
     */
    announce(details: Details): AppThunk<void> {
      return dispatch => {
        for (const reaction of reactions) {
          try {
            Promise.resolve(dispatch(reaction(details))).catch(reportFailure(name))
          } catch (error) {
            reportFailure(name)(error)
          }
        }
      }
    },
  }
}

const reportFailure = (name: string) => (error: unknown) => console.warn(`A reaction to ${name} failed`, error)
