import { FeatureId } from '@/conf/feature/FeatureId';
import { GuideView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ApexService } from '@/model/service/activity/tournament/ApexService';
import { ApexRankInfoCmd, ApexRecordCmd } from '../../commands';
import { PreliminaryViewMediator } from '../PreliminaryViewMediator';
import type { ApexPreView } from './ApexPreView';
import { AWARDS, RANK } from './rankTabs';

export class ApexPreViewMediator extends PreliminaryViewMediator<ApexPreView> {
  protected readonly service = this.getService(ApexService);

  override onRegister(): void {
    super.onRegister();
    this.view.matchBtn.on('click', null, () => GuideView.finishPathGuide());
  }

  /** It opens on awards that wait. */
  protected openRank(): void {
    ApexRankInfoCmd.start(
      GameData.featureData.getFeature(FeatureId.APEX_TIER_AWARDS).displayTipNum > 0 ? AWARDS : RANK,
    );
  }

  protected openRecords(): void {
    ApexRecordCmd.start();
  }
}
