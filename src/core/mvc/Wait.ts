import { clock, LastTap } from '@/engine';
import { LoadingView } from '../ui/LoadingView';

/** What comes sooner needs no loading view, which would only flicker. */
const PATIENCE_MS = 300;
const LOADING = '正在載入…';

/** Something is loading. When the player waits for it, and that takes longer than a moment, he reads it. */
export class Wait {
  /** Those that the loading view is up for. */
  private static readonly slow = new Set<Wait>();
  private static hiddenAt = Number.NaN;

  /** `isOffered`: he hasn't asked for it, and goes on meanwhile. */
  constructor(isOffered: boolean) {
    if (isOffered) return;
    LastTap.awaited.add(this);
    // Right behind another one he waits on.
    if (Wait.hiddenAt === clock.now) this.show();
    else clock.once(null, PATIENCE_MS, this, this.show);
  }

  /** `hides` false: the loading view stays up for what follows. */
  end(hides = true): void {
    LastTap.awaited.delete(this);
    clock.clear(null, this, this.show);
    if (!Wait.slow.delete(this) || Wait.slow.size || !hides) return;
    LoadingView.hide();
    Wait.hiddenAt = clock.now;
  }

  private show(): void {
    Wait.slow.add(this);
    LoadingView.show(0, 1, LOADING);
  }
}
