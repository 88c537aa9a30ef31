import { FishGroundTemplate } from '@/conf/career/career';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { FARMING, FISHING } from '@/model/meta/career/contests';
import { GameData } from '@/model/meta/GameData';
import { ContestService } from '@/model/service/activity/contest/ContestService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { FarmerCmd, FishContestPhotoCmd, HuntContestPhotoCmd } from '@/modules/major/commands';
import { type ContestInfoCmd, ContestQuestsCmd } from '../commands';
import type { ContestInfoView } from './ContestInfoView';
import { ContestScreenMediator } from './ContestScreenMediator';
import { askRanks } from './contestRequests';

export class ContestInfoViewMediator extends ContestScreenMediator<ContestInfoView, ContestInfoCmd> {
  override onRegister(): void {
    const { view } = this;
    view.levelBg.on('click', null, askRanks);
    view.rankBtn.on('click', null, askRanks);
    view.photoBtn.on('click', this, this.openPhoto);
    view.questsBtn.on('click', null, () => ContestQuestsCmd.start());
    view.pathBtn.on('click', this, this.compete);
    super.onRegister();
    this.onStartAgain(view.pathFeature);
  }

  /** He was sent here for something: the quests open, the way to the contest is pointed out. */
  override onStartAgain(featureId: number): void {
    const { pathBtn } = this.view;
    if (featureId === FeatureId.CONTEST_QUESTS) ContestQuestsCmd.start();
    if (featureId === FeatureId.CONTEST_PLAY) TipsView.showGuideTip(pathBtn);
  }

  private get type(): number {
    return GameData.globalInfo.contestType;
  }

  private get fishGround() {
    return GameConfig.getFishGroundTemplate(FishGroundTemplate.CONTEST_ID);
  }

  private get huntGround() {
    return GameConfig.getSheetList('huntGround', 'id').find((ground) => ground.isContest());
  }

  private openPhoto(): void {
    const { fisherInfo, hunterInfo } = GameData.careerData;
    if (this.type === FARMING) FarmerCmd.start(GameData.featureData.getFeature(FeatureId.FARM_ALBUM));
    else if (this.type === FISHING)
      FishContestPhotoCmd.start(fisherInfo.allFishGroundMap[FishGroundTemplate.CONTEST_ID]);
    else HuntContestPhotoCmd.start(hunterInfo.allHuntGroundMap[this.huntGround?.id ?? 0]);
  }

  /** Farmers go to their fields, all others to where the contest is held. */
  private compete(): void {
    if (this.type === FARMING) {
      this.getService(ContestService).markFarmVisit();
      FarmerCmd.start(GameData.featureData.getFeature(FeatureId.FARM));
      return;
    }
    const { pointId = 0 } = (this.type === FISHING ? this.fishGround : this.huntGround) ?? {};
    this.getService(QuestsPathService).goTo('npc', pointId);
  }
}
