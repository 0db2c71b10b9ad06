import { Component, type ReactNode } from 'react'
import { hideSplash } from '@/platform/app-life/splash'
import { recordError } from '@/platform/trackers/crash-reports'
import { UnavailableScreen } from './UnavailableScreen'

type Props = {
  /** Runs before the screen is rendered again, for example to replace damaged data. */
  prepareRetry?: () => Promise<unknown>
  children: ReactNode
}

/**
 * An error boundary around one screen: reports the error and offers "Try again" and a way back. During development a
 * save opens the app anew if this class imports the saved file, so it imports few.
 */
export class ScreenBoundary extends Component<Props, { error: Error | null }> {
  state = { error: null }
  static getDerivedStateFromError = (error: unknown) => ({ error: toError(error) })

  componentDidCatch(error: unknown) {
    recordError(toError(error))
    // During the start the splash would cover the buttons.
    hideSplash()
  }

  tryAgain = async () => {
    await this.props.prepareRetry?.().catch(() => undefined)
    this.setState({ error: null })
  }

  render() {
    const { error } = this.state
    return error ? <UnavailableScreen error={error} onTryAgain={this.tryAgain} /> : this.props.children
  }
}

const toError = (error: unknown) => (error instanceof Error ? error : new Error(String(error)))
