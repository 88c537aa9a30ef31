import type { Named } from '@/component/layout';
import { TipsView } from '@/core/ui';
import type { CircleTreasureContext } from '@/model/meta/circle/CircleTreasureData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './CircleTreasureExploreView.layout';
import { needleSwing } from './needleSwing';

/** From the needle's rest to the message, how long that stands, and when the compass is put away. */
const REST = { tellMs: 400, messageMs: 4000, closeMs: 1000 };

export interface CircleTreasureExploreView extends Named<typeof layout> {}

/** The compass: its needle swings, and then a message tells where the next treasure lies. It closes by itself. */
export class CircleTreasureExploreView extends AbstractPopup {
  override closeAnyWhere = false;
  private readonly swing: Generator<number, void>;

  constructor(private readonly reading: CircleTreasureContext) {
    super(true);
    this.swing = needleSwing(reading.angle);
  }

  override createChildren(): void {
    super.createChildren();
    this.onTick();
    this.frameLoop(1, this, this.onTick);
  }

  /** It is soon over. */
  override onEscape(): boolean {
    return true;
  }

  private onTick(): void {
    const { value, done } = this.swing.next();
    if (!done) {
      this.pointer.rotation = value;
      return;
    }
    this.clearTimer(this, this.onTick);
    this.timerOnce(REST.tellMs, this, this.tell);
  }

  private tell(): void {
    const { reading } = this;
    const text = GameResource.fill('寶物在{0}方向{1}米處', reading.getDirection(), reading.getDistance());
    TipsView.showBlackAlert(text, REST.messageMs);
    this.timerOnce(REST.closeMs, this, this.onClose);
  }
}
