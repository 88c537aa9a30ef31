import { ActivityId } from '@/conf/activity/ActivityId';
import { AlertContext, AlertView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { InnTakeout } from '@/model/meta/inn/InnTakeout';
import { InnTakeoutService } from '@/model/service/common/inn/InnTakeoutService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractFullPopupMediator } from '@/view';
import type { InnTakeoutView, StageStop } from './InnTakeoutView';

const NEW_ORDERS = 1;

export class InnTakeoutViewMediator extends AbstractFullPopupMediator<InnTakeoutView> {
  private readonly takeouts = this.getService(InnTakeoutService);

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('E_ACCEPT', this, ({ templateId }: InnTakeout) => this.takeouts.acceptTakeout(templateId));
    view.on('E_REFRESH_LIST', this, () => this.checkNextOrder());
    view.on('E_OVERTIME', this, () => this.renew());
    view.on('E_CLICK', this, ({ id, state }: StageStop) => state === 'due' && this.takeouts.receiveTakeoutStage(id));
    view.giveUpBtn.clickHandler = () => this.giveUp();
    view.goBtn.clickHandler = () => this.go();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('INN_TAKEOUT_LIST_UPDATE', () => this.view.setInnTakeoutList());
    this.onNotify('INN_TAKEOUT_QUESTS_ACCEPT', () => this.view.setInnTakeoutList());
    this.onNotify('INN_TAKEOUT_SCORE_UPDATE', () => this.view.scoreUpdate());
    this.onNotify('INN_TAKEOUT_RECEIVE_STAGE_SUCC', () => this.view.scoreUpdate());
  }

  /** An order may have been accepted whose answer was cut off. */
  override onReconnected(): void {
    this.view.setInnTakeoutList();
  }

  /** Asks once, when the next order is due. */
  private checkNextOrder(): void {
    const { activityData, innData } = GameData;
    if (
      activityData.getActivity(ActivityId.INN_TAKEOUT)?.stage === NEW_ORDERS &&
      innData.takeoutNextTime <= DateUtil.now()
    ) {
      this.renew();
    }
  }

  private renew(): void {
    this.takeouts.getInnTakeoutList();
  }

  private giveUp(): void {
    const order = GameData.innData.getAcceptedQuestsInnTakeout();
    if (!order) return;
    const question = new AlertContext('放棄後，這份訂單就不會再回來。', () =>
      this.takeouts.giveUpTakeout(order.templateId),
    );
    AlertView.confirm(question);
  }

  /** The player walks to the customer. */
  private go(): void {
    const quests = GameData.innData.getAcceptedQuestsInnTakeout()?.getQuests();
    if (!quests) return;
    this.closeHandler();
    this.getService(QuestsPathService).pathQuests(quests.templateId);
  }
}
