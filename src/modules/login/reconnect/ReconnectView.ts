import type { Named } from '@/component/layout';
import { Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractPopup } from '@/view';
import type layout from './ReconnectView.layout';

const MAX_TRIES = 10;
/** Of the lantern to each side, in degrees, and the frames for there and back. */
const SWING = { most: 5, frames: 16 };
const DOT_FRAMES = 6;
const TURN = 5;
const GAP = 2;

export interface ReconnectView extends Named<typeof layout> {}

/** The connection is lost: shows that the game is trying, or asks the player to begin again. */
export class ReconnectView extends AbstractPopup {
  private frameOffset = 1;

  override createChildren(): void {
    super.createChildren();
    DateUtil.onFrame(this, this.step);
    this.step();
  }

  private step() {
    if (Service.isConnected()) {
      this.onClose();
      return;
    }
    const tries = GameData.tryReconnect < MAX_TRIES;
    this.frameView.visible = tries;
    this.dialog.visible = !tries;
    if (tries) this.animate(this.frameOffset++);
  }

  private animate(frame: number) {
    this.connectView.rotation = frame * TURN;
    this.lantern.rotation = SWING.most * Math.sin((frame / SWING.frames) * 2 * Math.PI);

    const dots = [this.dot1, this.dot2, this.dot3];
    const shown = Math.floor(frame / DOT_FRAMES) % (dots.length + 1);
    const dotWidth = this.dot1.width + GAP;
    this.word.x = (this.width - this.word.width - GAP - shown * dotWidth) / 2;
    dots.forEach((dot, i) => {
      dot.visible = i < shown;
      dot.x = this.word.x + this.word.width + GAP + i * dotWidth;
    });
  }
}
