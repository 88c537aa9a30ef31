import { ClientConfig } from '@/conf/ClientConfig';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';

const SHOWS = UIStatus.POPUP_FLAG_DIALOGUE | UIStatus.POPUP_FLAG_PRELUDE | UIStatus.POPUP_FLAG_CLEARANCE;

/** Somebody fights or talks, or the story is told: that ends by itself or by the player's hand, whatever else waits. */
export function isPlaying(): boolean {
  const { dramaData, questsData, fightData, uiStatus } = GameData;
  const isTold = !!dramaData.drama || !!questsData.dialogue || ClientConfig.isInDramaTransition;
  return isTold || !!fightData.fight || uiStatus.hasPopupFlag(SHOWS);
}
