/*
 * Sends the gu mother's soul requests, writes the answers into guMu and tells the pages what was
 * gained. Trainings and cares share one path: their handlers pass the answer to gain(), which
 * fills the bar first and the balls after it, and then notify with the result. The feature's dot
 * is recomputed through CallLater after each answer and whenever the currencies change. A new need
 * is asked for by the clock and by the care counter, not by the player.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CURRENCIES } from '@/conf/goods';
import type { GuMuSoulStageTemplate } from '@/conf/gu/gu';
import { CounterId } from '@/conf/profile/CounterId';
import { Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

/** She needs something again so long after the last care. */
const CARE_PAUSE = 1_800_000;
/** So long at most the light of a gain flies to its ball. */
const FLIGHT = 5000;
/**
 * Keyed by what was given, not by what she needed. An id without an entry plays no effect.
 */
const CARE_EFFECTS: Record<number, string> = { 1: 'gu_eat', 2: 'gu_bathe', 3: 'gu_play' };

/** What a training or a care has brought. `ballIndex` below 0: the bar has it. */
export interface SoulGain {
  /**
   * The amount as answered, even if bar or ball was too full to take all of it.
   */
  addExp: number;
  /** This gain has filled the bar, and the balls come next. */
  changeToBall: boolean;
  ballIndex: number;
}

/**
 * Fields may be missing. They then count as 0, and crRate as 1.
 */
interface TrainAnswer {
  exp?: number;
  crRate?: number;
  guMuSoulConsumes?: number;
  ballIndex?: number;
}

interface CareAnswer {
  exp?: number;
  lastTime: number;
  selectId: number;
  ballIndex?: number;
}

/**
 * Missing numbers count as 0, and without guMuBallExp the balls are set up anew.
 */
interface UpgradeAnswer {
  exp?: number;
  level?: number;
  stage?: number;
  guMuSoulConsumes?: number;
  guMuBallExp?: number[];
}

declare module '@/core/mvc' {
  interface Answers {
    1550: TrainAnswer;
    1551: CareAnswer;
    1552: TrainAnswer; // a lucky one
    1553: UpgradeAnswer;
    1554: number; // what she needs now
  }
  interface Notifications {
    GU_MU_SOUL_EVENT_FINISH: SoulGain & { showBubble: { content: string }; effectName: string };
    GU_MU_SOUL_TRAIN_SUCC: SoulGain & { crRate: number };
    GU_MU_SOUL_UPGRADE_SUCC: { oldStage: number; oldLevel: number };
  }
}

/** The soul of the gu mother: trainings, what she needs in between, and how it breaks through. */
export class GuSoulService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(1550, this.setGuMuSoulTrain);
    this.onRpc(1551, this.setGuMuSoulFinishEvent);
    // A lucky training has the same shape and handler, and differs by its crRate.
    this.onRpc(1552, this.setGuMuSoulTrain);
    this.onRpc(1553, this.setGuMuSoulUpgrade);
    this.onRpc(1554, this.setGuMuSoulRefreshEvent);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.itemData.getItemPack(CURRENCIES).onUpdate(this, this.checkGuMuSoulTip);
    GameData.profile.getCd(CounterId.GU_CARES).onUpdate(this, this.guMuSoulRefreshEvent);
    // The pause runs out without any message, so the clock has to look for it.
    DateUtil.onMinute(this, this.guMuSoulRefreshEvent);
    this.guMuSoulRefreshEvent();
    this.checkGuMuSoulTip();
  }

  checkGuMuSoulTip(): void {
    CallLater.add(this, this.doCheckGuMuSoulTip);
  }

  /**
   * Counts up to two: one for a care that can be given, one for the next step. With cares left, a
   * need open and a training affordable, the dot shows 2.
   */
  private doCheckGuMuSoulTip() {
    const { featureData, guData, profile } = GameData;
    const { guMu } = guData;
    const next = guMu.getNextSoulStageTemplate();
    const feature = featureData.getFeature(FeatureId.GU_SOUL);
    let count = profile.getCd(CounterId.GU_CARES).getValue() > 0 && guMu.guMuSoulCurrEvent > 0 ? 1 : 0;
    // After the last stage there is no next one, so neither a full soul nor enough currency
    // counts.
    if (next && (guMu.isFullGuMuSoul || canTrain(next))) count++;
    feature.setTipNum(count);
    feature.update();
  }

  /** One training. */
  guMuSoulTrain(): void {
    this.rpcStep('guRO', 'guMuSoulTrain');
  }

  /** Gives her what she needs, or something else. */
  guMuSoulFinishEvent(eventId: number): void {
    this.rpcOnce('guRO', 'guMuSoulFinishEvent', [eventId], null);
  }

  guMuSoulUpgrade(): void {
    this.rpcOnce('guRO', 'guMuSoulUpgrade');
  }

  /** Asks whether she needs something, once enough time has passed. */
  guMuSoulRefreshEvent(): void {
    const { guMuSoulCurrEvent, lastGuMuSoulEventTime } = GameData.guData.guMu;
    const isLeft = GameData.profile.getCd(CounterId.GU_CARES).getValue() > 0;
    // Comes before the returns, so the dot is renewed even when nothing is asked.
    this.checkGuMuSoulTip();
    // An open need is never asked over, and without cares left a new one would be of no use.
    if (!GameData.featureData.isFeatureOpen(FeatureId.GU_SOUL) || guMuSoulCurrEvent > 0 || !isLeft) return;
    // The times are in milliseconds, so the pause is 30 minutes: after a care at 10:00 she is
    // asked from 10:30 on.
    if (DateUtil.now() >= lastGuMuSoulEventTime + CARE_PAUSE) this.rpcOnce('guRO', 'guMuSoulRefreshEvent');
  }

  private setGuMuSoulTrain({ exp, crRate = 1, guMuSoulConsumes = 0, ballIndex }: TrainAnswer) {
    this.answered('guMuSoulTrain');
    // Set before gain(), which updates guMu and so shows the pages the new value.
    GameData.guData.guMu.guMuSoulTrainConsumes = guMuSoulConsumes;
    const gain = this.gain(exp, ballIndex);
    this.checkGuMuSoulTip();
    this.notify('GU_MU_SOUL_TRAIN_SUCC', { ...gain, crRate });
  }

  private setGuMuSoulFinishEvent({ exp, lastTime, selectId, ballIndex }: CareAnswer) {
    const { guMu } = GameData.guData;
    // Has to be read before the need is set to 0 below, or the fitting words could not be found.
    const need = GameConfig.getGuMuSoulEventTemplate(guMu.guMuSoulCurrEvent);
    this.answered('guMuSoulFinishEvent');
    Object.assign(guMu, { lastGuMuSoulEventTime: lastTime, guMuSoulCurrEvent: 0 });
    const gain = this.gain(exp, ballIndex);
    // The right words come only if the gift is what she needed. Without a known need there are
    // none, and the bubble stays empty.
    const words = need?.id === selectId ? need.randomRightDialogue : need?.randomErrorDialogue;
    this.notify('GU_MU_SOUL_EVENT_FINISH', {
      ...gain,
      showBubble: words ?? { content: '' },
      effectName: CARE_EFFECTS[selectId] ?? '',
    });
    this.checkGuMuSoulTip();
  }

  /** The bar takes it until it is full. Then a ball does, once its light has arrived there. */
  private gain(addExp = 0, index?: number): SoulGain {
    const { guMu } = GameData.guData;
    // The goal is the next stage. At the last one the present row serves, so the limits still
    // hold.
    const template = guMu.getNextSoulStageTemplate() ?? guMu.getGuMuSoulTemplate();
    const most = template?.exp ?? 0;
    // Taken before the bar grows. Afterwards, the gain that fills the bar would look like one for
    // a ball.
    const wasFull = guMu.guMuSoulExp >= most;
    // The first ball's 0 may be left out.
    const ballIndex = index ?? (wasFull ? 0 : -1);
    // Undefined at -1 and for a ball that the row doesn't have, and the balls are then left alone.
    const ball = template?.ballExp[ballIndex];
    // What goes beyond the limit is lost: with a limit of 220, 200 and 30 make 220, and the 10
    // over don't pass to a ball. A full bar stays as it is.
    guMu.guMuSoulExp = Math.min(most, guMu.guMuSoulExp + addExp);
    // True only for the one gain that crosses the limit, and only where the stage has balls.
    const changeToBall = !wasFull && guMu.guMuSoulExp >= most && !!template?.ballExp.length;
    if (ball !== undefined) {
      // Has to come before the update below, which it holds back while the light is flying.
      guMu.lockUpdate(FLIGHT);
      // A ball not yet begun counts as 0. With a limit of 90, 80 and 20 make 90.
      guMu.guMuBallExp[ballIndex] = Math.min(ball, (guMu.guMuBallExp[ballIndex] ?? 0) + addExp);
    }
    guMu.update();
    return { addExp, changeToBall, ballIndex };
  }

  private setGuMuSoulUpgrade(answer: UpgradeAnswer) {
    const { exp = 0, level = 0, stage = 0, guMuSoulConsumes = 0, guMuBallExp } = answer;
    const { guMu } = GameData.guData;
    // Kept before the new values overwrite them, since the notification tells where she came from.
    const { guMuSoulStage: oldStage, guMuSoulLevel: oldLevel } = guMu;
    this.answered('guMuSoulUpgrade');
    Object.assign(guMu, { guMuSoulExp: exp, guMuSoulLevel: level, guMuSoulStage: stage });
    guMu.guMuSoulTrainConsumes = guMuSoulConsumes;
    if (guMuBallExp) guMu.guMuBallExp = guMuBallExp;
    else guMu.initSoulBall();
    guMu.update();
    this.checkGuMuSoulTip();
    this.notify('GU_MU_SOUL_UPGRADE_SUCC', { oldStage, oldLevel });
  }

  private setGuMuSoulRefreshEvent(eventId: number) {
    const { guMu } = GameData.guData;
    this.answered('guMuSoulRefreshEvent');
    // A 0 means that she needs nothing, and the next minute may ask again.
    guMu.guMuSoulCurrEvent = eventId;
    guMu.update();
    this.checkGuMuSoulTip();
  }
}

/**
 * A stage without a price can't be trained for, so it doesn't light the dot.
 */
const canTrain = ({ trainConsume }: GuMuSoulStageTemplate) => !!trainConsume && GameUtil.checkItemConsume(trainConsume);
