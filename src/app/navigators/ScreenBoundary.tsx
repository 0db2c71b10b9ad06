import { Component, type ReactNode } from 'react'
import { t } from '@/core/texts'
import { hideSplash } from '@/platform/app-life/splash'
import { recordError } from '@/platform/trackers/crash-reports'
import { UnavailableScreen } from './UnavailableScreen'

type Props = {
  /** Runs before the screen is drawn once more, such as a load that replaces bad data. */
  prepareRetry?: () => Promise<unknown>
  children: ReactNode
}

/** Keeps an error of one screen from taking the whole app down: it is reported, and one can try again or leave. */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false }
  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    recordError(error instanceof Error ? error : new Error(String(error)))
    // At the start it would cover the way on.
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
