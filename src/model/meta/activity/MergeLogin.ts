import type { MergeLoginTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';

/** After a merge: the days whose own award was taken, and those whose bought ones were. */
export class MergeLogin extends Updater {
  mergeLoginReceivedBase: number[] = [];
  mergeLoginReceived: number[] = [];

  getMergeLoginTemplates(): MergeLoginTemplate[] {
    return GameConfig.getGroup('mergeLogin', 'group', GameData.globalInfo.mergeLoginGroup);
  }
}
