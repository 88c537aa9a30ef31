import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/utils/GameUtil';
import { FestivalContests } from './FestivalContests';
import { REMOTE } from './FestivalLogins';

const DUMPLINGS = 501812;

/** Dishes for partners, and dumplings for guests. Its codes begin at 65601. */
export abstract class FestivalCooking extends FestivalContests {
  getFestivalSuppleList(): void {}

  resetFestivalSuppleData(): void {}

  checkFestivalSuppleTip(): void {}

  checkFestivalSuppleBagTip(): void {}

  getFestivalDumplingData(): void {}

  resetFestivalDumpling(): void {}

  clearFestivalDumplingNpc(): void {}

  refreshAllDumplingNpc(): void {}

  checkFestivalDumplingTip(): void {}

  /** A guest has said what he thinks of the chosen dumpling, and gets it. */
  receiveDumplingNpcAward(pointId: number): void {
    const { dumplingSendId, dumplingDialogueMap } = GameData.profile.festivalData;
    const waits = GameData.featureData.isFeatureOpen(DUMPLINGS) && dumplingDialogueMap[pointId]?.received === false;
    if (!waits || !dumplingSendId || !GameUtil.checkItem(dumplingSendId, 1)) return;
    this.rpcOnce(REMOTE, 'receiveDumplingNpcAward', [dumplingSendId, pointId], pointId);
  }
}
