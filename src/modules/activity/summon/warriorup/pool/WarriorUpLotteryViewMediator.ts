import { CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { TEN } from '@/model/meta/summon/WarriorLotteryResultContext';
import { WarriorUpLotterySelectCmd } from '../../../commands';
import { loadCardsAhead } from '../../loadCardsAhead';
import { WarriorUpScreenMediator } from '../WarriorUpScreenMediator';
import type { WarriorUpLotteryView } from './WarriorUpLotteryView';

/** `openGifts`: the shop's packs, in the place of the shop that may be open. */
export class WarriorUpLotteryViewMediator extends WarriorUpScreenMediator<WarriorUpLotteryView> {
  override readonly preLoadAssets = loadCardsAhead;

  constructor(
    view: WarriorUpLotteryView,
    private readonly openGifts: () => void,
  ) {
    super(view);
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.oneBtn.on('click', this, () => this.lottery(1));
    view.tenBtn.on('click', this, () => this.lottery(TEN));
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
    GameData.upData.isDrawing = false;
    super.onRemove();
  }

  private lottery(count: number): void {
    const { templateId, target } = this.view.upType;
    if (target) this.event.lottery(templateId, count);
    else this.openSelectPopup();
  }

  private openSelectPopup(): void {
    const { upType } = this.view;
    if (upType.getTypeInfoList().length > 1) WarriorUpLotterySelectCmd.start({ upType, viewType: 1 });
  }
}
