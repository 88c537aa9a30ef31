import type { Named } from '@/component/layout';
import { PROPS } from '@/conf/goods';
import { AlertContext, AlertView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { DrawCostView } from '../DrawCostView';
import { DealtCardsView } from './DealtCardsView';
import type layout from './WarriorLotteryResultView.layout';

export interface WarriorLotteryResultView extends Named<typeof layout> {}

/** What a draw from a pool has brought, and the offer to draw again. */
export class WarriorLotteryResultView extends DealtCardsView {
  private readonly costView = new DrawCostView('dark');

  override createChildren(): void {
    super.createChildren();
    this.costBox.addChild(this.costView);
    this.lotteryBtn.on('click', this, this.onLottery);
    GameData.itemData.getItemPack(PROPS).onUpdate(this, this.refreshConsume);
  }

  protected override end(): void {
    this.refreshConsume();
    super.end();
  }

  private refreshConsume(): void {
    this.costView.setCost(this.context.getCost());
    this.lotteryBtn.label = GameResource.fill('再抽{0}次', this.context.count);
  }

  private onLottery(): void {
    if (!this.context.lottery?.isHeldByWeekAward()) {
      this.continueLottery();
      return;
    }
    const leave = () => this.destroyed || this.onClose();
    const news = new AlertContext('您有未領取的召喚獎勵，點擊確定前往領取', leave, null, 'center');
    news.singleton = true;
    AlertView.alert(news);
  }
}
