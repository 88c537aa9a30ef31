import { GameData } from '@/model/meta/GameData';
import { ArenaAwardPreviewView, type Standing } from '../ArenaAwardPreviewView';

/** What the ranks among all servers bring. */
export class AreaArenaAwardPreviewView extends ArenaAwardPreviewView {
  override getGuideList(): number[] {
    return [];
  }

  protected override getStanding(): Standing {
    const { myRank: rank, areaBestRank: bestRank, rankAwardList } = GameData.areaArenaData;
    return { ladder: 2, rank, bestRank, rankAwardList };
  }

  protected override hasGroups(): boolean {
    return true;
  }
}
