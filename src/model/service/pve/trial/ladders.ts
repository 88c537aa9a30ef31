import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { ArenaRankAward } from '@/model/meta/trial/ArenaRankAward';
import { DateUtil } from '@/utils/DateUtil';
import { ChatService } from '../../common/social/ChatService';

const HORN = { channel: 5, type: 2 };

/** Tells what the player has done. The horn's text begins with his name. */
export function announceDeed(hornTemplateId: number, ...details: string[]): void {
  const horn = { ...HORN, hornTemplateId, params: [GameData.profile.name, ...details], sendTime: DateUtil.now() };
  Facade.getService(ChatService).setChatHornTemplateMsg(horn);
}

/** Gives a ladder's award feature one red dot for each award that waits. */
export function countDueAwards(featureId: number, awards: readonly ArenaRankAward[]): void {
  const feature = GameData.featureData.getFeature(featureId);
  feature.setTipNum(awards.filter(({ isDue }) => isDue).length);
  feature.update();
}
