import type { TodayFirstRechargeTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';

/** An award for what the player has paid today. */
export class TodayFirstRecharge extends Updater {
  templateId = 0;
  received = false;
  /** It is reached, and not yet received. */
  available = false;

  getTemplate(): TodayFirstRechargeTemplate {
    return GameConfig.getTodayFirstRechargeTemplate(this.templateId)!;
  }
}
