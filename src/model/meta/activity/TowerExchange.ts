import type { TowerExchangeTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';

/** An award for tower vouchers. */
export class TowerExchange extends Updater {
  exchangeTimes = 0;
  /** The player wants to hear when he can make it. */
  remind = false;

  constructor(readonly templateId: number) {
    super();
  }

  get isFinish(): boolean {
    return this.exchangeTimes >= (this.getTemplate()?.num ?? 0);
  }

  getTemplate(): TowerExchangeTemplate | null {
    return GameConfig.getTowerExchangeTemplate(this.templateId);
  }
}
