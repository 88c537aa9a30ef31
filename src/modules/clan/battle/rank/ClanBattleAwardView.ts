import { type RankAward, RankAwardRow } from '@/component';
import type { ClanBattleRankTemplate } from '@/conf/clan/clan';
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { GameData } from '@/model/meta/GameData';
import { ClanRankTabView } from '../../ClanRankTabView';
import { ClanItemView_88_80 } from '../ClanItemView_88_80';

const CELL = 88;
const RIGHT = 20;

/** What a tier brings each member, and at the right end his clan. */
export abstract class ClanBattleAwardItem extends RankAwardRow<ClanBattleRankTemplate> {
  protected override endRoom = CELL + 2 * RIGHT;
  private readonly clanAward = this.addChild(new ClanItemView_88_80());

  protected abstract awardsOf(tier: ClanBattleRankTemplate): { members: AwardItem[]; clan: AwardItem[] };

  protected describe(tier: ClanBattleRankTemplate): RankAward {
    const { floorRank: first, ceilRank: last } = tier;
    const place = GameData.clanData.clanBattleRankNum;
    return {
      first,
      last,
      awards: this.awardsOf(tier).members,
      label: last < 0 ? `${first - 1}+` : undefined,
      isOwn: place >= first && (last < 0 || place <= last),
    };
  }

  protected override draw(award: RankAward): void {
    super.draw(award);
    const { clanAward, dataSource } = this;
    clanAward.pos(this.width - CELL - RIGHT, (this.height - CELL) / 2);
    clanAward.dataSource = dataSource && this.awardsOf(dataSource).clan[0];
  }
}

/** The tiers of a battle or of a season. */
export abstract class ClanBattleAwardView extends ClanRankTabView<ClanBattleRankTemplate> {
  constructor(row: new () => ClanBattleAwardItem) {
    const tip = { 排名: 95, 個人獎勵: 315, 仙盟獎勵: 583 };
    super({ row, tip, caption: '仙盟排名', empty: '暫無獎勵' });
    const rows = GameConfig.getSheetList('clanBattleRank', 'id');
    this.page.setData({ rows, place: GameData.clanData.clanBattleRankNum });
  }
}
