import { RankStrip } from '@/component';
import { RankService } from '@/model/service/common/rank/RankService';
import { RankTypeCmd } from '@/modules/common/commands';
import { openPopup } from '@/view';
import { SharpPlusScreenMediator } from '../SharpPlusScreenMediator';
import { SharpPlusBossAwardViewShow } from './SharpPlusBossAwardViewShow';
import { SharpPlusBossAwardViewShowMediator } from './SharpPlusBossAwardViewShowMediator';
import { SharpPlusBossShowView } from './SharpPlusBossShowView';
import { SharpPlusBossShowViewMediator } from './SharpPlusBossShowViewMediator';
import { BOSS_RANK, type HurtStop, type SharpPlusBossView } from './SharpPlusBossView';

export class SharpPlusBossViewMediator extends SharpPlusScreenMediator<SharpPlusBossView> {
  override hideTopChat = true;

  override onRegister(): void {
    super.onRegister();
    const { view, event } = this;
    view.attackBtn.on('click', event, event.attackBoss);
    view.awardBtn.on('click', this, () => openPopup(SharpPlusBossShowViewMediator, SharpPlusBossShowView));
    view.on('E_CLICK', this, this.onBox);
    view.on(RankStrip.OPEN_RANK, this, () => RankTypeCmd.start(BOSS_RANK));
    this.askRank();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('SHARPPLUS_FIGHT_FINISH', this.askRank);
    this.onNotify('SHARPPLUS_BOSS_REFRESH', this.askRank);
  }

  override onReconnected(): void {
    this.askRank();
  }

  private askRank(): void {
    this.getService(RankService).getRankList(BOSS_RANK);
  }

  private onBox({ record, state }: HurtStop): void {
    if (state === 'due') this.event.receiveBossAward(record.id);
    else if (state === 'closed') {
      openPopup(SharpPlusBossAwardViewShowMediator, SharpPlusBossAwardViewShow, record);
    }
  }
}
