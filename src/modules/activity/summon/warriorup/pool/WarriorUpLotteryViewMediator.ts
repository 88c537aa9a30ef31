import { CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { TEN } from '@/model/meta/summon/WarriorLotteryResultContext';
import { WarriorUpLotterySelectCmd } from '../../../commands';
import { WarriorUpScreenMediator } from '../WarriorUpScreenMediator';
import type { WarriorUpLotteryView } from './WarriorUpLotteryView';

/** `openGifts`: the shop's packs, in the place of the shop that may be open. */
export class WarriorUpLotteryViewMediator extends WarriorUpScreenMediator<WarriorUpLotteryView> {
  constructor(
    view: WarriorUpLotteryView,
    private readonly openGifts: () => void,
  ) {
    super(view);
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { templateId } = view.upType;
    view.layout();
    view.oneBtn.on('click', this, () => this.event.lottery(templateId, 1));
    view.tenBtn.on('click', this, () => this.event.lottery(templateId, TEN));
    view.giftBtn.on('click', this, this.openGifts);
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(view.upType.getLotteryTemplate().getRule(1)));
    for (const part of [view.replaceBtn, view.itemBg, view.chooseBtn]) part.on('click', this, this.openSelectPopup);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WARRIOR_LOTTERY_SHOW', () => this.setVisible(true));
    this.onNotify('WARRIOR_LOTTERY_HIDE', () => this.setVisible(false));
  }

  override onRemove(): void {
    GameData.upData.lotterying = false;
    super.onRemove();
  }

  /** Of a single hero there is nothing to choose, unless nobody has been chosen yet. */
  private openSelectPopup(): void {
    const { upType } = this.view;
    const [first, ...others] = upType.getTypeInfoList();
    if (others.length) WarriorUpLotterySelectCmd.start({ upType, viewType: 1 });
    else if (!upType.lotteryInfoId) this.event.chooseLotteryInfo(upType.templateId, first.id);
  }
}
