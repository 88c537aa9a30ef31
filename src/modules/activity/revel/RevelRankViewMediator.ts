import { GameConfig } from '@/conf/GameConfig';
import { RankTypeCmd } from '@/modules/common/commands';
import { SDKManager } from '@/platform/SDKManager';
import { RevelPageMediator } from './RevelPageMediator';
import type { RevelRankView } from './RevelRankView';

export class RevelRankViewMediator extends RevelPageMediator<RevelRankView> {
  override onRegister(): void {
    SDKManager.trackSdkActivity();
    super.onRegister();
    this.view.on('E_REVEL_OPEN_RANK', this, (stage: number) =>
      RankTypeCmd.start(GameConfig.getRevelTemplate(stage)?.rank ?? 0),
    );
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('REVEL_QUESTS_LIST_UPDATE', this.showRank);
  }
}
