import { type Claim, ClaimRow } from '@/component';
import type { CollectionLevelTemplate } from '@/conf/devil/devil';
import { GameData } from '@/model/meta/GameData';

/** A level of the collection, with its awards. */
export class CollectionExpViewItem extends ClaimRow<CollectionLevelTemplate> {
  protected override readonly events = { claim: 'RECEIVE' };

  constructor() {
    super({ text: 'none', steps: true });
  }

  protected describe({ level, exp, awardList }: CollectionLevelTemplate): Claim {
    const { collectionLevelData: levels } = GameData;
    const gathered = levels.getCollectionExp();
    const isTaken = levels.isReceived(level);
    return {
      awards: awardList,
      step: { value: level, unit: '級' },
      state: isTaken ? 'received' : levels.canReceive(level) ? 'due' : 'unreached',
      ...(gathered < exp && { progress: { value: gathered, need: exp } }),
    };
  }

  protected override alsoFollows() {
    return [GameData.collectionLevelData];
  }
}
