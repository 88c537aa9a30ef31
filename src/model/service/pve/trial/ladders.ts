import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { HornService } from '../../common/social/HornService';

const HORN = { channel: 5, type: 2 };

/** Tells what the player has done. The horn's text begins with his name. */
export function announceDeed(hornTemplateId: number, ...details: string[]): void {
  const horn = { ...HORN, hornTemplateId, params: [GameData.profile.name, ...details], sendTime: DateUtil.now() };
  Facade.getService(HornService).setChatHornTemplateMsg(horn);
}
