import { AreaActivityId } from '@/conf/activity/ActivityId';
import type { FestivalFortuneQuest } from '@/model/meta/festival/FestivalFortune';
import { GameData } from '@/model/meta/GameData';
import { FestivalFortuneService } from '@/model/service/activity/festival/FestivalFortuneService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { FestivalFortuneQuestView } from './FestivalFortuneQuestView';

export class FestivalFortuneQuestViewMediator extends ActivityScreenMediator<FestivalFortuneQuestView> {
  override closeOtherPopup = false;

  protected override get activity() {
    return GameData.areaActivityData.getAreaActivity(AreaActivityId.FESTIVAL_FORTUNE);
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const festival = this.getService(FestivalFortuneService);
    view.on('E_RECEIVE', this, ({ id }: FestivalFortuneQuest) => festival.festivalFortuneQuestReceive(id));
    view.btnRecharge.on('click', this, () => {
      this.getService(PaymentService).openRecharge();
      this.removeMediator(this);
    });
    if (!GameData.festivalData.fortune.fortuneQuestList.length) festival.festivalFortuneGetQuests();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FESTIVAL_FORTUNE_GET_QUESTS', () => this.view.onUpdate());
  }
}
