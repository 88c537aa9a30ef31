/*
 * Fills the shared prize window with the card tower's prizes from GameData, and turns the chosen
 * index back into a prize record. The data are read once, while the view is built.
 */
import type { CardTreasurePrize } from '@/model/meta/activity/CardTreasureData';
import { GameData } from '@/model/meta/GameData';
import { FloorPrizeView } from '../../shared/FloorPrizeView';

const awardsOf = (prizes: readonly CardTreasurePrize[]) => prizes.map(({ award }) => award);

/** The player chooses which prize the floor hides. */
export class CardTreasurePrizeView extends FloorPrizeView {
  constructor() {
    const { treasurePrizeList, treasurePrize, treasureHigherFloorPrizesMap } = GameData.cardTreasureData;
    // Object keys are strings, so the floors are made numbers again below.
    const later = Object.entries(treasureHigherFloorPrizesMap);
    // Without a current prize findIndex gives -1, so no prize of the list is marked as the first
    // choice.
    super({
      title: '終極獎勵',
      awards: awardsOf(treasurePrizeList),
      first: treasurePrizeList.findIndex(({ prizeTemplateId }) => prizeTemplateId === treasurePrize?.prizeTemplateId),
      later: new Map(later.map(([floor, prizes]) => [Number(floor), awardsOf(prizes)])),
    });
  }

  /** Null: none. */
  get select(): CardTreasurePrize | null {
    return GameData.cardTreasureData.treasurePrizeList[this.chosenIndex] ?? null;
  }
}
