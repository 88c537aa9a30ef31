import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import type {
  WarriorUpExchangeTemplate,
  WarriorUpGiftTemplate,
  WarriorUpLoginTemplate,
  WarriorUpLotteryTemplate,
  WarriorUpPassLevelTemplate,
  WarriorUpPassTemplate,
  WarriorUpTypeTemplate,
} from '@/conf/summon/summon';
import type { WarriorUpBossAwardTemplate } from '@/conf/summon/WarriorUpBossAwardTemplate';
import { WarriorUpLotteryInfoTemplate } from '@/conf/summon/WarriorUpLotteryInfoTemplate';
import { WarriorUpStarGiftTemplate } from '@/conf/summon/WarriorUpStarGiftTemplate';
import type { Activity } from '@/model/meta/activity/Activity';
import { GameData } from '@/model/meta/GameData';
import { boughtInPeriod, type ShopItemRecord } from '@/model/meta/shop/ShopItem';
import { type Fields, Updater } from '@/model/meta/Updater';
import type { Warrior } from '@/model/meta/warrior/Warrior';

export type WarriorUpRecord = Fields<WarriorUpType> & { templateId: number };

/** How an award of the event stands for the player. */
export type ClaimState = 'unreached' | 'due' | 'received';

const MILESTONE = 10;
const stateOf = (isReached: boolean, isReceived: boolean): ClaimState =>
  isReceived ? 'received' : isReached ? 'due' : 'unreached';

/** One theme of the limited hero event, and what the player has done in it. */
export class WarriorUpType extends Updater {
  /** The featured hero who is drawn for, by his row; 0: none yet. */
  lotteryInfoId = 0;
  ensureCount = 0;
  lotteryCount = 0;
  totalLoginDays = 0;
  totalLoginReceiveds: readonly number[] = [];

  passLevel = 1;
  passExp = 0;
  /** Where the pass's own bar has come to. */
  currPassLevel = 0;
  buyHighPass = false;
  passBaseReceives: readonly number[] = [];
  passHighReceives: readonly number[] = [];

  bossId = 0;
  /** The best single fight of the day, and its place. */
  hurt = 0;
  rank = 0;
  hurtReceiveds: readonly number[] = [];

  /** How often each exchange was made. */
  exchangeInfo: Record<number, number> = {};
  giftList: readonly ShopItemRecord[] = [];

  /** The card of the partner whom the star gifts follow; 0 or less: none is locked. */
  starWarriorId = 0;
  receiveFreeGift: readonly number[] = [];
  receivePayGift: readonly number[] = [];
  /** Proposed on this phone, before one is locked: the row of a featured hero. */
  temporaryTemplateId = 0;

  /** Red dots: by the kind of screen, by the shop's tabs, and the pass's. */
  typeTipDic: Record<number, number> = {};
  shopTabDic: Record<number, number> = { 1: 0, 2: 0 };
  passRed = 0;

  constructor(readonly templateId = 0) {
    super();
  }

  getTemplate(): WarriorUpTypeTemplate {
    return GameConfig.getWarriorUpTypeTemplate(this.templateId)!;
  }

  getLotteryTemplate(): WarriorUpLotteryTemplate {
    return GameConfig.getWarriorUpLotteryTemplate(this.templateId)!;
  }

  getActivity(): Activity | null {
    const id = GameConfig.getFeatureTemplate(this.getTemplate()?.feature ?? 0)?.getActivityId() ?? 0;
    return GameData.activityData.getActivity(id);
  }

  /** Whether the screen of that kind is part of the event, and the event on. Without a kind: the event alone. */
  isRunning(kind = 0): boolean {
    const hasKind = !kind || !!this.getTemplate()?.typePosList.some(({ type }) => type === kind);
    return hasKind && !!this.getActivity()?.isRunning();
  }

  /** The featured heroes. */
  getTypeInfoList(): WarriorUpLotteryInfoTemplate[] {
    return WarriorUpLotteryInfoTemplate.getTemplateListByType(this.templateId);
  }

  /** The featured hero who is drawn for. One of several must be chosen first. */
  get target(): WarriorUpLotteryInfoTemplate | null {
    const infos = this.getTypeInfoList();
    return (infos.length > 1 ? infos.find(({ id }) => id === this.lotteryInfoId) : infos[0]) ?? null;
  }

  /** Only what the player has proposed on this phone stays. */
  restart(): void {
    const { temporaryTemplateId } = this;
    this.dropData();
    this.temporaryTemplateId = temporaryTemplateId;
  }

  override dropData(): void {
    const { templateId } = this;
    super.dropData();
    Object.assign(this, { templateId });
  }

  get totalLoginAwardList(): WarriorUpLoginTemplate[] {
    return GameConfig.getGroup('warriorUpLogin', 'type', this.templateId);
  }

  getLoginState({ id, days }: WarriorUpLoginTemplate): ClaimState {
    return stateOf(this.totalLoginDays >= days, this.totalLoginReceiveds.includes(id));
  }

  get passLevelList(): WarriorUpPassLevelTemplate[] {
    return GameConfig.getGroup('warriorUpPassLevel', 'type', this.templateId);
  }

  get maxPassLevel(): number {
    return ConstantTemplate.getIntValue(6202);
  }

  /** The first level with something to take, else the one that is reached; as an index. */
  get scrollToNum(): number {
    const due = this.passLevelList.findIndex(({ level }) => this.isPassDue(level));
    return due < 0 ? Math.max(0, this.passLevel - 1) : due;
  }

  getWarriorUpPassTemplate(): WarriorUpPassTemplate | null {
    return GameConfig.getGroup('warriorUpPass', 'type', this.templateId)[0] ?? null;
  }

  isMilestone({ level }: WarriorUpPassLevelTemplate): boolean {
    return level % MILESTONE === 0;
  }

  getPassState(level: number, high: boolean): ClaimState {
    return stateOf(level <= this.passLevel, (high ? this.passHighReceives : this.passBaseReceives).includes(level));
  }

  isPassDue(level: number): boolean {
    if (this.getPassState(level, false) === 'due') return true;
    if (!this.buyHighPass || this.getPassState(level, true) !== 'due') return false;
    return this.passLevelList.some((one) => one.level === level && one.highAward.length > 0);
  }

  /** What so many further levels bring on one of the tracks. */
  getPassAward(levels: number, high: boolean): AwardItem[] {
    return this.passLevelList
      .filter(({ level }) => level > this.passLevel && level <= this.passLevel + levels)
      .flatMap(({ baseAward, highAward }) => (high ? highAward : baseAward));
  }

  /** What one of the tracks holds up to a level. */
  getAwardByLevel(most: number, high: boolean): AwardItem[] {
    return this.passLevelList
      .filter(({ level }) => level <= most)
      .flatMap(({ baseAward, highAward }) => (high ? highAward : baseAward));
  }

  getBossHurtAwardListByTypeAndDay(): WarriorUpBossAwardTemplate[] {
    return GameConfig.getGroup('warriorUpBossAward', 'type', this.templateId);
  }

  getHurtState({ id, hurt }: WarriorUpBossAwardTemplate): ClaimState {
    return stateOf(this.hurt >= hurt, this.hurtReceiveds.includes(id));
  }

  get exchangeList(): WarriorUpExchangeTemplate[] {
    return GameConfig.getGroup('warriorUpExchange', 'type', this.templateId);
  }

  /** Infinite for an exchange without a limit. */
  getExchangeLeft({ id, limitNum }: WarriorUpExchangeTemplate): number {
    return limitNum > 0 ? Math.max(0, limitNum - (this.exchangeInfo[id] ?? 0)) : Number.POSITIVE_INFINITY;
  }

  get warriorGiftList(): WarriorUpGiftTemplate[] {
    return GameConfig.getGroup('warriorUpGift', 'type', this.templateId);
  }

  /** Infinite for a pack without a limit. */
  getGiftLeft({ id, limitNum, limitType }: WarriorUpGiftTemplate): number {
    const record = this.giftList.find(({ templateId }) => templateId === id);
    return limitNum > 0 ? limitNum - (record ? boughtInPeriod(record, limitType) : 0) : Number.POSITIVE_INFINITY;
  }

  get starGiftList(): WarriorUpStarGiftTemplate[] {
    return WarriorUpStarGiftTemplate.getTemplateListByType(this.templateId);
  }

  get isStarLocked(): boolean {
    return this.starWarriorId > 0;
  }

  /** The partner who is locked, or else proposed. */
  getStarWarrior(): Warrior | null {
    const proposed = GameConfig.getWarriorUpLotteryInfoTemplate(this.temporaryTemplateId)?.itemId ?? 0;
    const card = this.isStarLocked ? this.starWarriorId : proposed;
    return GameData.warriorData.getWarrior(GameConfig.getItemTemplate(card)?.target ?? 0);
  }

  /** A row of a featured hero, for the player to lock. */
  proposeStar(infoId: number): void {
    this.temporaryTemplateId = infoId;
    this.update();
  }

  isStarReached(gift: WarriorUpStarGiftTemplate): boolean {
    const warrior = this.getStarWarrior();
    const form = warrior?.recruited ? warrior.formDic[warrior.template.initForm] : null;
    return !!form && (gift.isAwaken() ? form.awakenStage : form.star) >= gift.condition.value;
  }

  getStarState(gift: WarriorUpStarGiftTemplate, paid = false): ClaimState {
    const received = paid ? this.receivePayGift : this.receiveFreeGift;
    return stateOf(this.isStarLocked && this.isStarReached(gift), received.includes(gift.id));
  }

  getNextWarriorUpStarGiftTemplate(): WarriorUpStarGiftTemplate | null {
    return this.starGiftList.find((gift) => !this.isStarReached(gift)) ?? null;
  }
}
