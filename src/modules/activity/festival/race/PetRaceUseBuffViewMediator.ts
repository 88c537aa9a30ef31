import { AreaActivityId } from '@/conf/activity/ActivityId';
import { TipsView } from '@/core/ui';
import { RacePet } from '@/model/meta/festival/race/RacePet';
import { GameData } from '@/model/meta/GameData';
import { PetRaceService } from '@/model/service/activity/festival/PetRaceService';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { PetRaceUseBuffView } from './PetRaceUseBuffView';

export class PetRaceUseBuffViewMediator extends ActivityScreenMediator<PetRaceUseBuffView> {
  protected override get activity() {
    return GameData.areaActivityData.getAreaActivity(AreaActivityId.PET_RACE);
  }

  override onRegister(): void {
    const { view } = this;
    view.on('ON_CLICK_PET_HEAD', this, this.onSelectPet);
    view.useBtn.on('click', this, this.onUseSkill);
    super.onRegister();
    const isOn = () => GameData.petRaceData.racePetList.some((pet) => !pet.hasFinished());
    if (isOn()) DateUtil.onTimer(this, () => isOn() || this.removeMediator(this));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('PET_RACE_BUFF_USE_SUCC', ({ data }) => data === this.view.useBuffId && this.removeMediator(this));
    // A skill lasts no longer than its race.
    this.onNotify('AREA_ACTIVITY_STAGE_CHANGE', ({ data }) => data === this.activity && this.removeMediator(this));
  }

  /** The camera follows the target, too, and goes on with it. */
  private onSelectPet({ templateId }: RacePet) {
    if (templateId === this.view.selectPetId) return;
    this.view.selectPetId = templateId;
    for (const pet of GameData.petRaceData.racePetList) {
      pet.setFlag(RacePet.FOLLOWED, pet.templateId === templateId);
      pet.setFlag(RacePet.TARGET, pet.templateId === templateId);
    }
  }

  private onUseSkill() {
    const { useBuffId, selectPetId } = this.view;
    const { raceBuffMap, betPetRaceId, racePetMap } = GameData.petRaceData;
    const target: RacePet | undefined = racePetMap[selectPetId];
    if (!(raceBuffMap[useBuffId] > 0)) TipsView.showAlert('技能次數不足');
    else if (betPetRaceId <= 0) TipsView.showAlert('本次未競猜，無法使用技能');
    else if (!target) TipsView.showAlert('請選擇技能釋放目標');
    else if (target.hasFinished()) {
      TipsView.showAlert(GameResource.fill('{0}已到達終點', target.getTemplate().name));
    } else this.getService(PetRaceService).addRacePetBuff(useBuffId, selectPetId);
  }
}
