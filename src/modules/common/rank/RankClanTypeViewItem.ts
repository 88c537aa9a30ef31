import type { Named } from '@/component/layout';
import { View } from '@/engine';
import type { ClanRank } from '@/model/meta/clan/ClanRank';
import { AssetsUtil } from '@/utils/AssetsUtil';
import type layout from './RankClanTypeViewItem.layout';

export interface RankClanTypeViewItem extends Named<typeof layout> {}

/** A clan below the podium. */
export class RankClanTypeViewItem extends View {
  constructor() {
    super();
    this.createView('RankClanTypeViewItem');
  }

  override get dataSource(): ClanRank | null {
    return super.dataSource;
  }

  override set dataSource(clan: ClanRank | null) {
    super.dataSource = clan;
    if (!clan) return;
    this.rankLabel.text = String(clan.rank);
    this.badgeImage.skin = AssetsUtil.getClanBadgeUrl(clan.badgeId);
    this.nameLabel.text = clan.name;
    this.leaderLabel.text = `盟主 ${clan.leaderName}`;
    this.levelLabel.text = `${clan.level}級`;
  }
}
