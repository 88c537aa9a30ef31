import type { AwardItem } from '@/conf/item/AwardItem';
import { PropertyTemplate } from '@/conf/PropertyTemplate';
import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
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

/** A hero as a friend. */
export class FavorNpcTemplate extends Template {
  id = 0;
  warriorId = 0;
  name = '';
  /** What the first talk of a day brings. */
  favorNum = 0;
  /** What the two play: a row of the games. */
  interactType = 0;
  likeGifts: number[] = [];
  /** What they talk about, in turn. */
  dialogues: number[] = [];
  /** His thanks for gifts. */
  sendDialogues: string[] = [];
}

/** A few lines between the player and a partner. */
export class FavorDialogueTemplate extends Template {
  id = 0;
  lines: { isSelf?: boolean; content: string }[] = [];
}

/** A level of a partner's favour, with the attributes that it adds to all heroes. */
export class FavorLevelTemplate extends PropertyTemplate {
  id = 0;
  level = 0;
  name = '';
  /** What it takes from the level before. */
  favorNum = 0;
  awardList: AwardItem[] = [];
  creditExp = 0;
}

/** A game with a partner, and what a result brings: 1 for a win or a right answer, else 0. */
export class FavorInteractTemplate extends Template {
  id = 0;
  result = 0;
  typeName = '';
  favorNum = 0;
}

/** A level of the protagonist's credit with all partners. */
export class CreditTemplate extends Template {
  id = 0;
  /** All that he has to have earned. */
  creditNum = 0;
  awardList: AwardItem[] = [];
}

export const favorSheets = {
  getCreditTemplate: sheet(() => CreditTemplate),
  getFavorDialogueTemplate: sheet(() => FavorDialogueTemplate),
  getFavorInteractTemplate: sheet(() => FavorInteractTemplate, 'id', 'result'),
  getFavorLevelTemplate: sheet(() => FavorLevelTemplate, 'id', 'level'),
  getFavorNpcTemplate: sheet(() => FavorNpcTemplate),
  getShareAwardTemplate: sheet(() => ShareAwardTemplate),
  getShareBoxTemplate: sheet(() => ShareBoxTemplate),
  getShareCommonNodeTemplate: sheet(() => ShareCommonNodeTemplate),
  getShareNodeTemplate: sheet(() => ShareNodeTemplate),
};
