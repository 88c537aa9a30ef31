import { notBuilt, Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/utils/GameUtil';

const DUMPLINGS = 501812;

/** The festival's hall and its shop. */
export class FestivalService extends Service {
  getFestivalShopList(): void {
    notBuilt('FestivalService.getFestivalShopList');
  }

  finishFestivalWalk(walkId: number): void {
    this.rpcOnce('festivalRO', 'finishFestivalWalk', [walkId]);
  }

  /** A guest has said what he thinks of the chosen dumpling, and gets it. */
  receiveDumplingNpcAward(pointId: number): void {
    const { dumplingSendId, dumplingDialogueMap } = GameData.profile.festivalData;
    const waits = GameData.featureData.isFeatureOpen(DUMPLINGS) && dumplingDialogueMap[pointId]?.received === false;
    if (!waits || !dumplingSendId || !GameUtil.checkItem(dumplingSendId, 1)) return;
    this.rpcOnce('festivalRO', 'receiveDumplingNpcAward', [dumplingSendId, pointId], pointId);
  }
}
