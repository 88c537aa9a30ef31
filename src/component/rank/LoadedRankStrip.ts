import { TextureUtil } from '@/component/layout/TextureUtil';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { RankStrip, type RankStripOptions } from './RankStrip';

/**
 * The first of the rank list that the client holds, over whatever lies below. It holds one at a time, so the strip keeps what it
 * shows while that is none of these types. Its button raises "OPEN_RANK".
 */
export class LoadedRankStrip extends RankStrip {
  constructor(
    private readonly types: readonly number[],
    options: RankStripOptions,
    private readonly scorePattern = '{0}',
  ) {
    super({ button: true, side: 'left', ...options });
    // What lies below it may be full of names itself.
    TextureUtil.drawSkin(this.bg.graphics, 'board', 0, 0, this.width, this.height);
    GameData.rankData.onUpdate(this, this.drawRank);
    this.drawRank();
  }

  checkRankType(type: number): boolean {
    return this.types.includes(type);
  }

  protected nameOf(name: string): string {
    return name;
  }

  private drawRank(): void {
    const { type, rankList } = GameData.rankData;
    if (!this.checkRankType(type)) return;
    this.setData(
      rankList.map(({ profileId, rank, name, score }) => ({
        key: profileId,
        place: rank,
        name: this.nameOf(name),
        score: GameResource.fill(this.scorePattern, GameResource.getLongNumber(score)),
      })),
    );
  }
}
