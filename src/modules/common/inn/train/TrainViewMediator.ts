import { CommonRuleView, TipsView } from '@/core/ui';
import { askUnless, silencedThisLogin } from '@/model/meta/askUnless';
import type { TrainRoom } from '@/model/meta/career/TrainRoom';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { TrainService } from '@/model/service/common/career/TrainService';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopupMediator } from '@/view';
import { TrainFormationCmd } from '../../commands';
import type { TrainView } from './TrainView';

const RULE = 6201;

export class TrainViewMediator extends AbstractFullPopupMediator<TrainView> {
  override onRegister(): void {
    const { view } = this;
    const { roomMap } = GameData.trainData;
    super.onRegister();
    view.on('ON_FORMATION', this, (id: number) => !roomMap[id].formId && TrainFormationCmd.start(id));
    view.on('ON_UNLOCK', this, (id: number) => this.unlock(roomMap[id]));
    view.on('RECEIVE_SELECT', this, (id: number) => this.collect(roomMap[id]));
    view.ruleBtn.clickHandler = () => CommonRuleView.alert(RULE);
    this.getService(TrainService).checkTrainRed();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('TRAIN_UPDATE_ROOM', () => this.view.draw());
  }

  override onReconnected(): void {
    this.view.draw();
  }

  private unlock(room: TrainRoom): void {
    const { trainData, innData } = GameData;
    const { level, consumeList } = room.getTemplate();
    const open = () => this.getService(TrainService).onUnLockRoom(room.templateId);
    if (room.unlock) return;
    if (level > innData.inn.level) {
      TipsView.showAlert(GameResource.fill('客棧{0}級可解鎖', level));
      return;
    }
    if (!GameUtil.checkItemConsumeList(consumeList, true, true)) return;
    if (!consumeList.length) {
      open();
      return;
    }
    const question = payQuestion({ price: () => consumeList, text: '是否消耗{0}，解鎖該練功位置？', pay: open });
    askUnless(silencedThisLogin(trainData, 'unlockCheck'), question);
  }

  private collect(room: TrainRoom): void {
    if (!room.formId) return;
    if (room.isDone()) this.getService(TrainService).onReceiveAward(room.templateId);
    else TipsView.showAlert('練功時間未到');
  }
}
