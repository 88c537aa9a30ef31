/*
 * Declares the calls for sharing, for pictures to share and for the award tip. Each passes its own
 * name to notBuilt and gives nothing back.
 */
import { notBuilt, Service } from '@/core/mvc';
import type { Callback } from '@/engine';

/** Sharing the game, and the awards for it. */
export class ShareService extends Service {
  share(_done: Callback, _data: any, _kind = 1): void {
    notBuilt('ShareService.share');
  }

  checkShareNode(_type: number, _target: number): void {
    notBuilt('ShareService.checkShareNode');
  }

  shareNode(_node: any): void {
    notBuilt('ShareService.shareNode');
  }

  toShare(): void {
    notBuilt('ShareService.toShare');
  }

  checkBoxAwardTip(): void {
    notBuilt('ShareService.checkBoxAwardTip');
  }
}
