/*
 * Runs the favour game: the player picks a partner, answers questions, gains favour and takes
 * boxes for it. The tables of levels, boxes and dialogues are fetched when the run starts or the
 * tab opens and live in circleActivityData, while the player's progress lives in the profile's
 * circleFavor record. A question from 5453 is stored, because the answer in 5454 tells only
 * whether it was right, and the stored question tells how much favour that brings. That favour and
 * the favour given by 5455 both pass through addFavorExp, which updates the level, the boxes and
 * the tip.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { CounterId } from '@/conf/profile/CounterId';
import { AwardResultView, type Goods } from '@/core/ui';
import type {
  CircleFavorDialogue,
  CircleFavorLevel,
  CircleFavorQuestion,
} from '@/model/meta/circle/CircleActivityData';
import { CircleFavorAward } from '@/model/meta/circle/CircleFavorAward';
import { CircleFavorWarrior } from '@/model/meta/circle/CircleFavorWarrior';
import { GameData } from '@/model/meta/GameData';
import { DailyService } from '../DailyService';

const REMOTE = 'circleFavorRO';
const TAB = 3100814;

/**
 * The result that earns bestExp. Any other result earns otherExp.
 */
const RIGHT = 1;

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
    5451: { circleFavorWarriorId: number; currCircleFavorLevel: number };
    5452: { receiveds: number[]; awardList?: Goods[] };
    5453: FavorAsked;
    5454: FavorAnswered;
    5455: number; // favour that was given
    5456: CircleFavorLevel[];
    5457: { formIds: number[]; boxes: { id: number; exp: number; nums: number[] }[] };
    5458: CircleFavorDialogue[];
  }
  interface Notifications {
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

/** Favour with one partner in each run. */
export class CircleFavorService extends DailyService {
  private readonly record = GameData.profile.activityData.circleFavor;

  override onRegister() {
    super.onRegister();
    this.onRpc(5451, this.setCircleFavorSelect);
    this.onRpc(5452, this.setReceiveCircleFavor);
    this.onRpc(5453, this.setFavorQuestion);
    this.onRpc(5454, this.setFavorAnswer);
    this.onRpc(5455, this.addFavorExp);
    this.onRpc(5456, this.setFavorLevelTemp);
    this.onRpc(5457, this.setFavorAwardTemp);
    this.onRpc(5458, this.setFavorDialogueTemp);
    this.onActivity(ActivityId.CIRCLE_FAVOR, { start: this.getTables, stop: this.finishCircleFavor });
    this.onFeatureOpen(TAB, this.getTables);
  }

  override onInitialize() {
    super.onInitialize();
    if (GameData.activityData.isActivityRunning(ActivityId.CIRCLE_FAVOR)) this.getTables();
  }

  getFavorLevelTemp(): void {
    this.rpc(REMOTE, 'getFavorLevelTemp');
  }

  getFavorAwardTemp(): void {
    this.rpc(REMOTE, 'getFavorAwardTemp');
  }

  getFavorDialogueTemp(): void {
    this.rpc(REMOTE, 'getFavorDialogueTemp');
  }

  /** Favours a partner until the run ends. */
  selectFavorWarrior(formId: number): void {
    // The null stands where a key could tell requests apart, so one choice is under way at a time,
    // whichever partner it names.
    this.rpcOnce(REMOTE, 'selectFavorWarrior', [formId], null);
  }

  /** Takes all boxes that are reached. */
  receiveFavorAward(): void {
    this.rpcOnce(REMOTE, 'receiveFavorAward');
  }

  randomQuestion(): void {
    this.rpcOnce(REMOTE, 'randomQuestion');
  }

  /** `label`: the number of the answer, from 1. */
  answer(label: string | number): void {
    this.rpcOnce(REMOTE, 'answer', [Number(label)], null);
  }

  /** Notes which of the offered partners the player has. */
  checkFavorWarriors(): void {
    // Both flags are set anew for each partner, so the one picked before loses its mark. Within
    // this class only setFavorAwardTemp calls this, so a change of temporaryFormId needs another
    // call.
    const { circleFavorWarriorList, temporaryFormId } = this.data;
    for (const partner of circleFavorWarriorList) {
      const isOwned = !!GameData.warriorData.formMap[partner.formId]?.actived;
      partner.setFlag(CircleFavorWarrior.FLAG_OWNED, isOwned);
      partner.setFlag(CircleFavorWarrior.FLAG_PICKED, partner.formId === temporaryFormId);
    }
  }

  /** The run is over. What the partners feel stays. */
  private finishCircleFavor() {
    const { data } = this;
    // circleFavorWarriorExp and circleFavorWarriorLevel are not touched here, which is how favour
    // carries over. circleFavorJoy belongs to the run and must fall to 0, or the next run's boxes
    // would open at once.
    this.record.setData({ circleFavorJoy: 0, circleFavorWarriorId: 0, currCircleFavorLevel: 0 });
    this.record.circleFavorReceived = [];
    this.record.update();
    Object.assign(data, { favorQuestion: null, favorLevelUp: false, temporaryFormId: 0, tempFavorNum: 0 });
    data.favorMsgList = [];
    // Each list is emptied together with its map, so that no lookup by id finds an entry the list
    // no longer has. getTables fills them again.
    [data.circleFavorWarriorList, data.circleFavorWarriorMap] = [[], {}];
    [data.circleFavorAwardList, data.circleFavorAwardMap] = [[], {}];
    [data.circleFavorTempList, data.circleFavorLevelMap] = [[], {}];
    [data.circleFavorDialogueList, data.circleFavorDialogueMap] = [[], {}];
    data.update();
    this.checkTip();
  }

  private getTables() {
    this.getFavorLevelTemp();
    this.getFavorAwardTemp();
    this.getFavorDialogueTemp();
  }

  protected override dependsOn() {
    return [GameData.profile.getCd(CounterId.CIRCLE_FAVOR_TALKS)];
  }

  protected countTip() {
    const hasBox = this.data.getCurrFavorAwardList().some(({ available }) => available);
    const hasTalk = GameData.profile.getCd(CounterId.CIRCLE_FAVOR_TALKS).getValue() > 0;
    // Without a partner the tip is 1, as there is one to choose. With a partner it is 0 to 2,
    // since talks and boxes each count as a yes or no: three talks left and two open boxes give 2.
    const tip = this.record.circleFavorWarriorId ? +hasTalk + +hasBox : 1;
    GameData.featureData.getFeature(TAB).setTipNum(tip);
  }

  private setFavorLevelTemp(levels: CircleFavorLevel[] = []) {
    this.data.circleFavorTempList = levels;
    this.data.circleFavorLevelMap = Object.fromEntries(levels.map((one) => [one.level, one]));
    this.data.update();
  }

  private setFavorAwardTemp({
    formIds = [],
    boxes = [],
  }: {
    formIds: number[];
    boxes: { id: number; exp: number; nums: number[] }[];
  }) {
    const { data } = this;
    // The list is built first because it takes known partners from the old map, which the next
    // statement replaces. Partners that are no longer offered drop out there.
    data.circleFavorWarriorList = formIds.map((id) => data.circleFavorWarriorMap[id] ?? new CircleFavorWarrior(id));
    data.circleFavorWarriorMap = Object.fromEntries(data.circleFavorWarriorList.map((one) => [one.formId, one]));
    // The boxes are new objects with each answer, so markBoxes must run below to give them their
    // state from the record. They are sorted by the favour they need, lowest first.
    data.circleFavorAwardList = boxes
      .map(({ id, exp, nums }) => new CircleFavorAward(id, exp, nums))
      .sort((a, b) => a.exp - b.exp);
    data.circleFavorAwardMap = Object.fromEntries(data.circleFavorAwardList.map((box) => [box.id, box]));
    this.checkFavorWarriors();
    this.markBoxes();
    data.update();
    this.checkTip();
  }

  private setFavorDialogueTemp(dialogues: CircleFavorDialogue[] = []) {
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
    this.answered('selectFavorWarrior');
    this.record.setData({ circleFavorWarriorId, currCircleFavorLevel });
    // A partner favoured in an earlier run already has a level here, and it is kept. The level
    // that was sent serves only a partner without one.
    this.record.circleFavorWarriorLevel[circleFavorWarriorId] ??= currCircleFavorLevel;
    this.record.update();
    this.notify('CIRCLE_FAVOR_LOCK_WARRIOR');
    this.checkTip();
  }

  private setReceiveCircleFavor({ receiveds = [], awardList }: { receiveds: number[]; awardList?: Goods[] }) {
    this.answered('receiveFavorAward');
    // The list replaces the old one instead of adding to it. markBoxes has to follow, or the boxes
    // just taken would still count as available in the tip.
    this.record.circleFavorReceived = receiveds;
    this.markBoxes();
    if (awardList) AwardResultView.alert({ awardList });
    this.checkTip();
    this.notify('CIRCLE_FAVOR_RECEIVE_AWARD');
  }

  /** One that waits for its answer may come again, and is not repeated. */
  private setFavorQuestion(asked: FavorAsked) {
    const { data } = this;
    const { favorQuestion: last } = data;
    // Read before favorQuestion is replaced below. If dialogue 7 is still open and 7 comes again,
    // no second message is added; once it has its rightAnswer, another 7 counts as new and is
    // added.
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
    // The request is released above even if there is no question. Without one the favour cannot be
    // worked out, so nothing is added.
    if (!question) return;
    const exp = result === RIGHT ? question.bestExp : question.otherExp;
    // When no best answer is sent, the question stays as it was and no message follows, but the
    // favour below is still added.
    if (answer) {
      Object.assign(question, { rightAnswer: answer, afterDialogue });
      data.addFavorMsg(afterDialogue);
    }
    // Comes before the notices, so that listeners find the new totals in the record.
    this.addFavorExp(exp);
    this.notify('CIRCLE_FAVOR_GUESS_RESULT', exp);
    this.notify('CIRCLE_FAVOR_AFTER_ANSWER');
  }

  /** The server has added the same. */
  private addFavorExp(amount: number) {
    const { data } = this;
    const { circleFavorWarriorId: formId } = this.record;
    // Kept for the comparison below, since checkCircleFavorLevel may write a new level.
    const before = this.record.circleFavorWarriorLevel[formId];
    // Joy is the sum for this run and opens the boxes; the sum per partner is what lasts. Both
    // must be raised before the level and the boxes are checked.
    this.record.circleFavorJoy += amount;
    this.record.circleFavorWarriorExp[formId] = (this.record.circleFavorWarriorExp[formId] ?? 0) + amount;
    this.record.checkCircleFavorLevel();
    // Only raised here, never lowered when the level stays the same. In this class
    // finishCircleFavor is what clears it.
    if (this.record.circleFavorWarriorLevel[formId] !== before) data.favorLevelUp = true;
    this.markBoxes();
    this.record.update();
    this.notify('CIRCLE_FAVOR_ADD_FAVOR');
    this.checkTip();
  }

  /**
   * Derives the state of the boxes from the record, so it must run after each change of
   * circleFavorJoy, circleFavorReceived or the box list.
   */
  private markBoxes() {
    const { circleFavorJoy, circleFavorReceived } = this.record;
    for (const box of this.data.circleFavorAwardList) {
      box.received = circleFavorReceived.includes(box.id);
      // With a joy of 120, an untaken box at 100 is available and one at 150 is not. Once its id
      // is among the received ones, the box at 100 is no longer available either.
      box.available = !box.received && circleFavorJoy >= box.exp;
      box.update();
    }
  }

  private get data() {
    return GameData.circleActivityData;
  }
}
