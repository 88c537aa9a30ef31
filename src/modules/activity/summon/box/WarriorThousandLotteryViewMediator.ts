/*
 * Connects the box screen with the bag, the draw service and the popup for choosing a result. A
 * tap draws or, when the box is used up, leads to the choice. The screen closes once the award is
 * received, the time is over or the box has gone from the bag, and on its way out it tells the
 * choice popup to close too.
 */
import { CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ThousandLottery, timeLeftOf } from '@/model/meta/summon/ThousandLottery';
import { ThousandLotteryService } from '@/model/service/common/summon/ThousandLotteryService';
import { AbstractFullPopupMediator } from '@/view';
import { WarriorThousandSelectCmd } from '../../commands';
import { USED_UP } from '../boxTexts';
import { loadCardsAhead } from '../loadCardsAhead';
import type { WarriorThousandLotteryView } from './WarriorThousandLotteryView';

const RULE = 903;
/** The server may take an expired box so much before the phone's clock has run out. */
const CLOCK_SLACK_MS = 2000;

declare module '@/core/mvc' {
  interface Notifications {
    WARRIOR_LOTTERY_THOUSAND_CLOSE: undefined;
  }
}

export class WarriorThousandLotteryViewMediator extends AbstractFullPopupMediator<WarriorThousandLotteryView> {
  /** The bag stays below it. */
  override readonly isFullPopup = false;
  override hideRes = true;
  override readonly preLoadAssets = loadCardsAhead;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    view.lotteryBtn.on('click', this, this.lottery);
    view.resultBtn.on('click', this, this.openSelect);
    view.on('E_EXPIRED', this, this.leave);
    // Listens to the whole pack, not just to the box, because a box that has left the bag shows
    // only there.
    GameData.itemData.getItemPack(view.box.packIndex).onUpdate(this, this.checkBox);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WARRIOR_LOTTERY_THOUSAND_RECEIVE', () => this.closeHandler());
    // Hidden rather than closed, so that the screen is back with its state when the result goes.
    this.onNotify('WARRIOR_LOTTERY_HIDE', () => this.setVisible(false));
    this.onNotify('WARRIOR_LOTTERY_SHOW', () => this.setVisible(true));
  }

  override onRemove(): void {
    // The choice popup listens for this, so it doesn't stay open for a box whose screen is gone.
    this.notify('WARRIOR_LOTTERY_THOUSAND_CLOSE');
    super.onRemove();
  }

  private lottery(): void {
    const { box } = this.view;
    if (ThousandLottery.of(box).isUsedUp) {
      this.openSelect();
      TipsView.showAlert(USED_UP);
    } else this.getService(ThousandLotteryService).thousandLottery(box);
  }

  /** Without a draw left and without a plan, the latest result is all that he can still choose. */
  private openSelect(): void {
    const { box: item } = this.view;
    const { isUsedUp, firstList, secondList } = ThousandLottery.of(item);
    const showCurr = isUsedUp && !firstList.length && !secondList.length;
    WarriorThousandSelectCmd.start({ item, type: 'choose', showCurr });
  }

  private checkBox(): void {
    // Looked up by id, since the view still holds its own item after the bag has lost it.
    if (GameData.itemData.getItemById(this.view.box.id)) this.view.draw();
    else this.leave();
  }

  private leave(): void {
    // Tells an expired box from one that left for another reason: with 1500 ms left the notice
    // appears, with 5000 ms or no time limit the screen closes without a word.
    if (timeLeftOf(this.view.box) < CLOCK_SLACK_MS) TipsView.showAlert('千機寶匣已過期，獎勵自動發放到信箱');
    this.closeHandler();
  }
}
