import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { HornMsg } from '@/model/meta/social/HornMsg';

/** Three minutes of news. On a busy server more come than the bar can show, and hours later it would tell of the morning. */
const HORNS_AT_MOST = 20;

export function queueHorn(horn: HornMsg): void {
  const { unreadHornList } = GameData.chatData;
  unreadHornList.push(horn);
  TipsView.showHorn();
  // What the operator announces has an id, and always runs.
  const oldest = unreadHornList.findIndex(({ id }) => !id);
  if (unreadHornList.length > HORNS_AT_MOST && oldest >= 0) unreadHornList.splice(oldest, 1);
}
