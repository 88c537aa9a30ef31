import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { FriendLevelTemplate } from './FriendLevelTemplate';

/** An announcement. */
export class HornTemplate extends Template {
  id = 0;
  /** With numbered places for names. */
  content = '';
  /** It also runs over the screen. */
  horn = false;
  featureId = 0;
}

/** A word that one edition replaces. */
export class TextFixTemplate extends Template {
  id = 0;
  type = '';
  text = '';
  fixText = '';
}

/** A small picture in chat texts. */
export class FaceTemplate extends Template {
  id = 0;
  name = '';
  icon = '';
}

export const socialSheets = {
  getFaceTemplate: sheet(() => FaceTemplate),
  getFriendLevelTemplate: sheet(() => FriendLevelTemplate, 'level'),
  getHornTemplate: sheet(() => HornTemplate),
  getTextFixTemplate: sheet(() => TextFixTemplate),
};
