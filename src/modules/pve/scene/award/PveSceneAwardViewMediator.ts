import { GameData } from '@/model/meta/GameData';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { AbstractFullPopupMediator } from '@/view';
import { followMajorQuests } from '../followMajorQuests';
import type { PveSceneAwardView } from './PveSceneAwardView';

export class PveSceneAwardViewMediator extends AbstractFullPopupMediator<PveSceneAwardView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const pve = this.getService(PveService);
    view.on('E_PVE_AWARD', this, (sceneId: number) => pve.receivePveSceneAward(sceneId));
    view.receiveBtn.on('click', this, () => pve.receiveAllPveSceneAward());
    view.pathBtn.on('click', this, this.goOn);
    view.setData(GameData.pveData);
  }

  override onReconnected(): void {
    GameData.pveData.update();
  }

  private goOn(): void {
    const { questsData } = GameData;
    const { majorQuests } = questsData;
    const quests = this.getService(QuestsService);
    this.removeMediator(this);
    if (!majorQuests) return;
    followMajorQuests();
    quests.stopPath();
    quests.checkQuestsAndDrama();
    if (questsData.pathQuests !== majorQuests) quests.pathQuests(majorQuests.templateId);
  }
}
