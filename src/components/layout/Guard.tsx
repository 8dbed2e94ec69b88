import { Component, Fragment, type ReactNode } from 'react';
import { crashReporter } from '@/platform/crashReporter';
import { DrawFailure } from './DrawFailure';

interface GuardProps {
  /** What breaks if it does, for the report. */
  name: string;
  children: ReactNode;
  /** What stands in place of the broken content; a message with a way to try again unless given. */
  fallback?: (retry: () => void) => ReactNode;
}

interface GuardState {
  isBroken: boolean;
  /** Each try draws everything afresh. */
  attempt: number;
}

/** Keeps what throws while it is drawn from taking everything around it down. */
export class Guard extends Component<GuardProps, GuardState> {
  override state: GuardState = { isBroken: false, attempt: 0 };

  static getDerivedStateFromError(): Partial<GuardState> {
    return { isBroken: true };
  }

  override componentDidCatch(error: unknown) {
    crashReporter.report(`${this.props.name} could not be drawn`, error);
  }

  retry = () => this.setState(({ attempt }) => ({ isBroken: false, attempt: attempt + 1 }));

  override render() {
    const { children, fallback } = this.props;
    if (!this.state.isBroken) return <Fragment key={this.state.attempt}>{children}</Fragment>;
    return fallback ? fallback(this.retry) : <DrawFailure onRetry={this.retry} />;
  }
}
