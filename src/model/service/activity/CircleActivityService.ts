import { type Notice, Service } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import type {
  CircleFavorDialogue,
  CircleFavorLevel,
  CircleFavorQuestion,
} from '@/model/meta/circle/CircleActivityData';
import { CircleFavorAward } from '@/model/meta/circle/CircleFavorAward';
import { CircleFavorWarrior } from '@/model/meta/circle/CircleFavorWarrior';
import { CircleTeamWorkAward } from '@/model/meta/circle/CircleTeamWorkAward';
import { CircleTeamWorkGift } from '@/model/meta/circle/CircleTeamWorkGift';
import { MakeGift, type MakeGiftRecord } from '@/model/meta/circle/MakeGift';
import { GameData } from '@/model/meta/GameData';
import { AwardItem } from '@/model/meta/item/AwardItem';
import type { Fields } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameUtil } from '@/utils/GameUtil';

const MAKE_GIFT = 'circleMakeGiftRO';
const FAVOR = 'circleFavorRO';
const TEAM_WORK = 'circleTeamWorkRO';

const [MAKE_GIFT_RUN, FAVOR_RUN, TEAM_WORK_RUN] = [3041, 3042, 1015];
const [MAKE_GIFT_TAB, TEAM_WORK_TAB, FAVOR_TAB] = [3100812, 3100813, 3100814];
const TALKS = 2185;
const SEEN = 'LOCAL_CIRCLE_MAKE_GIFT_TIP';

const RIGHT = 1;

interface TeamWork {
  awards: Fields<CircleTeamWorkAward>[];
  gifts: Fields<CircleTeamWorkGift>[];
}

export interface FavorAsked {
  answer: string[];
  bestExp: number;
  otherExp: number;
  /** What the partner says first. */
  dialogue: number;
}

interface FavorAnswered {
  result: number;
  /** The best answer, and what is said after it. */
  answer?: string;
  afterDialogue?: number;
}

declare module '@/core/mvc' {
  interface Answers {
    5401: MakeGiftRecord[];
    5402: Pick<MakeGiftRecord, 'id' | 'otherAwardMap'>; // what was chosen for a pack
    5403: Pick<MakeGiftRecord, 'id' | 'buyCount' | 'refreshTime'>; // a pack was bought
    5404: { id: number; giftGroup: number; award: Goods }[];
    5451: { circleFavorWarriorId: number; currCircleFavorLevel: number };
    5452: { receiveds: number[]; awardList?: Goods[] };
    5453: FavorAsked;
    5454: FavorAnswered;
    5455: number; // favour that was given
    5456: CircleFavorLevel[];
    5457: { formIds: number[]; boxes: { id: number; exp: number; nums: number[] }[] };
    5458: CircleFavorDialogue[];
    5501: { id: number; buyCount: number; refreshTime?: number }; // a pack was bought
    5502: { templateId: number; boughtCount: number; saleCount: number };
    5503: TeamWork; // another day, or another run
    5504: TeamWork;
    5505: { id: number; saleCount: number }[];
  }
  interface Notifications {
    CIRCLE_MAKE_GIFT_GET_DATA: undefined;
    CIRCLE_MAKE_GIFT_CHANGE: undefined;
    CIRCLE_FAVOR_SELECT_TEMP_WARRIOR: undefined;
    CIRCLE_FAVOR_LOCK_WARRIOR: undefined;
    CIRCLE_FAVOR_RECEIVE_AWARD: undefined;
    CIRCLE_FAVOR_ADD_FAVOR: undefined;
    /** The favour that an answer has brought. */
    CIRCLE_FAVOR_GUESS_RESULT: number;
    CIRCLE_FAVOR_BEFORE_ANSWER: undefined;
    CIRCLE_FAVOR_AFTER_ANSWER: undefined;
    CIRCLE_FAVOR_CLOSE_INTERACT: undefined;
  }
}

/** Activities that come back again and again: packs that the player puts together, favour with a partner, and buying together. */
export class CircleActivityService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(5401, this.setMakeGiftTemplate);
    this.onRpc(5402, this.setMakeGift);
    this.onRpc(5403, this.setBuyGiftSucc);
    this.onRpc(5404, this.setOtherAwardTemplate);
    this.onRpc(5451, this.setCircleFavorSelect);
    this.onRpc(5452, this.setReceiveCircleFavor);
    this.onRpc(5453, this.setFavorQuestion);
    this.onRpc(5454, this.setFavorAnswer);
    this.onRpc(5455, this.addFavorExp);
    this.onRpc(5456, this.setFavorLevelTemp);
    this.onRpc(5457, this.setFavorAwardTemp);
    this.onRpc(5458, this.setFavorDialogueTemp);
    this.onRpc(5501, this.setCircleTeamWorkGiftSucc);
    this.onRpc(5502, this.setBuyTeamWorkAwardSucc);
    this.onRpc(5503, this.setCircleTeamWorkUpdate);
    this.onRpc(5504, this.setCircleTeamWorkData);
    this.onRpc(5505, this.setCircleTeamWorkAwardList);
    this.onNotify('ACTIVITY_START', this.onActivityStart);
    this.onNotify('ACTIVITY_STOP', this.onActivityStop);
    this.onNotify('AREA_ACTIVITY_STOP', this.onAreaActivityStop);
  }

  override onInitialize() {
    super.onInitialize();
    if (this.isOn(MAKE_GIFT_RUN)) this.getMakeGiftTemplate();
    if (this.isOn(FAVOR_RUN)) this.getFavorTables();
    if (GameData.areaActivityData.getAreaActivity(TEAM_WORK_RUN)?.isRunning()) this.getCircleTeamWorkData();
    this.checkMakeGift();
    this.checkCircleFavor();
    DateUtil.onDaily(this, this.onDaily);
    GameData.profile.getCd(TALKS).onUpdate(this, this.checkCircleFavor);
  }

  override onUninitialize() {
    super.onUninitialize();
    DateUtil.offDaily(this, this.onDaily);
    GameData.profile.getCd(TALKS).offUpdate(this, this.checkCircleFavor);
  }

  // --- packs that the player puts together ---

  getMakeGiftTemplate(): void {
    this.rpc(MAKE_GIFT, 'getMakeGiftTemplate');
  }

  getOtherAwardTemplate(): void {
    this.rpc(MAKE_GIFT, 'getOtherAwardTemplate');
  }

  /** Chooses an option for the slot of its group. */
  makeGift(id: number, giftGroup: number, otherAwardId: number): void {
    this.rpcOnce(MAKE_GIFT, 'makeGift', [id, giftGroup, otherAwardId], null);
  }

  checkMakeGift(): void {
    GameUtil.addCallLater(this, this.doCheckMakeGift);
  }

  private doCheckMakeGift() {
    const isWaiting = this.data.makeGiftList.some((gift) => gift.checkLimitBuy());
    const isDue = this.isOn(MAKE_GIFT_RUN) && isWaiting && GameData.checkLocalTipTime(SEEN);
    GameData.featureData.getFeature(MAKE_GIFT_TAB).setTipNum(+isDue);
  }

  private setMakeGiftTemplate(records: MakeGiftRecord[]) {
    const { data } = this;
    data.makeGiftList = records.map((record) => {
      const gift = (data.makeGiftMap[record.id] ??= new MakeGift());
      gift.setData(record);
      return gift;
    });
    this.notify('CIRCLE_MAKE_GIFT_GET_DATA');
    this.checkMakeGift();
  }

  private setOtherAwardTemplate(records: { id: number; giftGroup: number; award: Goods }[]) {
    const { data } = this;
    data.makeGiftOtherAwardList = records.map((record) => ({ ...record, award: AwardItem.create(record.award) }));
    data.makeGiftOtherAwardMap = Object.fromEntries(data.makeGiftOtherAwardList.map((option) => [option.id, option]));
    this.notify('CIRCLE_MAKE_GIFT_GET_DATA');
  }

  private setMakeGift({ id, otherAwardMap }: Pick<MakeGiftRecord, 'id' | 'otherAwardMap'>) {
    this.answered('makeGift');
    this.data.makeGiftMap[id]?.setOtherAwards(otherAwardMap);
    this.notify('CIRCLE_MAKE_GIFT_CHANGE');
  }

  private setBuyGiftSucc({ id, buyCount, refreshTime }: Pick<MakeGiftRecord, 'id' | 'buyCount' | 'refreshTime'>) {
    const gift = this.data.makeGiftMap[id];
    if (gift) {
      Object.assign(gift, { buyCount, refreshTime });
      gift.update();
      AwardResultView.alert({ awardList: gift.getTotalAwards() });
      this.data.update();
    }
    this.checkMakeGift();
  }

  // --- favour with a partner ---

  getFavorLevelTemp(): void {
    this.rpc(FAVOR, 'getFavorLevelTemp');
  }

  getFavorAwardTemp(): void {
    this.rpc(FAVOR, 'getFavorAwardTemp');
  }

  getFavorDialogueTemp(): void {
    this.rpc(FAVOR, 'getFavorDialogueTemp');
  }

  /** Favours a partner until the run ends. */
  selectFavorWarrior(formId: number): void {
    this.rpcOnce(FAVOR, 'selectFavorWarrior', [formId], null);
  }

  /** Takes all boxes that are reached. */
  receiveFavorAward(): void {
    this.rpcOnce(FAVOR, 'receiveFavorAward');
  }

  randomQuestion(): void {
    this.rpcOnce(FAVOR, 'randomQuestion');
  }

  /** `label`: the number of the answer, from 1. */
  answer(label: string | number): void {
    this.rpcOnce(FAVOR, 'answer', [Number(label)], null);
  }

  checkCircleFavor(): void {
    GameUtil.addCallLater(this, this.doCheckCircleFavor);
  }

  /** Notes which of the offered partners the player has. */
  checkFavorWarriors(): void {
    const { circleFavorWarriorList, temporaryFormId } = this.data;
    for (const partner of circleFavorWarriorList) {
      const isOwned = !!GameData.warriorData.formMap[partner.formId]?.actived;
      partner.setFlag(CircleFavorWarrior.FLAG_OWNED, isOwned);
      partner.setFlag(CircleFavorWarrior.FLAG_PICKED, partner.formId === temporaryFormId);
    }
  }

  /** The run is over. What the partners feel stays. */
  finishCircleFavor(): void {
    const { data, record } = this;
    Object.assign(record, { circleFavorJoy: 0, circleFavorWarriorId: 0, currCircleFavorLevel: 0 });
    record.circleFavorReceived = [];
    record.update();
    Object.assign(data, { favorQuestion: null, favorLevelUp: false, temporaryFormId: 0, tempFavorNum: 0 });
    data.favorMsgList = [];
    [data.circleFavorWarriorList, data.circleFavorWarriorMap] = [[], {}];
    [data.circleFavorAwardList, data.circleFavorAwardMap] = [[], {}];
    [data.circleFavorTempList, data.circleFavorLevelMap] = [[], {}];
    [data.circleFavorDialogueList, data.circleFavorDialogueMap] = [[], {}];
    data.update();
    this.checkCircleFavor();
  }

  private getFavorTables() {
    this.getFavorLevelTemp();
    this.getFavorAwardTemp();
    this.getFavorDialogueTemp();
  }

  private doCheckCircleFavor() {
    const hasBox = this.data.getCurrFavorAwardList().some(({ available }) => available);
    const hasTalk = GameData.profile.getCd(TALKS).getValue() > 0;
    const tip = this.record.circleFavorWarriorId ? +hasTalk + +hasBox : 1;
    GameData.featureData.getFeature(FAVOR_TAB).setTipNum(tip);
  }

  private setFavorLevelTemp(levels: CircleFavorLevel[]) {
    this.data.circleFavorTempList = levels;
    this.data.circleFavorLevelMap = Object.fromEntries(levels.map((one) => [one.level, one]));
    this.data.update();
  }

  private setFavorAwardTemp({
    formIds,
    boxes,
  }: {
    formIds: number[];
    boxes: { id: number; exp: number; nums: number[] }[];
  }) {
    const { data } = this;
    data.circleFavorWarriorList = formIds.map((id) => data.circleFavorWarriorMap[id] ?? new CircleFavorWarrior(id));
    data.circleFavorWarriorMap = Object.fromEntries(data.circleFavorWarriorList.map((one) => [one.formId, one]));
    data.circleFavorAwardList = boxes.map(({ id, exp, nums }) => new CircleFavorAward(id, exp, nums));
    data.circleFavorAwardMap = Object.fromEntries(data.circleFavorAwardList.map((box) => [box.id, box]));
    this.checkFavorWarriors();
    this.markBoxes();
    data.update();
    this.checkCircleFavor();
  }

  private setFavorDialogueTemp(dialogues: CircleFavorDialogue[]) {
    this.data.circleFavorDialogueList = dialogues;
    this.data.circleFavorDialogueMap = Object.fromEntries(dialogues.map((one) => [one.id, one]));
  }

  private setCircleFavorSelect({
    circleFavorWarriorId,
    currCircleFavorLevel,
  }: {
    circleFavorWarriorId: number;
    currCircleFavorLevel: number;
  }) {
    const { record } = this;
    this.answered('selectFavorWarrior');
    Object.assign(record, { circleFavorWarriorId, currCircleFavorLevel });
    record.circleFavorWarriorLevel[circleFavorWarriorId] ??= currCircleFavorLevel;
    record.update();
    this.notify('CIRCLE_FAVOR_LOCK_WARRIOR');
    this.checkCircleFavor();
  }

  private setReceiveCircleFavor({ receiveds, awardList }: { receiveds: number[]; awardList?: Goods[] }) {
    this.answered('receiveFavorAward');
    this.record.circleFavorReceived = receiveds;
    this.markBoxes();
    if (awardList) AwardResultView.alert({ awardList });
    this.checkCircleFavor();
    this.notify('CIRCLE_FAVOR_RECEIVE_AWARD');
  }

  /** One that waits for its answer may come again, and is not repeated. */
  private setFavorQuestion(asked: FavorAsked) {
    const { data } = this;
    const { favorQuestion: last } = data;
    const isKnown = !!last && !last.rightAnswer && last.dialogue === asked.dialogue;
    this.answered('randomQuestion');
    data.favorQuestion = { ...asked, rightAnswer: '', afterDialogue: 0 };
    if (!isKnown) data.addFavorMsg(asked.dialogue);
    this.notify('CIRCLE_FAVOR_BEFORE_ANSWER');
  }

  private setFavorAnswer({ result, answer, afterDialogue = 0 }: FavorAnswered) {
    const { data } = this;
    const question: CircleFavorQuestion | null = data.favorQuestion;
    this.answered('answer');
    if (!question) return;
    const exp = result === RIGHT ? question.bestExp : question.otherExp;
    data.tempFavorNum += exp;
    if (answer) {
      Object.assign(question, { rightAnswer: answer, afterDialogue });
      data.addFavorMsg(afterDialogue);
    }
    this.addFavorExp(exp);
    this.notify('CIRCLE_FAVOR_GUESS_RESULT', exp);
    this.notify('CIRCLE_FAVOR_AFTER_ANSWER');
  }

  /** The server has added the same. */
  private addFavorExp(amount: number) {
    const { data, record } = this;
    const { circleFavorWarriorId: formId } = record;
    const before = record.circleFavorWarriorLevel[formId];
    record.circleFavorJoy += amount;
    record.circleFavorWarriorExp[formId] = (record.circleFavorWarriorExp[formId] ?? 0) + amount;
    record.checkCircleFavorLevel();
    if (record.circleFavorWarriorLevel[formId] !== before) data.favorLevelUp = true;
    this.markBoxes();
    record.update();
    this.notify('CIRCLE_FAVOR_ADD_FAVOR');
    this.checkCircleFavor();
  }

  private markBoxes() {
    const { circleFavorJoy, circleFavorReceived } = this.record;
    for (const box of this.data.circleFavorAwardList) {
      box.received = circleFavorReceived.includes(box.id);
      box.available = !box.received && circleFavorJoy >= box.exp;
      box.update();
    }
  }

  // --- buying together ---

  getCircleTeamWorkData(): void {
    this.rpc(TEAM_WORK, 'getCircleTeamWorkData');
  }

  buyTeamWorkAward(id: number, count: number): void {
    this.rpcOnce(TEAM_WORK, 'buyTeamWorkAward', [id, count]);
  }

  /** A pack that is free or costs goods. */
  buyTeamWorkGift(id: number): void {
    this.rpcOnce(TEAM_WORK, 'buyGift', [id]);
  }

  checkCircleTeamWorkTip(): void {
    GameUtil.addCallLater(this, this.doCheckCircleTeamWorkTip);
  }

  private doCheckCircleTeamWorkTip() {
    const isWaiting = this.data.circleTeamWorkGiftList.some((gift) => gift.isFree() && gift.checkLimitBuy());
    GameData.featureData.getFeature(TEAM_WORK_TAB).setTipNum(+isWaiting);
    this.data.update();
  }

  private setCircleTeamWorkGiftSucc({
    id,
    buyCount,
    refreshTime,
  }: {
    id: number;
    buyCount: number;
    refreshTime?: number;
  }) {
    const gift = this.data.circleTeamWorkGiftMap[id];
    this.answered('buyGift', id);
    if (gift) {
      gift.buyCount = buyCount;
      if (refreshTime !== undefined) gift.refreshTime = refreshTime;
      gift.update();
      AwardResultView.alert({ awardList: gift.award });
      this.data.update();
    }
    this.checkCircleTeamWorkTip();
  }

  private setBuyTeamWorkAwardSucc({
    templateId,
    ...counts
  }: {
    templateId: number;
    boughtCount: number;
    saleCount: number;
  }) {
    const award = this.data.circleTeamWorkAwardMap[templateId];
    this.answered('buyTeamWorkAward', templateId);
    if (!award) return;
    const units = counts.boughtCount - award.boughtCount;
    AwardResultView.alert({ awardList: award.awardList.map(({ id, num }) => ({ id, num: num * units })) });
    Object.assign(award, counts);
    award.update();
  }

  private setCircleTeamWorkUpdate(record: TeamWork) {
    this.setCircleTeamWorkData(record);
  }

  private setCircleTeamWorkData({ awards, gifts }: TeamWork) {
    const { data } = this;
    const known = data.circleTeamWorkAwardMap;
    data.circleTeamWorkAwardMap = {};
    for (const record of awards) {
      const award = known[record.id!] ?? new CircleTeamWorkAward();
      award.setData(record);
      award.update();
      data.circleTeamWorkAwardMap[award.id] = award;
    }
    data.circleTeamWorkGiftList = gifts.map((record) => {
      const gift = (data.circleTeamWorkGiftMap[record.id!] ??= new CircleTeamWorkGift());
      gift.setData(record);
      gift.update();
      return gift;
    });
    this.checkCircleTeamWorkTip();
  }

  private setCircleTeamWorkAwardList(sales: { id: number; saleCount: number }[]) {
    for (const { id, saleCount } of sales) {
      const award = this.data.circleTeamWorkAwardMap[id];
      if (!award) continue;
      award.saleCount = saleCount;
      award.update();
    }
  }

  // --- the calendar ---

  private onActivityStart({ data: { id } }: Notice<'ACTIVITY_START'>) {
    if (id === MAKE_GIFT_RUN) this.getMakeGiftTemplate();
    if (id === FAVOR_RUN) this.getFavorTables();
  }

  /** A stop that is told late must not drop what has come of the next run. */
  private onActivityStop({ data: activity }: Notice<'ACTIVITY_STOP'>) {
    if (activity.isRunning()) return;
    if (activity.id === MAKE_GIFT_RUN) this.setMakeGiftTemplate([]);
    if (activity.id === FAVOR_RUN) this.finishCircleFavor();
  }

  private onAreaActivityStop({ data: activity }: Notice<'AREA_ACTIVITY_STOP'>) {
    if (activity.id === TEAM_WORK_RUN && !activity.isRunning()) this.setCircleTeamWorkData({ awards: [], gifts: [] });
  }

  private onDaily() {
    this.checkMakeGift();
    this.checkCircleFavor();
    this.checkCircleTeamWorkTip();
  }

  private isOn(id: number): boolean {
    return GameData.activityData.isActivityRunning(id);
  }

  private get data() {
    return GameData.circleActivityData;
  }

  private get record() {
    return GameData.profile.activityData;
  }
}
