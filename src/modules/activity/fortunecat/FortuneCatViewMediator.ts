import { JADE } from '@/conf/goods';
import type { Notice } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { FortuneCatService } from '@/model/service/activity/welfare/FortuneCatService';
import { payInTurn } from '@/model/service/common/pay/payInTurn';
import { AbstractPopupMediator } from '@/view';
import type { FortuneCatView } from './FortuneCatView';

export class FortuneCatViewMediator extends AbstractPopupMediator<FortuneCatView> {
  override closeWhenPopup = false;
  override hideWhenShowVip = true;
  /** What the digits are rolling to; the player has it already. */
  private won = 0;
  private readonly service = this.getService(FortuneCatService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData(GameData.profile.activityData.fortuneCat);
    view.startBtn.on('click', this, () => payInTurn(this, () => this.onStart()));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FORTUNE_CAT_RESULT', this.onResult);
  }

  /** Who leaves while they roll sees his award all the same. */
  override onRemove(): void {
    this.showAward();
    super.onRemove();
  }

  private onStart(): void {
    const { fortuneCatMap, fortuneCatNum } = GameData.profile.activityData.fortuneCat;
    const next = fortuneCatMap[fortuneCatNum + 1];
    if (this.won || !next || !GameUtil.checkItemConsume({ id: JADE, num: next.consume }, true, true)) return;
    this.service.fortuneCat();
  }

  private onResult({ data: jade }: Notice<'FORTUNE_CAT_RESULT'>): void {
    this.service.takeFortune();
    this.won = jade;
    this.view.roll(jade, () => this.showAward());
  }

  private showAward(): void {
    const { won } = this;
    this.won = 0;
    if (won) this.service.showFortune(won);
  }
}
