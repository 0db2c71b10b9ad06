type Job = {
  key: string
  weight: number
  /** Shared by all callers that asked for this key. */
  result: Promise<unknown>
  /** Starts the job. Resolves when it has ended; never rejects. */
  run: () => Promise<unknown>
}

type Callbacks = { onStart?: () => void; onEnd?: () => void }

function createJob(key: string, work: () => Promise<unknown>, weight: number): Job {
  let start = () => {}
  const result = new Promise<void>(resolve => (start = resolve)).then(work)
  const settled = result.then(
    () => undefined,
    () => undefined,
  )
  return {
    key,
    weight,
    result,
    run: () => {
      start()
      return settled
    },
  }
}

/**
 * A queue that starts jobs as long as the weights of the running ones stay below a limit.
 * Asking for a key that is already running or waiting returns the result of that job.
 */
export class OrderManager {
  private maxInProgress: number
  private readonly callbacks: Callbacks
  private countInProgress = 0
  private readonly inProgress = new Map<string, Job>()
  private readonly inWaiting = new Map<string, Job>()

  constructor({ maxInProgress = 8, ...callbacks }: { maxInProgress?: number } & Callbacks = {}) {
    this.maxInProgress = maxInProgress
    this.callbacks = callbacks
  }

  /** Applies from the next job on; running ones continue. */
  setMaxInProgress(max: number) {
    this.maxInProgress = max
  }

  hasInProgress = (key: string) => this.inProgress.has(key)
  hasInWaiting = (key: string) => this.inWaiting.has(key)
  has = (key: string) => this.hasInProgress(key) || this.hasInWaiting(key)

  addToOrder<Result>(key: string, work: () => Promise<Result>, weight = 1): Promise<Result> {
    const job = this.inProgress.get(key) ?? this.inWaiting.get(key) ?? this.admit(createJob(key, work, weight))
    return job.result as Promise<Result>
  }

  /** Takes over a job that waited in another queue. Its callers still get the result. */
  addDataToOrder(job: Job) {
    return this.admit(job).result
  }

  removeFromWaiting(key: string) {
    const job = this.inWaiting.get(key)
    this.inWaiting.delete(key)
    return job
  }

  private admit(job: Job) {
    if (this.countInProgress < this.maxInProgress) {
      if (!this.inProgress.size && !this.inWaiting.size) this.tell('onStart')
      this.start(job)
    } else {
      this.inWaiting.set(job.key, job)
    }
    return job
  }

  private start(job: Job) {
    this.countInProgress += job.weight
    this.inProgress.set(job.key, job)
    void job.run().then(() => this.finish(job))
  }

  private finish(job: Job) {
    this.inProgress.delete(job.key)
    this.countInProgress -= job.weight
    while (this.inWaiting.size && this.countInProgress < this.maxInProgress) {
      const [next] = this.inWaiting.values()
      this.inWaiting.delete(next.key)
      this.start(next)
    }
    if (!this.inProgress.size && !this.inWaiting.size) this.tell('onEnd')
  }

  private tell(callback: keyof Callbacks) {
    try {
      this.callbacks[callback]?.()
    } catch {
      // A callback that throws must not stop the queue.
    }
  }
}
