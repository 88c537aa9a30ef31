import { FormulaUtil } from '@/conf/FormulaUtil';
import { GameConfig } from '@/conf/GameConfig';
import { GuAttrTemplate } from '@/conf/gu/GuAttrTemplate';
import { GuWashTemplate } from '@/conf/gu/GuWashTemplate';
import type { GuStarTemplate, GuTalentTemplate, GuTemplate } from '@/conf/gu/gu';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { Goods } from '@/core/ui';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { type Attributes, addUp } from '@/model/meta/item/ItemInstance';
import type { Warrior } from '@/model/meta/warrior/Warrior';

/** What the server tells of a gu that the player has. Rates are percentages of the most that its talent allows. */
export interface GuRecord {
  templateId: number;
  activated: boolean;
  star: number;
  mutate: boolean;
  talentLevel: number;
  /** The heroes whom it serves → the slot in which it does. */
  linkWarriorInfo: Record<number, number>;
  /** Attributes that a wash leaves as they are. */
  lockAttr: number[];
  attRate: number;
  phyDefRate: number;
  magDefRate: number;
  hpRate: number;
  /** What the last wash offers; all 0 when nothing waits. */
  washAttRate: number;
  washPhyDefRate: number;
  washMagDefRate: number;
  washHpRate: number;
  /** What earlier talents have left for good. */
  talentAttrs: Attributes;
}

/** A gu's record as it comes: a 0, a flag that is off and an empty list may be left out. */
export type GuNews = Pick<GuRecord, 'templateId'> & Partial<GuRecord>;

/** What a record may leave out. */
const NOTHING = {
  mutate: false,
  linkWarriorInfo: {},
  lockAttr: [],
  attRate: 0,
  phyDefRate: 0,
  magDefRate: 0,
  hpRate: 0,
  washAttRate: 0,
  washPhyDefRate: 0,
  washMagDefRate: 0,
  washHpRate: 0,
};

/** A place in which a gu serves a hero. */
export interface GuLink {
  unlock: boolean;
  warrior: Warrior | null;
  /** The star that opens it. */
  lockStar: number;
}

type RateField = 'attRate' | 'phyDefRate' | 'magDefRate' | 'hpRate';
type WashField = 'washAttRate' | 'washPhyDefRate' | 'washMagDefRate' | 'washHpRate';
type AttrKey = 'att' | 'phyDef' | 'magDef' | 'hp';

const FIELDS: Record<number, [key: AttrKey, rate: RateField, washed: WashField]> = {
  1: ['att', 'attRate', 'washAttRate'],
  2: ['phyDef', 'phyDefRate', 'washPhyDefRate'],
  3: ['magDef', 'magDefRate', 'washMagDefRate'],
  4: ['hp', 'hpRate', 'washHpRate'],
};

/** A spirit gu, whether the player has it or not. */
export class Gu extends Flagable implements GuRecord {
  static readonly FLAG_ACTIVE = 1;
  static readonly FLAG_STAR = 2;
  static readonly FLAG_WASH = 4;
  static readonly FLAG_TALENT = 8;

  /** The bag of their cards. */
  static readonly PACK = 8;
  /** Of its attributes, so many may be locked. */
  static readonly MOST_LOCKS = 2;

  activated = false;
  star = 0;
  mutate = false;
  talentLevel = 1;
  linkWarriorInfo: Record<number, number> = {};
  lockAttr: number[] = [];
  attRate = 0;
  phyDefRate = 0;
  magDefRate = 0;
  hpRate = 0;
  washAttRate = 0;
  washPhyDefRate = 0;
  washMagDefRate = 0;
  washHpRate = 0;
  talentAttrs: Attributes = {};
  /** The wash page shows the values in force, not those that the last wash offers. */
  showOrigin = false;

  readonly #templateId: number;

  constructor(templateId = 0) {
    super();
    this.#templateId = templateId;
  }

  get templateId(): number {
    return this.#templateId;
  }

  /** Whom it serves no more, and what a wash no longer offers, is left out. */
  override setData(record: Partial<GuRecord>): void {
    super.setData({ ...NOTHING, ...record });
  }

  getTemplate(): GuTemplate {
    return GameConfig.getGuTemplate(this.templateId)!;
  }

  /** Its card. */
  getItemTemplate(): ItemTemplate {
    return GameConfig.getItemTemplate(this.getTemplate().card)!;
  }

  /** Before it is activated, that of its first star. */
  getStarTemp(): GuStarTemplate {
    return GameConfig.getGuStarTemplate(this.templateId, this.star || this.getTemplate().initStar)!;
  }

  /** Null at the last star. */
  getNextStarTemp(): GuStarTemplate | null {
    return GameConfig.getGuStarTemplate(this.templateId, this.getStarTemp().star + 1);
  }

  /** Some kinds begin beyond the first star. */
  getTopStar(): number {
    return Math.max(0, ...GameConfig.getGroup('guStar', 'guId', this.templateId).map(({ star }) => star));
  }

  /** How many the player can spend on a gu: a locked card is kept. */
  static countHeld(itemId: number): number {
    const { itemData } = GameData;
    if (!GameConfig.getItemTemplate(itemId)?.isGu) return itemData.getItemNum(itemId);
    const free = itemData.getItemListFromPacks([Gu.PACK], itemId).filter(({ lock }) => !lock);
    return free.reduce((sum, { num }) => sum + num, 0);
  }

  /** Its card is there, locked or not. */
  canActivate(): boolean {
    return !this.activated && GameData.itemData.checkItemIsEnough(this.getTemplate().card, 1);
  }

  canUpgradeStar(): boolean {
    return this.activated && !!this.getNextStarTemp() && canPay(this.getStarTemp().consumeList);
  }

  canUpgradeTalent(): boolean {
    const talent = this.getGuTalentTemplate();
    return this.checkUpTalentLevel() && !!talent && !!this.getNextGuTalentTemplate() && canPay(talent.consumes);
  }

  getFc(): number {
    return FormulaUtil.evalFc(this.getAttributes());
  }

  /** What it adds to each hero whom it serves. */
  getAttributes(): Attributes {
    return addUp([PropertyConstants.pick(this.getStarTemp(), PropertyConstants.GU_STAR_ATT_LIST), this.getAttrNums()]);
  }

  /** All that washing has made of it, by the keys of the attributes. */
  getAttrNums(): Attributes {
    return Object.fromEntries(GuAttrTemplate.ATTR_LIST.map((type) => [FIELDS[type][0], this.getGuAttrNumByType(type)]));
  }

  getLinkNum(): number {
    return Object.keys(this.linkWarriorInfo).length;
  }

  /** A place for each hero whom it can serve at its last star. */
  getGuLinkList(): GuLink[] {
    const warriors = Object.keys(this.linkWarriorInfo).map((id) => GameData.warriorData.getWarrior(Number(id)));
    const links: GuLink[] = [];
    for (const { star, linkNum } of GameConfig.getGroup('guStar', 'guId', this.templateId)) {
      while (links.length < linkNum) {
        const unlock = star <= this.getStarTemp().star;
        links.push({ unlock, warrior: warriors[links.length] ?? null, lockStar: star });
      }
    }
    return links;
  }

  /** In percent. */
  getGuAttrRateByType(type: number): number {
    return this[FIELDS[type][1]];
  }

  /** With what earlier talents have left. */
  getGuAttrNumByType(type: number): number {
    return this.getGuWashAttrByType(type) + (this.talentAttrs[FIELDS[type][0]] ?? 0);
  }

  /** What washing has made of it at this talent. */
  getGuWashAttrByType(type: number): number {
    return this.amountOf(type, this.getGuAttrRateByType(type));
  }

  getGuAttrMaxNumByType(type: number): number {
    return this.getGuTalentTemplate()?.[FIELDS[type][0]] ?? 0;
  }

  /** What the last wash offers; 0 for nothing. */
  getGuWashAttrRateByType(type: number): number {
    return this[FIELDS[type][2]];
  }

  getGuWashAttrNumByType(type: number): number {
    return this.amountOf(type, this.getGuWashAttrRateByType(type));
  }

  get hasWashResult(): boolean {
    return GuAttrTemplate.ATTR_LIST.some((type) => this.getGuWashAttrRateByType(type) > 0);
  }

  /** The band that a rate of this gu falls in. */
  getBand(rate: number): GuWashTemplate | null {
    return GuWashTemplate.getTemplateByNum(this.getTemplate().color, this.kind, this.talentLevel, rate);
  }

  /** The orange band. */
  getMaxAttrTemplate(): GuWashTemplate | null {
    return GuWashTemplate.getTopTemplate(this.getTemplate().color, this.kind, this.talentLevel);
  }

  isOrange(rate: number): boolean {
    const top = this.getMaxAttrTemplate();
    return !!top && rate >= top.section.floor;
  }

  get washAllOrange(): boolean {
    return GuAttrTemplate.ATTR_LIST.every((type) => this.isOrange(this.getGuAttrRateByType(type)));
  }

  get canWash(): boolean {
    return this.hasFlag(Gu.FLAG_WASH);
  }

  /** Null for a level that the sheet lacks. */
  getGuTalentTemplate(): GuTalentTemplate | null {
    return GameConfig.getGuTalentTemplate(this.templateId, this.talentLevel, this.kind);
  }

  /** Null at the last level. */
  getNextGuTalentTemplate(): GuTalentTemplate | null {
    return GameConfig.getGuTalentTemplate(this.templateId, this.talentLevel + 1, this.kind);
  }

  /** All that it can be washed to is reached. */
  checkUpTalentLevel(): boolean {
    return this.activated && this.washAllOrange;
  }

  /** As the sheets tell mutated gu from others. */
  private get kind(): number {
    return this.mutate ? 2 : 1;
  }

  private amountOf(type: number, rate: number): number {
    return Math.floor((this.getGuAttrMaxNumByType(type) * Math.min(rate, 100)) / 100);
  }
}

const canPay = (costs: readonly Goods[]) => costs.every(({ id, num }) => Gu.countHeld(id) >= num);
