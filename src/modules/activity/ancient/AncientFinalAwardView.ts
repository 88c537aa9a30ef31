import type { AncientFinalAwardTemplate } from '@/conf/circle/circle';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { FloorPrizeView } from '../shared/FloorPrizeView';

const awardsOf = (prizes: readonly AncientFinalAwardTemplate[]) => prizes.flatMap(({ awardItem }) => awardItem ?? []);

/** The player sets the prize of the floor that he digs. */
export class AncientFinalAwardView extends FloorPrizeView {
  private readonly unlocked: AncientFinalAwardTemplate[];

  constructor() {
    const { floor, finalAwardId } = GameData.ancientData;
    const all = GameConfig.getSheetList('ancientFinalAward', 'floor');
    const unlocked = all.filter((prize) => prize.floor <= floor);
    const later = all.filter((prize) => prize.floor > floor);
    const floors = [...new Set(later.map((prize) => prize.floor))];
    super({
      title: '本層大獎',
      awards: awardsOf(unlocked),
      first: unlocked.findIndex(({ id }) => id === finalAwardId),
      later: new Map(floors.map((from) => [from, awardsOf(later.filter((prize) => prize.floor === from))])),
    });
    this.unlocked = unlocked;
  }

  /** 0: none. */
  get selectedFinalAward(): number {
    return this.unlocked[this.chosenIndex]?.id ?? 0;
  }
}
