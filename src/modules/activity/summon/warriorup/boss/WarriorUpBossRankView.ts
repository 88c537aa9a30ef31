import {
  ButtonTab,
  ButtonTabData,
  ButtonTabDataList,
  type RankAward,
  RankAwardRow,
  type Ranked,
  RankPage,
  RankRow,
  rankedPlayer,
} from '@/component';
import type { Named } from '@/component/layout';
import { WarriorUpBossRankTemplate } from '@/conf/summon/WarriorUpBossRankTemplate';
import { GameData } from '@/model/meta/GameData';
import type { PlayerRank } from '@/model/meta/rank/PlayerRank';
import type { WarriorUpType } from '@/model/meta/summon/WarriorUpType';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './WarriorUpBossRankView.layout';

const [PLAYERS, AWARDS] = [3, 4];
const HEIGHT = 850;

const describePlayer = (entry: PlayerRank): Ranked =>
  rankedPlayer(
    entry,
    GameResource.fill('{0}傷害', GameResource.getLongNumber(entry.score)),
    GameResource.fill('{0}級', entry.level),
  );

class WarriorUpBossRankViewItem extends RankRow<PlayerRank> {
  protected describe = describePlayer;
}

class WarriorUpBossRankAwardViewItem extends RankAwardRow<WarriorUpBossRankTemplate> {
  protected describe({ type, rank: [first, last], awards }: WarriorUpBossRankTemplate): RankAward {
    const { rank } = GameData.upData.typeDic[type];
    return { first, last, awards, isOwn: rank >= first && (last < 0 || rank <= last) };
  }
}

export interface WarriorUpBossRankView extends Named<typeof layout> {}

/** Who has hurt the boss most, and what the places bring. */
export class WarriorUpBossRankView extends AbstractPopup {
  private readonly tabs = new ButtonTabDataList([
    new ButtonTabData<number>('排行', PLAYERS),
    new ButtonTabData<number>('獎勵', AWARDS),
  ]);
  private readonly players = new RankPage({ row: WarriorUpBossRankViewItem, height: HEIGHT, podium: true });
  private readonly awards = new RankPage({ row: WarriorUpBossRankAwardViewItem, height: HEIGHT });

  constructor(readonly upType: WarriorUpType) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = ButtonTab;
    this.tabList.array = this.tabs.itemList;
    this.infoView.addChildren(this.players, this.awards);
    this.onTabSelected(PLAYERS);
    follow(this, this.upType, this.draw);
    GameData.rankData.onUpdate(this, this.draw);
    this.draw();
  }

  onTabSelected(tab: number): void {
    this.tabs.selectByData(tab);
    this.players.visible = tab === PLAYERS;
    this.awards.visible = tab === AWARDS;
  }

  private draw(): void {
    const { rankData } = GameData;
    const { templateId, rank } = this.upType;
    this.awards.setData({ rows: WarriorUpBossRankTemplate.getAwardListByType(templateId), place: rank });
    // The client holds one list at a time, and it may be another one.
    if (rankData.type !== this.upType.getTemplate().rank) return;
    const best = Object.values(rankData.getPlayerMapTop3()).map(describePlayer);
    this.players.setData({ best, rows: rankData.getPlayerList(), place: rankData.myRank });
  }
}
