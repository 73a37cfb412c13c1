/*
 * Catches errors thrown while React draws the tree below and swaps that tree for the crash screen.
 * Nothing here sets `crash` back to null, so recovery takes a page reload or a new `key` from the
 * parent.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { analyticsApi } from '#renderer/data/clients.ts';
import { CrashScreen } from './CrashScreen.tsx';
import { type CrashDetails, describeCrash } from './crashReport.ts';

interface Props {
  children: ReactNode;
  onOpenCareers: () => void;
}

interface State {
  crash: CrashDetails | null;
}

/** Replaces the whole page by the crash screen when anything fails while drawing. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { crash: null };

  /**
   * React calls this before the crash screen is drawn, when no component stack is available yet;
   * `componentDidCatch` adds it afterwards.
   */
  static getDerivedStateFromError(thrown: unknown): State {
    return { crash: describeCrash(thrown, null) };
  }

  override componentDidCatch(thrown: unknown, { componentStack = null }: ErrorInfo): void {
    console.error('[renderer] unhandled error:', thrown, componentStack);
    this.setState({ crash: describeCrash(thrown, componentStack) });
    analyticsApi.track({ type: 'App.crashed', dimensions: { where: 'render-error' } });
  }

  override render(): ReactNode {
    return this.state.crash ? (
      <CrashScreen details={this.state.crash} onOpenCareers={this.props.onOpenCareers} />
    ) : (
      this.props.children
    );
  }
}
