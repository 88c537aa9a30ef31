import { RankStrip } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { TextureUtil } from '@/utils/TextureUtil';

const TREE_RANK = 53;
const PLACES = 4;

/** The first four by their tiers, or by their damage to the boss. Its button raises "OPEN_RANK". */
export class YamaRankPanelView extends RankStrip {
  constructor(readonly showType: number) {
    super({ title: showType === TREE_RANK ? '層數排行' : '傷害排行', places: PLACES, button: true, side: 'left' });
    // What lies below it is full of names itself.
    TextureUtil.drawSkin(this.bg.graphics, 'board', 0, 0, this.width, this.height);
    GameData.rankData.onUpdate(this, this.drawRank);
    this.drawRank();
  }

  /** The client holds one list at a time, and it may be another one. */
  private drawRank(): void {
    const { type, rankList } = GameData.rankData;
    if (type !== this.showType) return;
    const pattern = type === TREE_RANK ? '{0}層' : '{0}';
    this.setData(
      rankList.map(({ profileId, rank, name, score }) => ({
        ...{ key: profileId, place: rank, name: withoutServer(name) },
        score: GameResource.getResource(pattern, GameResource.getFcNumber(score)),
      })),
    );
  }
}

/** "s2.名" */
const withoutServer = (name: string) => name.slice(name.indexOf('.') + 1);
