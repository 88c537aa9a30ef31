import type { FavorInteractTemplate, FavorLevelTemplate, FavorNpcTemplate } from '@/conf/favor/favor';
import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import type { TalkLine } from '@/model/meta/TalkLine';
import type { Fields } from '@/model/meta/Updater';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { DateUtil } from '@/utils/DateUtil';

/** Nobody scrolls further back. */
const MOST_LINES = 60;

/** What a partner asks. The text of the right answer comes with the judgement. */
export interface FavorQuestion {
  desc: string;
  answer: string[];
  rightAnswer?: string;
}

export interface FavorNpcRecord {
  templateId: number;
  favorLevel: number;
  favorNum?: number;
  lastChatTime: number;
  receiveds: number[];
  /** One that he has asked, and that is still to be answered. */
  question?: FavorQuestion | null;
}

/** A partner as a friend: how much he likes the player, and what they have said to each other. */
export class FavorNpc extends Flagable {
  /** The award of a level waits. */
  static readonly FLAG_AWARD = 1;
  /** Today's talk with him still counts. */
  static readonly FLAG_TALK = 2;

  /** The player has met him. */
  isUnlock = false;
  favorLevel = 1;
  /** Within the level. */
  favorNum = 0;
  /** When a talk with him last counted, in ms. */
  lastChatTime = 0;
  /** Levels whose award was taken. */
  receiveds: number[] = [];
  question: FavorQuestion | null = null;
  /** The last talk didn't wait for the server's answer, which brings only the favour then. */
  talksAhead = false;

  readonly #templateId: number;
  readonly #msgList: TalkLine[] = [];
  #talks = 0;

  constructor(templateId: number) {
    super();
    this.#templateId = templateId;
  }

  /** A level that has just begun may come without a number. */
  override setData(record: Fields<FavorNpc>): void {
    super.setData({ favorNum: 0, ...record });
  }

  get templateId(): number {
    return this.#templateId;
  }

  /** The talk of this session, oldest line first. The list stays the same. */
  get msgList(): readonly TalkLine[] {
    return this.#msgList;
  }

  getFavorNpcTemplate(): FavorNpcTemplate {
    return GameConfig.getFavorNpcTemplate(this.templateId)!;
  }

  getWarrior(): Warrior {
    return GameData.warriorData.getWarrior(this.getFavorNpcTemplate().warriorId)!;
  }

  /** What the two play; its further rows tell what a result brings. */
  getInteractTemplate(): FavorInteractTemplate {
    return GameConfig.getFavorInteractTemplate(this.getFavorNpcTemplate().interactType, 1)!;
  }

  isChatToday(): boolean {
    return DateUtil.isToday(this.lastChatTime);
  }

  getLevelTemplate(level = this.favorLevel): FavorLevelTemplate | null {
    return GameConfig.getFavorLevelTemplate(this.templateId, level);
  }

  /** Null at the top. */
  getNextLevelTemplate(): FavorLevelTemplate | null {
    return this.getLevelTemplate(this.favorLevel + 1);
  }

  /** What it takes to reach a level from the one before; 0 beyond the top. */
  getFavorNumByTemplate(level: number): number {
    return this.getLevelTemplate(level)?.favorNum ?? 0;
  }

  /** What is left over counts for the levels after; nothing does at the top. */
  addFavorNum(amount: number): void {
    this.favorNum += amount;
    for (let next = this.getNextLevelTemplate(); next && this.favorNum >= next.favorNum; ) {
      this.favorNum -= next.favorNum;
      this.favorLevel++;
      next = this.getNextLevelTemplate();
    }
    if (!this.getNextLevelTemplate()) this.favorNum = 0;
  }

  getLevelList(): readonly FavorLevelTemplate[] {
    return GameConfig.getGroup('favorLevel', 'id', this.templateId);
  }

  canReceive(level: number): boolean {
    return this.isUnlock && level <= this.favorLevel && !this.receiveds.includes(level);
  }

  /** What his levels up to one of them add to every hero. */
  getAdditionPropList(upTo = this.favorLevel): Record<string, number> {
    const sum: Record<string, number> = {};
    for (const template of this.getLevelList()) {
      if (template.level > upTo) continue;
      const gains = PropertyConstants.pick(template, PropertyConstants.SECONDARR_PROP_LV_LIST);
      for (const [key, value] of Object.entries(gains)) sum[key] = (sum[key] ?? 0) + value;
    }
    return sum;
  }

  /** The next few lines. */
  addMsg(): void {
    const { dialogues } = this.getFavorNpcTemplate();
    const talk = GameConfig.getFavorDialogueTemplate(dialogues[this.#talks++ % dialogues.length]);
    const { profile } = GameData;
    const own = {
      fromBodyAssets: profile.getBodyAssets(),
      fromAvatar: profile.avatar,
      fromAvatarBox: profile.avatarBox,
    };
    const his = { fromBodyAssets: this.getWarrior().getBodyAssets() };
    for (const line of talk?.lines ?? []) this.#msgList.push({ ...line, ...(line.isSelf ? own : his) });
  }

  /** Forgets what was said long ago. Nobody may be reading it. */
  trimMsgList(): void {
    this.#msgList.splice(0, this.#msgList.length - MOST_LINES);
  }

  override dropData(): void {
    super.dropData();
    this.#msgList.length = this.#talks = 0;
  }
}
