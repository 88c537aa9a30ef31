import { ActivityId } from '@/conf/activity/ActivityId';
import { CommonRuleView, TipsView } from '@/core/ui';
import { GoldenEggStage } from '@/model/meta/festival/GoldenEgg';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { FestivalEggService } from '@/model/service/activity/festival/FestivalEggService';
import { AbstractPopupMediator, openPopup } from '@/view';
import { ActivityQuestsCmd } from '../../commands';
import { FestivalGoldenEggAwardView } from './FestivalGoldenEggAwardView';
import { FestivalGoldenEggAwardViewMediator } from './FestivalGoldenEggAwardViewMediator';
import { FestivalGoldenEggGiftView } from './FestivalGoldenEggGiftView';
import { FestivalGoldenEggGiftViewMediator } from './FestivalGoldenEggGiftViewMediator';
import { FestivalGoldenEggSelectView } from './FestivalGoldenEggSelectView';
import { FestivalGoldenEggSelectViewMediator } from './FestivalGoldenEggSelectViewMediator';
import type { FestivalGoldenEggView } from './FestivalGoldenEggView';

const RULE = 6911;
const QUESTS = {
  activityId: ActivityId.FESTIVAL_EGG,
  questsType: 28,
  questsUpdate: 'FESTIVAL_GOLDEN_EGG_QUESTS_UPDATE',
} as const;

/** Drives the golden eggs. */
export class FestivalGoldenEggViewMediator extends AbstractPopupMediator<FestivalGoldenEggView> {
  private readonly festival = this.getService(FestivalEggService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_GOLDEN_EGG_OPEN', this, this.onOpenEgg);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    view.switchBtn.on('click', this, this.chooseType);
    view.typeBox.on('click', this, this.chooseType);
    view.questsBtn.on('click', this, () => ActivityQuestsCmd.start(QUESTS));
    view.giftBtn.on('click', this, () => openPopup(FestivalGoldenEggGiftViewMediator, FestivalGoldenEggGiftView));
    view.tipBtn.on('click', this, () => openPopup(FestivalGoldenEggAwardViewMediator, FestivalGoldenEggAwardView));
    this.onStartAgain();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FESTIVAL_GOLDEN_EGG_SUCC', ({ data }) => this.view.setAward(data));
  }

  override onStartAgain(): void {
    if (!GameData.festivalData.eggs.goldenEggStageList.length) this.festival.getGoldenEggData();
  }

  /** What an egg held is his, also when he leaves before he has seen it. */
  override onRemove(): void {
    const unshown = this.view.takeUnshown();
    TipsView.hideGuideTip();
    super.onRemove();
    if (unshown && (GameData.inited || GameData.reconnect)) this.festival.showSmashed(unshown);
  }

  private chooseType(): void {
    const { eggs: record } = GameData.festivalData;
    if (this.view.locking || record.isSpecialEggDue || record.getCurrGoldenEggStage()?.specialOpen !== false) return;
    TipsView.hideGuideTip();
    openPopup(FestivalGoldenEggSelectViewMediator, FestivalGoldenEggSelectView);
  }

  private onOpenEgg(index: number): void {
    const { eggs: record } = GameData.festivalData;
    const stage = record.getCurrGoldenEggStage();
    if (!stage || this.view.locking || this.festival.isSmashing()) return;
    if (stage.specialOpen) TipsView.showAlert('金蛋已全部砸完');
    else if (record.isSpecialEggDue) this.festival.smashGoldenEgg(index);
    else if (!record.goldenEggAwardType) this.chooseType();
    else if (GameUtil.checkItemConsume({ id: GoldenEggStage.HAMMER, num: stage.consumeNum }, true, true)) {
      this.festival.smashGoldenEgg(index);
    }
  }
}
