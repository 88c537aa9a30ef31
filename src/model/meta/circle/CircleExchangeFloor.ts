import type { CircleExchangeFloorTemplate } from '@/conf/circle/circle';
import { GameConfig } from '@/conf/GameConfig';
import type { Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';

/** A floor of the circle's exchange. */
export class CircleExchangeFloor {
  unlock = false;
  /** What must still be spent before it opens. */
  lessConsume: Goods | null = null;

  constructor(readonly templateId: number) {}

  getTemplate(): CircleExchangeFloorTemplate {
    return GameConfig.getCircleExchangeFloorTemplate(this.templateId)!;
  }

  /** Brings it up to what the player has spent. One that asks for nothing is open from the start. */
  checkStatus(): void {
    const { circleExchangeUnlock, circleExchangeConsume } = GameData.profile.activityData.circleExchanges;
    const { consume } = this.getTemplate();
    this.unlock = !consume || this.templateId <= circleExchangeUnlock;
    this.lessConsume = consume && { id: consume.id, num: Math.max(0, consume.num - circleExchangeConsume) };
  }
}
