import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import type { FollowChange } from '@/conf/pve/DramaTemplate';
import { Template } from '@/conf/Template';
import type { QuestsTypeTemplate } from './quests';

/** Goals that are things to gather in a scene. */
const GATHERING = ['collect', 'limitTimeCollect'];

/** A quest. */
export class QuestsTemplate extends Template {
  static readonly TYPE_MAJOR = 1;
  static readonly TYPE_DAILY = 2;
  static readonly TYPE_WEEK = 3;
  static readonly TYPE_SEE = 5;
  static readonly TYPE_DREAM = 7;
  static readonly TYPE_SEVEN_DAYS = 8;
  static readonly TYPE_ANCIENT = 9;
  static readonly TYPE_TREASURE = 10;
  static readonly TYPE_ELF_TREASURE = 11;
  static readonly TYPE_LIMIT_DAILY = 13;
  static readonly TYPE_LIMIT_ULTIMATE = 12;
  static readonly TYPE_SHARP_PLUS = 14;
  static readonly TYPE_DRAGON = 15;
  static readonly TYPE_REVEL = 16;
  static readonly TYPE_INN_TAKEOUT = 17;
  static readonly TYPE_BATTLE_PASS = 18;
  static readonly TYPE_CONTEST = 19;
  static readonly TYPE_LUCKY_WHEEL = 20;
  static readonly TYPE_MONSTER = 21;
  static readonly TYPE_OPEN_WEAPON = 22;
  static readonly TYPE_CIRCLE_LUCKY_WHEEL = 24;
  static readonly TYPE_GAME_CLUB = 25;
  static readonly TYPE_FIVE_DAYS = 26;
  static readonly TYPE_ELF_TREASURE_LEVEL = 27;
  static readonly TYPE_GOLDEN_EGG = 28;
  static readonly TYPE_PET_RACE = 29;

  /** The role walks on by itself once the quest is taken, and once its goal is reached. */
  static readonly FLAG_ACCEPT_PATH = 1;
  static readonly FLAG_FINISH_PATH = 2;
  /** Nothing announces that it was taken, or that it is done. */
  static readonly FLAG_SILENT_ACCEPT = 4;
  static readonly FLAG_SILENT_HAND = 8;

  id = 0;
  name = '';
  type = 0;
  flags = 0;
  /** What to do: `{0}` is how often. */
  desc = '';
  /** What it is about, in one line; of a clue also once it has been taken, and at its goal. */
  intro = '';
  acceptedIntro = '';
  compassableIntro = '';

  /** The kind of goal, how often it must be reached, and what it is about: points, scenes, items as "id_num". */
  needType = '';
  needNum = 0;
  needParams: (number | string)[] = [];

  /** Who gives it and who takes it back; 0: nobody. */
  acceptNpc = 0;
  handNpc = 0;
  /** What is said when it is offered, while it is under way, at its goal, and when it is handed in. */
  acceptDialogue = 0;
  acceptedDialogue = 0;
  targetDialogue = 0;
  handDialogue = 0;

  next = 0;
  dreamStage = 0;
  /** Where the lists of the activities show it. */
  sevenDaysTab = 0;
  fiveDaysTab = 0;
  warriorUpId = 0;
  stage = 0;
  level = 0;

  items: AwardItem[] = [];
  /** Who joins the player or leaves him when it is taken and when it is done. */
  acceptFollow: FollowChange[] = [];
  finishFollow: FollowChange[] = [];

  hasFlag(bit: number): boolean {
    return (this.flags & bit) !== 0;
  }

  isMajor(): boolean {
    return this.type === QuestsTemplate.TYPE_MAJOR;
  }

  /** Of an entry of the story review. */
  isSee(): boolean {
    return this.type === QuestsTemplate.TYPE_SEE;
  }

  isDream(): boolean {
    return this.type === QuestsTemplate.TYPE_DREAM;
  }

  isTreasure(): boolean {
    return this.type === QuestsTemplate.TYPE_TREASURE;
  }

  isElfTreasure(): boolean {
    return this.type === QuestsTemplate.TYPE_ELF_TREASURE;
  }

  isInnTakeout(): boolean {
    return this.type === QuestsTemplate.TYPE_INN_TAKEOUT;
  }

  isContest(): boolean {
    return this.type === QuestsTemplate.TYPE_CONTEST;
  }

  isGameClub(): boolean {
    return this.type === QuestsTemplate.TYPE_GAME_CLUB;
  }

  isCollect(): boolean {
    return GATHERING.includes(this.needType);
  }

  /** It moves the story, so whatever happens to it may start the next scene or the next walk. */
  checkPathQuest(): boolean {
    return this.isMajor() || this.isSee() || this.isDream() || this.isTreasure() || this.isElfTreasure();
  }

  /** Handing it in leaves a walk alone. */
  checkHandStopPath(): boolean {
    return !this.checkPathQuest();
  }

  /** The points, scenes or items of the goal. */
  getNeedIds(): number[] {
    return this.needParams.map((param) => Number.parseInt(String(param), 10) || 0);
  }

  /** The goal, how often it must be reached in a colour of its own. */
  getQuestsDesc(color = ''): { desc: string } {
    const count = color ? `<${color}>${this.needNum}<#n>` : this.needNum;
    return { desc: this.desc.replaceAll('{0}', String(count)) };
  }

  /** The place on the world map where it begins; 0: anywhere. */
  getTargetPlace(): number {
    const [target = 0] = this.getNeedIds();
    const point = GameConfig.getPvePointTemplate(this.acceptNpc || target);
    return GameConfig.getPveSceneTemplate(point?.scene ?? target)?.place ?? 0;
  }

  getTypeTemplate(): QuestsTypeTemplate | null {
    return GameConfig.getQuestsTypeTemplate(this.needType);
  }
}
