import { GameData } from '@/model/meta/GameData';
import { PET_RACE } from '@/model/service/activity/PetRaceService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { ActivityScreenMediator } from '../../ActivityScreenMediator';
import type { PetRaceQuestsView } from './PetRaceQuestsView';

export class PetRaceQuestsViewMediator extends ActivityScreenMediator<PetRaceQuestsView> {
  override closeOtherPopup = false;

  protected override get activity() {
    return GameData.areaActivityData.getAreaActivity(PET_RACE);
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const quests = this.getService(QuestsService);
    view.on('E_HAND', this, (templateId: number) => quests.hand(templateId));
    view.on('E_PATH', this, (templateId: number) => quests.pathQuests(templateId));
    view.onUpdate();
    view.layout();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('PET_RACE_QUESTS_UPDATE', () => this.view.onUpdate());
  }
}
