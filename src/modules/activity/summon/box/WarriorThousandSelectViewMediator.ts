/*
 * Turns the taps on the rows into calls of the service. Saving goes out at once, whereas choosing
 * asks first, because it uses up the box. The popup doesn't redraw itself after a call but waits
 * for the update of the item.
 */
import { AlertContext, TipsView } from '@/core/ui';
import { ThousandLottery } from '@/model/meta/summon/ThousandLottery';
import { ThousandLotteryService } from '@/model/service/common/summon/ThousandLotteryService';
import { AbstractPopupMediator } from '@/view';
import type { WarriorThousandSelectView } from './WarriorThousandSelectView';

const QUESTION = '是否確認消耗千機寶匣，獲取本次獎勵？<br><#3d6d59>（千機寶匣消耗後將在背包消失）<#n>';

export class WarriorThousandSelectViewMediator extends AbstractPopupMediator<WarriorThousandSelectView> {
  override closeOtherPopup = false;
  private readonly service = this.getService(ThousandLotteryService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_SAVE', this, (pos: number) => this.service.saveLotteryResult(view.context.item, pos));
    view.on('E_SELECT', this, this.onSelect);
  }

  override listNotify(): void {
    super.listNotify();
    // Sent when the screen of the box is removed.
    this.onNotify('WARRIOR_LOTTERY_THOUSAND_CLOSE', () => this.closeHandler());
  }

  /** What a call that was cut off has done shows in the box. */
  override onReconnected(): void {
    // The update makes the view take down its finger and redraw the rows from the item.
    this.view.context.item.update();
  }

  private onSelect(pos: number): void {
    const { item } = this.view.context;
    // Stops here, before the question, so that no one confirms the loss of the box for an empty
    // plan.
    if (!ThousandLottery.of(item).getAwards(pos).length) {
      TipsView.showAlert('選擇列表為空');
      return;
    }
    const choose = () => this.service.selectThousandLotteryAward(item, pos);
    const question = new AlertContext(QUESTION, choose, null, 'center');
    question.title = '選擇結果';
    question.leading = 10;
    question.singleton = true;
    // The box may expire below it.
    this.askHere(question);
  }
}
