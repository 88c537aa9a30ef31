/*
 * Sends the player's favour actions to the server and applies the answers to GameData. The request
 * methods change no favour themselves; that happens in the handlers tied to the rpc numbers in
 * onRegister. For requests made with rpcOnce, the handler first calls answered with the matching
 * key, then updates the partner or the credit and notifies the views. Red dots are recounted
 * through CallLater, after answers and also on a new day or when the credit item changes.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultContext, AwardResultView, type Goods, TipsView } from '@/core/ui';
import { FavorNpc, type FavorNpcRecord, type FavorQuestion } from '@/model/meta/favor/FavorNpc';
import { GameData } from '@/model/meta/GameData';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';

declare module '@/core/mvc' {
  interface Answers {
    4901: FavorNpcRecord; // a talk that counts
    4902: { templateId: number; addFavorNum: number }; // gifts
    4903: { templateId: number; level: number };
    4904: FavorNpcRecord; // the player has met somebody
    /** `compareResult` 1: the player has won. */
    4905: { templateId: number; compareResult?: number; diceResult: number[]; addNum?: number };
    4906: number; // the credit level whose award was taken
    4907: FavorQuestion & { templateId: number };
    /** `result` 1: he was right. */
    4908: { favorNpcId: number; result?: number; answer?: string };
  }
  interface Notifications {
    FAVOR_CHAT_RESULT: undefined;
    /**
     * Carries the whole answer, so a listener can show the dice and addNum itself.
     */
    FAVOR_INTERACT_COMPARE_RESULT: Answers[4905];
    FAVOR_INTERACT_GUESS_RESULT: undefined;
    FAVOR_INTERACT_QUESTION: undefined;
    /** The level before. */
    FAVOR_LEVEL_UPGRADE: number;
    /**
     * The level whose award was taken.
     */
    FAVOR_RECEIVE_LEVEL_AWARD_SUCC: number;
    FAVOR_REFRESH_GIFT: undefined;
  }
}

/** The favour of the partners, and the credit that it earns. */
export class FavorService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(4901, this.setChat);
    this.onRpc(4902, this.setAddNum);
    this.onRpc(4903, this.setReceiveLevelAward);
    this.onRpc(4904, this.setCreateFavorNpc);
    this.onRpc(4905, this.setShakeDice);
    this.onRpc(4906, this.setReceiveCreditAward);
    this.onRpc(4907, this.setQuestion);
    this.onRpc(4908, this.setAnswer);
  }

  override onInitialize() {
    super.onInitialize();
    // A new day can make talks count again although no answer arrives, so the dots need their own
    // trigger.
    DateUtil.onDaily(this, this.checkFavorTipNum);
    // Credit is held as an item, so its dot follows changes of that item, wherever they come from.
    GameData.creditData.item.onUpdate(this, this.checkCreditTipNum);
    this.checkFavorTipNum();
    this.checkCreditTipNum();
  }

  /** Only a talk that counts is answered. */
  chat(npc: FavorNpc): void {
    // Sent with rpc, not rpcOnce: a talk that doesn't count gets no answer, so nothing would ever
    // release a pending request.
    this.rpc('favorRO', 'chat', [npc.templateId]);
  }

  /** `gifts`: items of the bag. */
  sendGift(npc: FavorNpc, gifts: Goods[]): void {
    this.rpcOnce('favorRO', 'sendGift', [npc.templateId, gifts]);
  }

  /** `choice` 1: big, 2: small. */
  shakeDice(npc: FavorNpc, choice: number): void {
    this.rpcOnce('favorRO', 'shakeDice', [npc.templateId, choice]);
  }

  randomQuestion(npc: FavorNpc): void {
    this.rpcOnce('favorRO', 'randomQuestion', [npc.templateId]);
  }

  /** `position`: of the chosen answer, from 1 on. */
  answer(npc: FavorNpc, position: number): void {
    this.rpcOnce('favorRO', 'answer', [npc.templateId, position]);
  }

  receiveLevelAward(templateId: number, level: number): void {
    // The key joins partner and level, such as 12202_4, so that awards of two levels can be under
    // way together. setReceiveLevelAward has to build the same string to release it.
    this.rpcOnce('favorRO', 'receiveLevelAward', [templateId, level], `${templateId}_${level}`);
  }

  receiveCreditAward(level: number): void {
    this.rpcOnce('favorRO', 'receiveCreditAward', [level]);
  }

  checkFavorTipNum(): void {
    CallLater.add(this, this.doCheckFavorTipNum);
  }

  private checkCreditTipNum() {
    CallLater.add(this, this.doCheckCreditTipNum);
  }

  private doCheckFavorTipNum() {
    const { favorData, featureData } = GameData;
    const npcs = favorData.getUnlockFavorNpcList();
    for (const npc of npcs) {
      // One level that can be received is enough for the flag.
      npc.setFlag(
        FavorNpc.FLAG_AWARD,
        npc.getLevelList().some(({ level }) => npc.canReceive(level)),
      );
      // A partner at the top gets no talk flag, even while a talk with him would still count,
      // since it would earn him nothing.
      npc.setFlag(FavorNpc.FLAG_TALK, !!npc.getNextLevelTemplate() && favorData.isChatCounted(npc));
    }
    // Counts partners, not flags: one with both an award and a talk due adds 1.
    featureData.getFeature(FeatureId.FAVOR_PARTNERS).setTipNum(npcs.filter(({ flags }) => flags).length);
  }

  private doCheckCreditTipNum() {
    const { creditData, featureData } = GameData;
    const due = creditData.getCreditList().filter(({ id }) => creditData.canReceive(id));
    featureData.getFeature(FeatureId.FAVOR_CREDIT).setTipNum(due.length);
  }

  private setCreateFavorNpc(record: FavorNpcRecord) {
    const { favorData } = GameData;
    // This has to come before the lookup below, which is to find the partner as the record
    // describes him.
    favorData.meet(record);
    favorData.getFavorNpc(record.templateId)?.update();
    this.checkFavorTipNum();
  }

  /** The lines come last: an update shows all that there are, and nothing would be left to play. */
  private setChat(record: FavorNpcRecord) {
    const npc = GameData.favorData.getFavorNpc(record.templateId);
    if (!npc) return;
    // Kept before change overwrites it: a talk that lifts a partner from 3 to 4 notifies with 3.
    const { favorLevel } = npc;
    npc.change(record);
    if (npc.getNextLevelTemplate()) {
      if (npc.favorLevel !== favorLevel) this.notify('FAVOR_LEVEL_UPGRADE', favorLevel);
      this.showGain(npc, npc.getFavorNpcTemplate().favorNum);
    }
    this.checkFavorTipNum();
    if (!npc.talksAhead) npc.addMsg();
    this.notify('FAVOR_CHAT_RESULT');
  }

  private setAddNum({ templateId, addFavorNum }: Answers[4902]) {
    // Released before the partner is looked up, so an unknown id can't leave the request pending.
    this.answered('sendGift', templateId);
    const npc = GameData.favorData.getFavorNpc(templateId);
    // addFavorNum does the adding as part of this condition, and its false at the top keeps the
    // gain from being shown. The views are told to refresh in either case.
    if (npc && this.addFavorNum(npc, addFavorNum)) this.showGain(npc, addFavorNum);
    this.notify('FAVOR_REFRESH_GIFT');
  }

  private setShakeDice(answer: Answers[4905]) {
    this.answered('shakeDice', answer.templateId);
    const npc = GameData.favorData.getFavorNpc(answer.templateId);
    // Unlike gifts and answers, a throw shows no gain here; the notice below hands the result on.
    if (npc) this.addFavorNum(npc, gainOf(npc, answer.compareResult));
    this.notify('FAVOR_INTERACT_COMPARE_RESULT', answer);
  }

  private setQuestion({ templateId, desc, answer }: Answers[4907]) {
    this.answered('randomQuestion', templateId);
    const npc = GameData.favorData.getFavorNpc(templateId);
    // A new object replaces the former question together with its rightAnswer, so the next one
    // starts without a solution.
    if (npc) npc.question = { desc, answer };
    this.notify('FAVOR_INTERACT_QUESTION');
  }

  private setAnswer({ favorNpcId, result, answer }: Answers[4908]) {
    this.answered('answer', favorNpcId);
    const npc = GameData.favorData.getFavorNpc(favorNpcId);
    if (npc) {
      // The server sends only the result; the points come from the configuration. They are added
      // before the notice, so listeners find the new state.
      const gain = gainOf(npc, result);
      if (this.addFavorNum(npc, gain)) this.showGain(npc, gain);
      // Stored only if the server sent a text and a question is still there to hold it.
      if (npc.question && answer) npc.question.rightAnswer = answer;
    }
    this.notify('FAVOR_INTERACT_GUESS_RESULT');
  }

  private setReceiveLevelAward({ templateId, level }: Answers[4903]) {
    this.answered('receiveLevelAward', `${templateId}_${level}`);
    const npc = GameData.favorData.getFavorNpc(templateId);
    if (!npc) return;
    // The level is recorded before the recount is queued, so the award flag is worked out with it
    // included.
    npc.receiveds = [...npc.receiveds, level];
    npc.update();
    this.checkFavorTipNum();
    showAwards(npc.getLevelTemplate(level)?.awardList);
    this.notify('FAVOR_RECEIVE_LEVEL_AWARD_SUCC', level);
  }

  private setReceiveCreditAward(level: number) {
    this.answered('receiveCreditAward', level);
    const { creditData } = GameData;
    // Recorded also for a level without awards, for which showAwards stays silent.
    creditData.creditReceivedList = [...creditData.creditReceivedList, level];
    creditData.update();
    this.checkCreditTipNum();
    showAwards(GameConfig.getCreditTemplate(level)?.awardList);
  }

  /** False at the top, where nothing is added. */
  private addFavorNum(npc: FavorNpc, amount: number): boolean {
    // Remembered to detect a rise. However many levels one amount spans, there is one notice with
    // the level before: 300 points from level 1 lead to level 4 and a notice of 1.
    const { favorLevel } = npc;
    const canGrow = !!npc.getNextLevelTemplate();
    if (canGrow) npc.addFavorNum(amount);
    // Runs at the top as well, where no points were added.
    npc.update();
    if (npc.favorLevel !== favorLevel) {
      this.notify('FAVOR_LEVEL_UPGRADE', favorLevel);
      this.checkFavorTipNum();
    }
    return canGrow;
  }

  private showGain(npc: FavorNpc, amount: number) {
    TipsView.showFavorNumAdd(npc.getFavorNpcTemplate().name, GameResource.fill('+{0}', amount));
  }
}

/**
 * A missing result is looked up as 0, a lost game, which can have points of its own. Only when the
 * configuration has no entry does the gain become 0.
 */
const gainOf = (npc: FavorNpc, result = 0) =>
  GameConfig.getFavorInteractTemplate(npc.getFavorNpcTemplate().interactType, result)?.favorNum ?? 0;

function showAwards(awards: readonly AwardItem[] = []) {
  // A missing or empty list opens no popup. The spread makes a new array, since the given one is
  // readonly.
  if (awards.length) AwardResultView.alert(new AwardResultContext([...awards]));
}
