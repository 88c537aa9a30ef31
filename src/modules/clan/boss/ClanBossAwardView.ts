import { AbstractFullTabPopup } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';

/** What a member gets for his damage to the boss, and how he stands among the others. */
export class ClanBossAwardView extends AbstractFullTabPopup {
  readonly featureId = FeatureId.CLAN_BOSS_AWARDS;
  override readonly ground = {
    700106111: 'ui/bg/clan_boss_bg.jpg',
    700106113: 'clan/bg/rank.jpg',
  };
}
