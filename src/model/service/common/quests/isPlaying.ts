import { ClientConfig } from '@/conf/ClientConfig';
import type { Command } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { DialogueCmd } from '@/modules/common/commands';
import { DramaCmd } from '@/modules/pve/commands';

const SHOWS = UIStatus.POPUP_FLAG_DIALOGUE | UIStatus.POPUP_FLAG_PRELUDE | UIStatus.POPUP_FLAG_CLEARANCE;

/** Somebody fights or talks, or the story is told: that ends by itself or by the player's hand, whatever else waits. */
export function isPlaying(): boolean {
  const { dramaData, questsData, fightData, uiStatus } = GameData;
  const isTold = !!dramaData.drama || !!questsData.dialogue || ClientConfig.isInDramaTransition;
  return isTold || !!fightData.fight || uiStatus.hasPopupFlag(SHOWS);
}

/** What plays goes on with it: it doesn't wait for the end. */
export const isStory = (command: Command) =>
  command instanceof DialogueCmd || command instanceof DramaCmd || command.module === 'fight';
