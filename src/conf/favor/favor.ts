import { PropertyTemplate } from '@/conf/PropertyTemplate';
import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';
import { ShareBoxTemplate } from './ShareBoxTemplate';
import { ShareCommonNodeTemplate } from './ShareCommonNodeTemplate';

/** What being shared brings. */
export class ShareAwardTemplate extends Template {
  id = 0;
  type = 0;
  need = 0;
  playerNum = 0;
  awards: AwardItem[] = [];
}

/** A moment worth sharing. */
export class ShareNodeTemplate extends Template {
  id = 0;
  type = 0;
  target = 0;
  /** The main quest that it belongs to. */
  majorQuest = 0;
  title = '';
  /** The caption of its picture. */
  desc = '';
  imageUrl = '';
  awardItem: AwardItem | null = null;
  onlyShow = false;
}

/** A partner's favour. */
export class FavorLevelTemplate extends PropertyTemplate {
  id = 0;
  level = 0;
  name = '';
  awardList: AwardItem[] = [];
  creditExp = 0;
}

/** What a gift or a game does to it. */
export class FavorInteractTemplate extends Template {
  type = 0;
  result = 0;
  favorNum = 0;
}

/** A level of the protagonist's credit with all partners. */
export class CreditTemplate extends Template {
  id = 0;
  creditNum = 0;
  awardList: AwardItem[] = [];
}

export const favorSheets = {
  getCreditTemplate: sheet(() => CreditTemplate),
  getFavorInteractTemplate: sheet(() => FavorInteractTemplate, 'type', 'result'),
  getFavorLevelTemplate: sheet(() => FavorLevelTemplate, 'id', 'level'),
  getShareAwardTemplate: sheet(() => ShareAwardTemplate),
  getShareBoxTemplate: sheet(() => ShareBoxTemplate),
  getShareCommonNodeTemplate: sheet(() => ShareCommonNodeTemplate),
  getShareNodeTemplate: sheet(() => ShareNodeTemplate),
};
