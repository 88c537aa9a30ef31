import { ClientConfig } from '@/conf/ClientConfig';
import { FormationNumTemplate } from '@/conf/fight/FormationNumTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import type { AssetsTemplate } from '@/conf/look/look';
import { type Goods, TipsView } from '@/core/ui';
import type { Callback } from '@/engine';
import { GlobalInfo } from '@/model/meta/account/GlobalInfo';
import { ItemPathCmd } from '@/modules/common/commands';
import { GameResource } from '@/utils/GameResource';
import { GameData } from './GameData';

const MAIL_RECEIVE_LEVEL = 20;
const MAIL_LIFE = 30 * 24 * 3_600_000;

/** Rules that many screens and services ask for. */
export class GameUtil {
  /** Whether the player holds that many. What is short is named with `showTip`, and its sources open with `showPath`. */
  static checkItem(templateId: number, num: number, showTip = false, showPath = false, reopen?: Callback): boolean {
    if (GameData.itemData.checkItemIsEnough(templateId, num)) return true;
    const name = GameConfig.getItemTemplate(templateId)?.name ?? '';
    if (showTip) TipsView.showAlert(GameResource.fill('{0}不足', name));
    if (showPath) ItemPathCmd.start(templateId, reopen);
    return false;
  }

  static checkItemConsume(cost: Goods, showTip = false, showPath = false): boolean {
    return GameUtil.checkItem(cost.id, cost.num, showTip, showPath);
  }

  /** Tells the first cost that is short. `reopen` brings back the caller's popup after the sources. */
  static checkItemConsumeList(
    costs: readonly Goods[],
    showTip = false,
    showPath = false,
    reopen: Callback = null,
  ): boolean {
    return costs.every(({ id, num }) => GameUtil.checkItem(id, num, showTip, showPath, reopen));
  }

  /** The same for jade; who hears that it is short is led to its sources, too. */
  static checkMoney(jade: number, showTip = false): boolean {
    return GameUtil.checkItem(JADE, jade, showTip, showTip);
  }

  /**
   * Whether one more warrior may join the `count` that stand in a formation: by its kind or the player's level, and by the
   * stage's own limit, none at 0 or less.
   */
  static checkFormationPos(count: number, limit = 0, showTip = true, formationType = 0): boolean {
    const max = FormationNumTemplate.getMaxOf(
      GameConfig.getFormationTypeTemplate(formationType),
      GameData.profile.level,
    );
    if (count < (limit > 0 ? Math.min(max, limit) : max)) return true;
    if (showTip) TipsView.showAlert('上陣人數已達上限！');
    return false;
  }

  /** The figure moves on joints; others are one still picture. */
  static useBones(assets: AssetsTemplate | null): boolean {
    return !!assets?.bones;
  }

  static getShowLevel(level: number): string {
    return `${level}級`;
  }

  /** This edition replaces some of the game's words, and its purchase dialogs don't speak of VIP levels. */
  static shTextOn(): boolean {
    return !!ClientConfig.wxgameConfig?.textFix;
  }

  /** Whether this platform takes payments now. */
  static rechargeOn(showTip = false): boolean {
    const open = GameData.globalInfo.hasFlag(GlobalInfo.FLAG_PAY_OPEN);
    if (!open && showTip) TipsView.showAlert('儲值功能尚未開啟');
    return open;
  }

  static checkAreaServer(): boolean {
    if (!GameData.globalInfo.areaOnline) TipsView.showAlert('跨服伺服器維護中，請稍後再試！');
    return GameData.globalInfo.areaOnline;
  }

  /** From this level on, all letters can be emptied at once. */
  static getMailReceiveLevel(): number {
    return MAIL_RECEIVE_LEVEL;
  }

  /** How long a letter is kept, in ms. */
  static getMailAvailableTime(): number {
    return MAIL_LIFE;
  }
}
