import { GameData } from '@/model/meta/GameData';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { PveFindsService } from '@/model/service/pve/pve/PveFindsService';
import { AbstractFullPopupMediator } from '@/view';
import { followMajorQuests } from '../followMajorQuests';
import type { PveSceneAwardView } from './PveSceneAwardView';

export class PveSceneAwardViewMediator extends AbstractFullPopupMediator<PveSceneAwardView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const pve = this.getService(PveFindsService);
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
    const quests = this.getService(QuestsPathService);
    this.removeMediator(this);
    if (!majorQuests) return;
    followMajorQuests();
    quests.stopPath();
    this.getService(QuestsStoryService).checkQuestsAndDrama();
    if (questsData.pathQuests !== majorQuests) quests.pathQuests(majorQuests.templateId);
  }
}
