import { gateway } from './gateway';

/** The loading screen above everything. */
export const LoadingView = gateway<{
  show(done: number, total: number, text: string): void;
  hide(): void;
}>('LoadingView');
