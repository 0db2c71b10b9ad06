import { Component, type ReactNode } from 'react'
import { t } from '@/core/texts'
import { hideSplash } from '@/platform/app-life/splash'
import { recordError } from '@/platform/trackers/crash-reports'
import { UnavailableScreen } from './UnavailableScreen'

type Props = {
  /** Runs before the screen is rendered again, for example to replace damaged data. */
  prepareRetry?: () => Promise<unknown>
  children: ReactNode
}

/** An error boundary around one screen: reports the error and offers "Try again" and a way back. */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false }
  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    recordError(error instanceof Error ? error : new Error(String(error)))
    // During the start the splash would cover the buttons.
    hideSplash()
  }

  tryAgain = async () => {
    await this.props.prepareRetry?.().catch(() => undefined)
    this.setState({ hasFailed: false })
  }

  render() {
    if (!this.state.hasFailed) return this.props.children
    return <UnavailableScreen message={t('NOT_LOADED.SCREEN')} onTryAgain={this.tryAgain} />
  }
}
