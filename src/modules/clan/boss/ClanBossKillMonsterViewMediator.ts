import { RankStrip } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ClanBossService } from '@/model/service/common/clan/ClanBossService';
import { AbstractPopupMediator, openPopup } from '@/view';
import { ClanBossAwardView } from './ClanBossAwardView';
import { ClanBossAwardViewMediator } from './ClanBossAwardViewMediator';
import type { ClanBossKillMonsterView } from './ClanBossKillMonsterView';
import { ClanBossRankView } from './ClanBossRankView';
import { ClanBossRankViewMediator } from './ClanBossRankViewMediator';

const RULE = 1303;
const CLAN_RANKS = 700106121;

export class ClanBossKillMonsterViewMediator extends AbstractPopupMediator<ClanBossKillMonsterView> {
  private readonly service = this.getService(ClanBossService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { featureData, profile } = GameData;
    const openRanks = () => openPopup(ClanBossRankViewMediator, ClanBossRankView, featureData.getFeature(CLAN_RANKS));
    view.init();
    view.attackBtn.on('click', this, this.attack);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    view.awardBtn.on('click', null, () =>
      openPopup(
        ClanBossAwardViewMediator,
        ClanBossAwardView,
        featureData.getFeature(FeatureId.CLAN_BOSS_DAMAGE_AWARDS),
      ),
    );
    view.rankBtn.on('click', null, openRanks);
    view.on(RankStrip.OPEN_RANK, null, openRanks);
    view.setAwardFeature(featureData.getFeature(FeatureId.CLAN_BOSS_AWARDS));
    view.setCd(profile.getCd(CounterId.CLAN_BOSS));
    this.service.getClanBossScoreRankList();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CLAN_BOSS_NEW_INFO', this.onReconnected);
    this.onNotify('FIGHT_END', this.askRanks);
  }

  override onRemove(): void {
    this.view.setAwardFeature(null);
    this.view.setCd(null);
    super.onRemove();
  }

  override onReconnected(): void {
    this.view.init();
    this.askRanks();
  }

  /** The player's own fight has changed them. */
  private askRanks(): void {
    if (GameData.clanData.clan) this.service.getClanBossScoreRankList();
  }

  private attack(): void {
    const { bossTemplate } = this.view;
    if (bossTemplate) this.service.attackClanBoss(bossTemplate.id);
  }
}
