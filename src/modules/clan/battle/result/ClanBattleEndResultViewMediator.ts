import { GameData } from '@/model/meta/GameData';
import { ClanBattleService } from '@/model/service/common/clan/ClanBattleService';
import { AbstractPopupMediator } from '@/view';
import type { ClanBattleEndResultCmd } from '../../commands';
import { closeWithClan } from '../../members';
import type { ClanBattleEndResultView } from './ClanBattleEndResultView';

/** Once it has closed, the battle is forgotten. */
export class ClanBattleEndResultViewMediator extends AbstractPopupMediator<
  ClanBattleEndResultView,
  ClanBattleEndResultCmd
> {
  override closeOtherPopup = false;
  override closeWhenPopup = false;
  override hideRes = true;
  private readonly service = this.getService(ClanBattleService);
  /** The preparation leaves the question about the new stage to this screen. */
  private stageUpdate = false;

  override listNotify(): void {
    super.listNotify();
    closeWithClan(this);
    this.onNotify('AREA_ACTIVITY_STAGE_CHANGE', ({ data }) => {
      this.stageUpdate ||= data === this.service.activity;
    });
  }

  override closeHandler(): void {
    if (this.stageUpdate) this.service.getBattleInfo();
    super.closeHandler();
  }

  override onReconnected(): void {
    this.stageUpdate = true;
  }

  override onRemove(): void {
    GameData.clanData.lastRecord = null;
    super.onRemove();
  }
}
