import { LATEST, ThousandLottery } from '@/model/meta/summon/ThousandLottery';
import { ThousandLotteryService } from '@/model/service/common/summon/ThousandLotteryService';
import { WarriorThousandSelectCmd } from '../../commands';
import { WarriorLotteryResultViewMediator } from './WarriorLotteryResultViewMediator';
import type { WarriorThousandResultView } from './WarriorThousandResultView';

export class WarriorThousandResultViewMediator extends WarriorLotteryResultViewMediator<WarriorThousandResultView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_OPEN_SAVE', this, () =>
      WarriorThousandSelectCmd.start({ item: view.box, type: 'save', showCurr: true }),
    );
    view.on('E_OPEN_SELECT', this, () =>
      WarriorThousandSelectCmd.start({ item: view.box, type: 'choose', showCurr: true }),
    );
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WARRIOR_LOTTERY_THOUSAND_RECEIVE', () => this.closeHandler());
    this.onNotify('WARRIOR_LOTTERY_THOUSAND_CLOSE', () => this.closeHandler());
  }

  /** A draw whose answer went down with the line has replaced the cards that show. */
  override onReconnected(): void {
    const { box, context } = this.view;
    const latest = ThousandLottery.of(box).getAwards(LATEST);
    if (latest.some(({ id }, i) => id !== context.awards[i]?.id))
      this.getService(ThousandLotteryService).showThousandResult(box);
  }

  /** The cards are still the box's. */
  protected override useWarriorCard(): void {}
}
