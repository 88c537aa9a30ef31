import { GameConfig } from '@/conf/GameConfig';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { ClanForestService } from '@/model/service/common/clan/ClanForestService';
import { HornService } from '@/model/service/common/social/HornService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { AbstractPopupMediator } from '@/view';
import type { FightResultClanForestBossView } from './FightResultClanForestBossView';

const HORN = 3013;

/** Tells of the capture, and leads out of the forest, which is gone. */
export class FightResultClanForestBossViewMediator extends AbstractPopupMediator<FightResultClanForestBossView> {
  override closeOtherPopup = false;
  override closeWhenPopup = false;
  override closeWhenFullPopup = false;
  override hideRes = true;

  override onRegister(): void {
    super.onRegister();
    this.sendLocalHorn();
  }

  override onRemove(): void {
    const { record } = this.view;
    super.onRemove();
    if (GameData.fightData.fight !== record) return;
    this.getService(FightService).playEnd(record);
    if (!record.replay && !record.review) this.getService(ClanForestService).enterPveScene();
  }

  private sendLocalHorn(): void {
    const { record, guardTemplate } = this.view;
    const boss = GameConfig.getPvePointTemplate(record.defender.playerId)?.name ?? '';
    const clan = TextUtil.escape(GameData.clanData.clan?.name ?? '');
    if (record.replay || record.review) return;
    this.getService(HornService).announce(HORN, clan, boss, guardTemplate.name);
  }
}
