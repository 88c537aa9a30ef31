import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ClanBattleEndResultCmd, type ClanBattlePreCmd } from '../commands';
import { closeWithClan } from '../members';
import { BattleGroundMediator } from './BattleGroundMediator';
import type { ClanBattlePreView } from './ClanBattlePreView';

const FORMATION_TYPE = 17;

export class ClanBattlePreViewMediator extends BattleGroundMediator<ClanBattlePreView, ClanBattlePreCmd> {
  /** The battle has begun: its map follows. */
  private openBattle = false;
  private readonly shownResult = GameData.clanData.lastRecord;

  override onRegister(): void {
    super.onRegister();
    const { view, service } = this;
    const openLineups = () => this.getService(FeatureService).openFeature(FeatureId.KEPT_LINEUPS, FORMATION_TYPE);
    view.formationBtn.on('click', null, openLineups);
    view.setAreaActivity(service.activity);
    GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_CLAN_BATTLE_PRE_OPEN);
    if (this.shownResult) ClanBattleEndResultCmd.start();
    this.notify('CLAN_BATTLE_CLOSE_VIEW');
    this.endReminder(service.dayTipKey, () => service.checkBattleRed());
  }

  override listNotify(): void {
    super.listNotify();
    closeWithClan(this);
    this.onNotify('CLAN_BATTLE_START', () => {
      this.openBattle = true;
      this.removeMediator(this);
    });
    this.onNotify('CLAN_BATTLE_PREPARE', ({ data }) => {
      this.view.updateStage(data);
      this.view.setAreaActivity(this.service.activity);
    });
    this.onNotify('AREA_ACTIVITY_STAGE_CHANGE', ({ data }) => data === this.service.activity && this.askAgain());
  }

  override onReconnected(): void {
    this.askAgain();
  }

  /** The flag goes first: the answer to whoever hears of it must open the map. */
  override onRemove(): void {
    GameData.uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_CLAN_BATTLE_PRE_OPEN);
    super.onRemove();
    if (this.openBattle) this.notify('CLAN_BATTLE_OPEN');
  }

  /** While the last result shows, that asks when it closes. One that comes later waits for the next visit. */
  private askAgain(): void {
    const { clan, lastRecord } = GameData.clanData;
    const isShown = !!lastRecord && lastRecord === this.shownResult;
    if (clan && !isShown) this.service.getBattleInfo();
  }
}
