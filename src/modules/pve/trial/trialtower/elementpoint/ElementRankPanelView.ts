import { RankStrip } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

export const ELEMENT_RANK = 50;
const PLACES = 4;

/** The first four by the tier that they have reached. */
export class ElementRankPanelView extends RankStrip {
  constructor() {
    super({ title: '五靈榜', places: PLACES, button: true });
    GameData.rankData.onUpdate(this, this.drawRank);
    this.drawRank();
  }

  /** The client holds one list at a time, and it may be another one. */
  private drawRank(): void {
    const { type, rankList } = GameData.rankData;
    if (type !== ELEMENT_RANK) return;
    this.setData(
      rankList.map(({ profileId, rank, name, score }) => ({
        key: profileId,
        place: rank,
        name,
        score: GameResource.fill('{0}層', score),
      })),
    );
  }
}
