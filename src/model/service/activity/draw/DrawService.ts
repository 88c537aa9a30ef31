import { AwardItem } from '@/conf/item/AwardItem';
import { Service } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';

export interface Draw {
  resultAwards: readonly { id: number; num: number }[];
}

/**
 * Draws of luck whose screen takes its time. A result waits until the screen has shown it, and changes nothing that can be
 * seen before. Without a screen, or when that closes halfway, the player sees at once what he has got.
 */
export abstract class DrawService<Result extends Draw> extends Service {
  /** A result that hasn't been shown. What the server tells meanwhile is newer, and has to go into it. */
  protected waiting: Result | null = null;
  private isTaken = false;

  /** Of a result that hasn't been shown. */
  protected get isDrawing(): boolean {
    return !!this.waiting;
  }

  override onInitialize() {
    super.onInitialize();
    const { waiting } = this;
    this.waiting = null;
    // The player's data have come anew, with whatever this draw has changed.
    if (waiting && GameData.reconnect) this.showAwards(waiting);
  }

  /** A screen shows the result, and will say when it has done so. */
  takeDraw(): void {
    this.isTaken = true;
  }

  /** It has been shown: from now on everything stands as it is after the draw. */
  settleDraw(): void {
    const { waiting } = this;
    this.waiting = null;
    if (waiting) this.settle(waiting);
  }

  /** Nobody shows it any more. */
  leaveDraw(): void {
    const { waiting } = this;
    this.settleDraw();
    if (waiting) this.showAwards(waiting);
  }

  /** `tell` offers the result to the screen. */
  protected hold(result: Result, tell: () => void) {
    this.waiting = result;
    this.isTaken = false;
    tell();
    if (!this.isTaken) this.leaveDraw();
  }

  /** Writes into the game's state what has changed with the draw. */
  protected abstract settle(result: Result): void;

  private showAwards({ resultAwards }: Result) {
    AwardResultView.alert({ awardList: AwardItem.generate(resultAwards) });
  }
}
