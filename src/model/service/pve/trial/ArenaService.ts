/*
 * Keeps the player's arena state in GameData.arenaData in step with the server. Requests go out
 * through rpc and rpcOnce, and the numbered answers bound in onRegister reach setters that write
 * arenaData, raise notifications or recount the red dots. An attack first passes hasChallenge;
 * with no challenge left it is parked in arenaData by setPending, and setBuyCountSucc takes it up
 * again once the purchase is answered. FightService runs the fights and calls back at their start
 * and end, so that a better rank can be noticed and its awards unlocked.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultView, CdBuyCountView, type Goods, TipsView } from '@/core/ui';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { ArenaData, type ArenaRecord } from '@/model/meta/trial/ArenaData';
import { ArenaPlayer, type ArenaPlayerRecord } from '@/model/meta/trial/ArenaPlayer';
import { ArenaRankAward } from '@/model/meta/trial/ArenaRankAward';
import { ArenaBestRankAwardCmd } from '@/modules/pve/commands';
import { CallLater } from '@/utils/CallLater';
import { ShopService } from '../../common/shop/ShopService';
import { FightService } from '../fight/FightService';
import { alertBuyLimit } from './buyLimitAlert';
import { announceDeed } from './ladders';

const ARENA_FIGHT = 3;
const LADDER = 1;
const FIRST_HORN = 13001;

declare module '@/core/mvc' {
  interface Answers {
    3401: null; // somebody else holds that rank by now
    3402: { arenaRank: number; playerList: ArenaPlayerRecord[]; top3: ArenaPlayerRecord[] };
    3403: ArenaRecord[];
    3404: { awards: Goods[] };
    3405: null; // the opponent is in another fight
    3406: null; // challenges were bought
    3407: number; // the player's new rank
    3408: { arenaRank: number; arenaCount: number };
    3409: number; // the rank award that was taken
    21061: ArenaRecord[]; // the fights on the ladder between the servers
  }
  interface Notifications {
    ARENA_INIT_RECORD: ArenaRecord[];
    AREA_ARENA_INIT_RECORD: ArenaRecord[];
    /** The opponents that are known may hold other ranks by now. */
    ARENA_LADDER_CHANGE: undefined;
  }
}

/** The ladder of the player's server. The challenges, and buying more of them, serve the one between servers too. */
export class ArenaService extends Service {
  /** As it was when the fight began: a reconnect meanwhile brings the new one. */
  private bestBeforeFight = 0;

  override onRegister() {
    super.onRegister();
    this.onRpc(3401, this.setTargetIncorrect);
    this.onRpc(3402, this.setPlayerList);
    this.onRpc(3403, this.setRecordList);
    this.onRpc(3404, this.setFastAttack);
    this.onRpc(3405, this.setTargetLocked);
    this.onRpc(3406, this.setBuyCountSucc);
    this.onRpc(3407, this.setRankChange);
    this.onRpc(3408, this.setArenaJoin);
    this.onRpc(3409, this.setArenaRankAwardList);
    this.onRpc(21061, this.setAreaRecordList);
    // Matched by object and method, so the refusal of another request leaves a parked attack
    // alone.
    this.onNotify('REQUEST_REFUSED', ({ data: { object, method } }) => {
      if (object === 'arenaRO' && method === 'buyCount') this.buyCdCountCancel();
    });
    this.onNotify('WARRIOR_RECRUIT', this.checkTipNum);
    const fights = this.getService(FightService);
    // Both callbacks are bound to fight type 3. A fight that attack() starts with another
    // fightType does not reach them through this registration.
    fights.registerFightStart(ARENA_FIGHT, () => this.fightStart());
    fights.registerFightEnd(ARENA_FIGHT, (record: FightRecord) => this.fightEnd(record));
  }

  override onInitialize() {
    super.onInitialize();
    const { arenaData, featureData } = GameData;
    // Has to be filled before checkArenaRankAwardList at the end of this method walks through it.
    arenaData.rankAwardList = ArenaRankAward.listOf(LADDER);
    arenaData.cd.onUpdate(this, this.checkTipNum);
    featureData.on('FEATURE_UPDATE', this, this.checkTipNum);
    this.checkArenaRankAwardList();
  }

  /** The best three, and other opponents each time. */
  getPlayerList(): void {
    this.rpc('arenaRO', 'getPlayerList');
  }

  getRecordList(): void {
    this.rpc('arenaRO', 'getRecordList');
  }

  attack(target: ArenaPlayer, fightType = ARENA_FIGHT): void {
    // Not a plain question: when it answers false it may have opened the purchase dialog and
    // parked this attack.
    if (!this.hasChallenge(target, ArenaData.ATTACK, fightType)) return;
    const { rank, name } = target;
    // Rank and name go together, since the rank may have passed to somebody else after the list
    // was loaded; answer 3401 reports that case.
    this.getService(FightService).startFight(new FightParamsContext(fightType, { rank, name }));
  }

  /** The awards of a fight against a weaker rank, without the fight. */
  fastAttack(target: ArenaPlayer): void {
    if (!this.hasChallenge(target, ArenaData.FAST_ATTACK, ARENA_FIGHT)) return;
    // The request is closed by answered('fastAttack'), in setFastAttack on success and in
    // attackFailed otherwise.
    this.rpcOnce('arenaRO', 'fastAttack', [target.rank, target.name], null);
  }

  /** For an attack that goes on afterwards, or for none. */
  openBuyCountView(target: ArenaPlayer | null = null, attackType = ArenaData.NO_ATTACK, fightType = 0): void {
    const { arenaData } = GameData;
    const { cd } = arenaData;
    // At the limit, say 3 bought of 3 allowed, only the alert appears and nothing is parked.
    if (cd.getBuyCount() >= cd.getVipBuyCount()) {
      alertBuyLimit(cd);
      return;
    }
    // Parked before the dialog opens, because both of its outcomes work on it: a purchase ends in
    // setBuyCountSucc, which reads it, and a cancel clears it. With the default arguments the
    // target is null, so no attack follows the purchase.
    arenaData.setPending(target, attackType, fightType);
    CdBuyCountView.buy(
      cd,
      (count: number) => this.buyCdCount(count),
      () => this.buyCdCountCancel(),
    );
  }

  buyCdCount(count: number): void {
    const price = GameData.arenaData.getPriceByBuyCount(count);
    // A failed jade check ends like a cancel: nothing is sent and the parked attack is dropped.
    if (GameUtil.checkItem(JADE, price, true, true)) this.rpcOnce('arenaRO', 'buyCount', [count], null);
    else this.buyCdCountCancel();
  }

  buyCdCountCancel(): void {
    GameData.arenaData.setPending(null);
  }

  receiveArenaRankAward(templateId: number): void {
    this.rpcOnce('arenaRO', 'receiveArenaRankAward', [templateId]);
  }

  checkArenaRankAwardList(): void {
    const { arenaData } = GameData;
    const { rankAwardList, isRanked, bestRank } = arenaData;
    for (const award of rankAwardList) {
      // An award that could be received before stays receivable. Any other one needs a ranked
      // player whose best rank reaches the template's target.
      award.refresh(award.canReceive || (isRanked && award.getTemplate().isReachedBy(bestRank)));
    }
    arenaData.update();
    this.checkTipNum();
  }

  checkTipNum(): void {
    // Deferred through CallLater, so the dots may still show the old numbers when this returns.
    CallLater.add(this, this.doCheckTipNum);
  }

  /** Without one the attack waits while the player buys some. */
  private hasChallenge(target: ArenaPlayer, attackType: number, fightType: number): boolean {
    if (GameData.arenaData.cd.getValue() > 0) return true;
    // While a purchase is still unanswered no second dialog opens, and the attack parked for it is
    // not replaced by this one.
    if (this.isAsked('buyCount', null)) return false;
    this.openBuyCountView(target, attackType, fightType);
    return false;
  }

  private fightStart() {
    this.bestBeforeFight = GameData.arenaData.bestRank;
  }

  private fightEnd(record: FightRecord) {
    const { arenaData } = GameData;
    const result = record.getResultAction();
    // A result without a rank, or with rank 0, changes nothing.
    if (!result?.rank) return;
    // A lower number is a better rank. Say the best was 50 at the start, the fight brings 30, and
    // a reconnect has already set bestRank to 30: 30 < max(30, 50) still counts as an improvement,
    // while a comparison with bestRank alone would miss it.
    if (result.rank < Math.max(arenaData.bestRank, this.bestBeforeFight)) {
      // Both values are lowered together, so the same result handled again is no improvement: 30 <
      // max(30, 30) is false.
      arenaData.bestRank = this.bestBeforeFight = Math.min(arenaData.bestRank, result.rank);
      this.getService(ShopService).checkShopLimitTip();
      this.checkArenaRankAwardList();
      if (result.extraAwardList?.length) ArenaBestRankAwardCmd.start(result);
    }
    // Stands outside the check for a better rank, so a player who has been first before is
    // announced again.
    if (result.rank === 1) announceDeed(FIRST_HORN);
  }

  /**
   * Lists left out of the answer become empty ones, so opponents from an earlier answer do not
   * linger.
   */
  private setPlayerList({ arenaRank, playerList = [], top3 = [] }: Answers[3402]) {
    const { arenaData } = GameData;
    arenaData.arenaRank = arenaRank;
    arenaData.playerList = playerList.map(ArenaPlayer.create);
    arenaData.top3 = top3.map(ArenaPlayer.create);
    arenaData.update();
  }

  private setTargetIncorrect() {
    this.attackFailed('對手排名已變化，請重新選擇');
    // The opponents on show are out of date, so listeners are told as well.
    this.notify('ARENA_LADDER_CHANGE');
  }

  /**
   * The ranks are unchanged here, so unlike setTargetIncorrect this raises no ARENA_LADDER_CHANGE.
   */
  private setTargetLocked() {
    this.attackFailed('對手正在戰鬥中，請稍後再試');
  }

  /**
   * The answer does not tell which kind of attack it refuses, so both the fast attack and the
   * start of a real fight are ended.
   */
  private attackFailed(why: string) {
    this.answered('fastAttack');
    this.getService(FightService).startFailed();
    TipsView.showAlert(why);
  }

  private setFastAttack({ awards }: Answers[3404]) {
    this.answered('fastAttack');
    const awardList = AwardItem.generate(awards);
    if (awardList.length) AwardResultView.alert({ awardList });
  }

  private setBuyCountSucc() {
    // Has to come before the attack is resumed: as long as buyCount counts as asked, hasChallenge
    // can turn it down without opening a dialog.
    this.answered('buyCount');
    const { arenaData } = GameData;
    // Read before setPending(null) clears them. The clearing in turn precedes the attack, which
    // may run into hasChallenge and park itself anew; clearing afterwards would wipe that out.
    const { currentTarget, currentAttackType, currentFightType } = arenaData;
    arenaData.setPending(null);
    arenaData.update();
    this.checkTipNum();
    TipsView.showAlert('購買成功');
    if (!currentTarget) return;
    if (currentAttackType === ArenaData.FAST_ATTACK) this.fastAttack(currentTarget);
    else this.attack(currentTarget, currentFightType);
  }

  /**
   * The records are handed to the listeners and not kept in arenaData, so a view must be listening
   * when they arrive.
   */
  private setRecordList(records: ArenaRecord[] = []) {
    this.notify('ARENA_INIT_RECORD', records);
  }

  private setAreaRecordList(records: ArenaRecord[] = []) {
    this.notify('AREA_ARENA_INIT_RECORD', records);
  }

  /**
   * Touches the current rank only. The best rank is the business of fightEnd and setArenaJoin.
   */
  private setRankChange(rank: number) {
    GameData.arenaData.arenaRank = rank;
    GameData.arenaData.update();
    this.notify('ARENA_LADDER_CHANGE');
  }

  private setArenaJoin({ arenaRank, arenaCount }: Answers[3408]) {
    const { arenaData } = GameData;
    arenaData.setData({ arenaRank, arenaCount, bestRank: arenaRank });
    // Keeps a later fightEnd from comparing with an older, worse rank, which would let a result
    // pass as an improvement that isn't one.
    this.bestBeforeFight = arenaRank;
    this.checkArenaRankAwardList();
    this.notify('ARENA_LADDER_CHANGE');
  }

  /** An award of either ladder was taken. */
  setArenaRankAwardList(templateId: number): void {
    // Closed before the template is looked up, so an unknown id does not leave the request open.
    this.answered('receiveArenaRankAward', templateId);
    const template = GameConfig.getArenaRankTargetTemplate(templateId);
    if (!template) return;
    GameData.profile.commonData.arenaRankReceiveds.push(templateId);
    this.checkArenaRankAwardList();
    AwardResultView.alert({ awardList: AwardItem.generate(template.awards) });
  }

  /** Nobody would find what a dot on the hidden arena stands for. But each of them has a button for the other's awards. */
  private doCheckTipNum() {
    const { featureData, arenaData, areaArenaData, trialData } = GameData;
    const showsArea = trialData.hiddenArena === FeatureId.ARENA;
    const awards = countDue(arenaData.rankAwardList);
    const areaAwards = featureData.isFeatureOpen(FeatureId.AREA_ARENA) ? countDue(areaArenaData.rankAwardList) : 0;
    // Either 0 or 1, however much is waiting. With 2 challenges left, 2 awards due here and 1 on
    // the other ladder, the visible arena shows 1, the hidden one 0, and the two award buttons
    // show 2 and 1.
    const waits = Number(arenaData.cd.getValue() > 0 || awards + areaAwards > 0);
    featureData.getFeature(FeatureId.ARENA).setTipNum(showsArea ? 0 : waits);
    featureData.getFeature(FeatureId.AREA_ARENA).setTipNum(showsArea ? waits : 0);
    featureData.getFeature(FeatureId.ARENA_AWARDS).setTipNum(awards);
    featureData.getFeature(FeatureId.AREA_ARENA_AWARDS).setTipNum(areaAwards);
  }
}

const countDue = (awards: readonly ArenaRankAward[]) => awards.filter(({ isDue }) => isDue).length;
