import { Component, type ComponentType, type ReactNode } from 'react';

import { errorMonitor } from '@/platform/error-monitor';

interface Props {
  children: ReactNode;
  /** Stands in the place of what could not be drawn. */
  fallback: ComponentType<{ onReload: () => void }>;
}

/** Keeps an error while drawing from taking the whole app with it. React wants a class for this. */
export class ErrorBoundary extends Component<Props> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    errorMonitor.capture(error);
  }

  retry = () => this.setState({ hasFailed: false });

  render() {
    const { children, fallback: Fallback } = this.props;
    return this.state.hasFailed ? <Fallback onReload={this.retry} /> : children;
  }
}
