import { JADE } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { type NoticeOf, Service } from '@/core/mvc';
import { AwardResultView, CdBuyCountView, type Goods, TipsView } from '@/core/ui';
import { clock } from '@/engine';
import type { AreaActivity } from '@/model/meta/activity/AreaActivity';
import type { FightFormationRecord } from '@/model/meta/fight/FightFormation';
import { type FightInit, FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { numbered } from '@/model/meta/numbered';
import type { Cd } from '@/model/meta/profile/Cd';
import type { FinalsMatch } from '@/model/meta/tournament/FinalsNode';
import { Inspire, MatchRecords, type NodeRecords, type OwnRecords } from '@/model/meta/tournament/FinalsRecords';
import { FinalsRound, type FinalsRoundRecord, LOCKED } from '@/model/meta/tournament/FinalsRound';
import type { FinalsTreeRecord } from '@/model/meta/tournament/FinalsTree';
import type { Finalist, ScoreMember, TournamentData, WorshipPlayer } from '@/model/meta/tournament/TournamentData';
import { FinalsInspireCmd, FinalsMatchCmd, FinalsWaitCmd, MyFinalsCmd } from '@/modules/activity/commands';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { FightReplayService } from '../../pve/fight/FightReplayService';
import { FightService } from '../../pve/fight/FightService';
import { alertBuyLimit } from '../../pve/trial/buyLimitAlert';

const MOST_INSPIRES = 3;
/** The tab of the player's own finals. */
const MATCHES = 1;
/** Until then the player sees how his bow is counted. */
const GIFT_DELAY = 1000;

declare module '@/core/mvc' {
  interface Notifications {
    /** The player asks for his matches in the finals of that tournament. */
    FINALS_RECORD: TournamentData;
    /** The player has inspired his side. */
    FINALS_INSPIRED: undefined;
    /** The match on which the player has looked on is over for him. */
    FINALS_MATCH_OVER: TournamentData;
  }
}

const gameTitle = (name: string, round: number) => GameResource.fill('{0} 第{1}局', name, round);

/** The player's, or his team's, in the preliminaries. */
export interface Standing {
  rank?: number;
  score?: number;
}

export interface GuessAnswer {
  /** Whom the player has guessed, or 0. */
  championId?: number;
  list?: Finalist[];
}

export interface InspireRecord {
  /** The round of the bracket. */
  type: number;
  finalsBuff?: number;
  /** A team-mate's, or only told anew: what the player has asked for is still to be answered. */
  byMate?: boolean;
}

export interface SupportAnswer {
  templateId: number;
  supportId: number;
  /** Who cheers. */
  profileId: number;
}

export interface WorshipAnswer {
  id: number;
  worshipCount: number;
  /** Left out for a bow that brings nothing. */
  awards?: Goods[];
}

/** One way to guess or to cheer. */
export interface SupportOption {
  id: number;
  consumeItem: ConsumeItem[];
}

/** What the three tournaments between the servers do alike: their finals, the worship, and the sale of challenges. */
export abstract class TournamentService extends Service {
  abstract readonly activityId: number;
  abstract readonly data: TournamentData;
  /** Raised whenever the bracket or the guesses have changed. */
  abstract readonly championNotice: NoticeOf<undefined>;
  /** With it the finals begin. */
  abstract readonly guessStage: number;
  /** The champion is known. */
  abstract readonly endedStage: number;
  abstract readonly worshipCounter: number;

  protected abstract readonly remote: string;
  protected readonly supportText: string = '助威成功';
  /** Whoever has won his match waits for the next one where he is, and not at the hub. */
  protected readonly winnerStays: boolean = true;
  /** The challenges of the preliminaries. */
  protected abstract readonly attackCounter: number;
  /** Who is challenged as soon as there are challenges again. */
  private awaitedTarget = 0;
  private recordTab = 0;
  /** The last match of his own into which the player was led. */
  private entered = 0;
  /** The game that shows has just been fought. */
  private isLive = false;

  override onRegister() {
    super.onRegister();
    this.onNotify('FINALS_RECORD', ({ data }) => data === this.data && this.getMyFinals(MATCHES));
    this.onNotify('FIGHT_END', this.goOn);
  }

  override onInitialize() {
    super.onInitialize();
    const { profile } = GameData;
    profile.getCd(this.attackCounter).onUpdate(this, this.onAttacksChange);
    profile.getCd(this.worshipCounter).onUpdate(this, this.checkTipNum);
    DateUtil.onDaily(this, this.checkTipNum);
  }

  override onUninitialize() {
    super.onUninitialize();
    clock.clear(null, this, this.showGift);
  }

  get activity(): AreaActivity | null {
    return GameData.areaActivityData.getAreaActivity(this.activityId);
  }

  /** 0 between two runs. */
  get stage(): number {
    return this.activity?.isRunning() ? this.activity.stage : 0;
  }

  /** The one guess that a player has in a run. */
  champion(id: number, option: SupportOption): void {
    if (this.stage !== this.guessStage || this.data.battleChampinId) return;
    if (!GameUtil.checkItemConsumeList(option.consumeItem, true, true)) return;
    this.rpcOnce(this.remote, 'guessChampin', [id, option.id], null);
  }

  /** The answer opens the list of the finalists. */
  getGuessChampinList(): void {
    this.rpcOnce(this.remote, 'getGuessChampinList', [], null);
  }

  /** Cheers for one side of the match on which the player looks on. */
  support(id: number, option: SupportOption): void {
    if (!GameUtil.checkItemConsumeList(option.consumeItem, true, true)) return;
    this.rpcOnce(this.remote, 'support', [id, option.id], null);
  }

  /** Looks on at the match that is fought there now, until `leaveFinals`. */
  watchFinals(index: number): void {
    this.rpcOnce(this.remote, 'watchFinals', [index], null);
  }

  /** Leads a finalist into his match, once each: he may leave it again. `anew`: he has just come to the bracket. */
  enterOwnMatch(anew = false): void {
    const { ownMatch } = this.data;
    if (anew) this.entered = 0;
    if (!ownMatch || ownMatch === this.entered) return;
    this.entered = ownMatch;
    this.watchFinals(ownMatch);
  }

  leaveFinals(): void {
    this.data.finalsRound = null;
    if (Service.isConnected()) this.rpc(this.remote, 'leaveFinals');
  }

  /** The match on which he looks on, as it is now. */
  getFinalsRoundData(): void {
    this.rpc(this.remote, 'getFinalsRoundData');
  }

  /** Inspires the player's side for the round that is fought now. */
  onlineInspire(): void {
    const { finalsRound } = this.data;
    if (!finalsRound) return;
    const { inspireCount } = finalsRound;
    if (inspireCount >= MOST_INSPIRES) return;
    if (finalsRound.data.status === LOCKED) TipsView.showAlert('雙方陣型鎖定後不可鼓舞');
    else {
      const price = this.priceOf(inspireCount, 1);
      if (GameUtil.checkItem(JADE, price, true, true))
        this.rpcOnce(this.remote, 'onlineInspire', this.priceRead(price), null);
    }
  }

  /** The answer shows the games that were fought there. */
  getFinalsRecordList(index: number): void {
    this.rpcOnce(this.remote, 'getFinalsRecordList', [index], null);
  }

  /** The answer shows the player's own matches, or what the places bring. */
  getMyFinals(tab: number): void {
    this.recordTab = tab;
    this.rpcOnce(this.remote, 'getMyFinals', [], null);
  }

  /** The answer shows how often his side is inspired for each round, unless it is only wanted for a screen that is open. */
  getInspireList(opens = true): void {
    this.rpcToOpen(this.remote, 'getInspireList', [], opens);
  }

  /** Inspires his side for a round that is still to come, or has begun. */
  offlineInspire({ battleType, inspireCount }: Inspire, count: number): void {
    const { guessStage, endedStage, stage, data } = this;
    const { finals, finalsTree } = data;
    if (stage < guessStage) TipsView.showAlert('決賽階段才可鼓舞');
    else if (stage >= endedStage) TipsView.showAlert('決賽已結束');
    else if (battleType < finalsTree.type) {
      TipsView.showAlert(GameResource.fill('{0}已結束', finals.getRoundName(battleType)));
    } else if (inspireCount + count <= MOST_INSPIRES) {
      const price = this.priceOf(inspireCount, count);
      if (GameUtil.checkItem(JADE, price, true, true))
        this.rpcOnce(this.remote, 'offlineInspire', [battleType, count, ...this.priceRead(price)]);
    }
  }

  /** Of so many inspires more. */
  priceOf(inspired: number, count: number): number {
    const prices = Array.from({ length: count }, (_, i) => this.data.finals.inspirePrice(inspired + i));
    return prices.reduce((sum, price) => sum + price, 0);
  }

  /** Goes with what a team-mate may have made dearer meanwhile: the server refuses to take more than the player has read. */
  protected priceRead(price: number): unknown[] {
    return this.data.isShared ? this.more(price) : [];
  }

  loadGame({ type }: MatchRecords, round: number, fightRecordId: number): void {
    const title = gameTitle(this.data.finals.getRoundName(type), round);
    this.getService(FightReplayService).loadFightReplay(fightRecordId, title);
  }

  getWorshipData(): void {
    this.rpc(this.remote, 'getWorshipData');
  }

  worship(id: number): void {
    this.rpcOnce(this.remote, 'worship', [id], null);
  }

  /** `targetId`: who is challenged afterwards. */
  buyAttackCount(cd: Cd, targetId = 0): void {
    if (cd.getBuyCount() >= cd.getVipBuyCount()) alertBuyLimit(cd);
    else CdBuyCountView.buy(cd, (count: number) => this.buyCdCountConfirm(cd, targetId, count));
  }

  abstract openBattle(): void;
  /** Begins a fight of the preliminaries. */
  abstract challenge(targetId: number): void;
  protected abstract checkTipNum(): void;
  protected abstract openGuessList(): void;

  /** The best of the last run are worshipped until the next finals begin. */
  get isWorshipTime(): boolean {
    return this.stage > 0 && this.stage <= this.guessStage;
  }

  /** There is somebody to worship, and the player may still do it today. */
  get canWorship(): boolean {
    const isLeft = GameData.profile.getCd(this.worshipCounter).getValue() > 0;
    return this.isWorshipTime && !!this.data.worshipPlayer && isLeft;
  }

  protected loginGetWorshipData(): void {
    if (this.stage <= this.guessStage) this.getWorshipData();
  }

  /** The best of the preliminaries. */
  protected setRankListUpdate(list: ScoreMember[]): void {
    this.data.setScoreMemberList(list);
    this.data.update();
  }

  protected setTree(tree: FinalsTreeRecord): void {
    const { data } = this;
    data.finalsTree.setData(tree);
    data.battleChampinId = tree.battleChampinId ?? data.battleChampinId;
    data.updateGroupList();
    this.notify(this.championNotice);
  }

  /** After a game. */
  protected setNodeData(matches: FinalsMatch[]): void {
    for (const match of matches) {
      const node = this.data.finalsTree.search(match.index);
      if (node) node.data = match;
    }
    this.notify(this.championNotice);
  }

  protected setSupportRankList({ championId = 0, list = [] }: GuessAnswer): void {
    this.data.championRankList = numbered(list, 'count');
    this.data.battleChampinId = championId;
  }

  protected setGuessChampionRankList(answer: GuessAnswer): void {
    const isAwaited = this.answered('getGuessChampinList');
    this.setSupportRankList(answer);
    this.notify(this.championNotice);
    if (isAwaited) this.openGuessList();
  }

  protected setGuessChampionUpdate(answer: GuessAnswer): void {
    this.answered('guessChampin');
    this.setSupportRankList(answer);
    TipsView.showAlert('競猜成功');
    this.notify(this.championNotice);
  }

  /** Null: nobody fights there now. What the player has asked to watch opens also when the answer doesn't say so. */
  protected setFinalsRound(record: FinalsRoundRecord | null): void {
    const { data } = this;
    const { finalsRound } = data;
    const opens = record?.openView || this.isAsked('watchFinals', null);
    this.answered('watchFinals');
    if (!record) {
      const winnerId = finalsRound && data.finalsTree.search(finalsRound.data.index)?.winnerId;
      if (winnerId) finalsRound.decide(winnerId);
      return;
    }
    if (finalsRound?.data.index === record.index) finalsRound.take(record);
    else if (opens) data.finalsRound = new FinalsRound(record);
    if (opens) FinalsWaitCmd.start({ activityId: this.activityId });
  }

  protected setFinalsChangeFormationSuccess(formation: FightFormationRecord | null): void {
    if (formation) this.data.finalsRound?.arrange(formation);
  }

  protected setRoundStatus(status: number): void {
    this.data.finalsRound?.setStatus(status);
  }

  /** The game that will show as soon as its round has ended. */
  protected setFinalsRecord(fight: FightInit): void {
    if (this.data.finalsRound) this.data.finalsRound.fightRecord = fight;
  }

  /** Who has missed how the round began is told of the next one. */
  protected setFinalsRoundEnd(round: number): void {
    const { finalsRound, finals } = this.data;
    if (!finalsRound) return;
    const { fightRecord, data } = finalsRound;
    finalsRound.fightRecord = null;
    if (!fightRecord || data.round !== round) {
      this.getFinalsRoundData();
      return;
    }
    const record = new FightRecord();
    record.setData(fightRecord);
    record.quickEndAble = record.replay = record.live = true;
    record.bgMap = record.getFightTypeTemplate().bg;
    record.gameTitle = gameTitle(finals.getRoundName(data.type), round);
    this.getService(FightService).showFight(record);
    this.isLive = GameData.fightData.fight === record;
  }

  protected setFinalsSupport({ templateId, supportId, profileId }: SupportAnswer): void {
    const { finals, finalsRound } = this.data;
    const cheer = finals.cheer(templateId);
    const isOwn = profileId === GameData.profile.id;
    if (isOwn) this.answered('support');
    if (!finalsRound || !cheer) return;
    for (const { data } of [finalsRound.left, finalsRound.right])
      if (data.id === supportId) data.totalSupportNum += cheer.count;
    if (isOwn) {
      finalsRound.data.supportPlayerId = supportId;
      TipsView.showAlert(this.supportText);
    }
    finalsRound.update();
  }

  /** Null: nobody has fought there yet. */
  protected setFinalsNodeRecordList(records: NodeRecords | null): void {
    if (!this.answered('getFinalsRecordList')) return;
    if (records) FinalsMatchCmd.start({ activityId: this.activityId, match: MatchRecords.ofNode(records) });
    else TipsView.showAlert('比賽尚未開始');
  }

  /** Null: there is none. */
  protected setOwnRecordList(records: OwnRecords | null): void {
    const isAwaited = this.answered('getMyFinals');
    const { data } = this;
    data.myMatches = MatchRecords.ofOwn(records?.recordList ?? [], data.ownSide);
    if (isAwaited) MyFinalsCmd.start({ activityId: this.activityId, tab: this.recordTab });
  }

  protected setInspireBuffList(list: InspireRecord[] | null): void {
    const opens = this.opensFor('getInspireList');
    const known = this.data.offlineInspireList;
    this.data.offlineInspireList = (list ?? []).map(({ type, finalsBuff = 0 }) => {
      const inspire = known.find(({ battleType }) => battleType === type) ?? new Inspire(type, finalsBuff);
      inspire.change({ inspireCount: finalsBuff });
      return inspire;
    });
    if (opens) FinalsInspireCmd.start({ activityId: this.activityId });
  }

  /** Team-mates inspire the same side. */
  protected setOfflineInspire({ type, finalsBuff = 0, byMate }: InspireRecord): void {
    const isOwn = !byMate && (this.isAsked('offlineInspire', type) || this.isAsked('onlineInspire', null));
    if (!byMate) {
      this.answered('offlineInspire', type);
      this.answered('onlineInspire');
    }
    const { offlineInspireList, finalsRound, ownId } = this.data;
    if (finalsRound?.left.data.id === ownId) finalsRound.setInspireCount(type, finalsBuff);
    const inspire = offlineInspireList.find(({ battleType }) => battleType === type);
    inspire?.change({ inspireCount: finalsBuff });
    if (!isOwn) return;
    this.notify('FINALS_INSPIRED');
    TipsView.showAlert('鼓舞成功');
  }

  /** Null: there was no run yet. */
  protected setWorshipData(best: WorshipPlayer[] | null): void {
    const { data } = this;
    data.top3List = numbered(best, 'worshipCount');
    data.worshipPlayer = data.top3List[0] ?? null;
    data.update();
    this.checkTipNum();
  }

  protected setWorshipSucc({ id, worshipCount, awards }: WorshipAnswer): void {
    this.answered('worship');
    const { data } = this;
    data.top3List = data.top3List.map((one) => (one.id === id ? { ...one, worshipCount } : one));
    data.update();
    this.checkTipNum();
    if (awards?.length) clock.once(null, GIFT_DELAY, this, this.showGift, [awards]);
  }

  /** After a game. How the match stands then, nobody tells unasked. When it is decided, only its winner has more to see there. */
  private goOn() {
    const { data, isLive } = this;
    const { finalsRound, finalsTree, ownId } = data;
    this.isLive = false;
    if (!finalsRound) return;
    const winnerId = finalsTree.search(finalsRound.data.index)?.winnerId;
    if (!isLive || !winnerId || (this.winnerStays && winnerId === ownId)) this.getFinalsRoundData();
    else {
      this.notify('FINALS_MATCH_OVER', data);
      this.openBattle();
    }
  }

  private showGift(awards: Goods[]) {
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
  }

  private buyCdCountConfirm(cd: Cd, targetId: number, count: number) {
    if (!GameUtil.checkItem(JADE, cd.getPriceByBuyCount(count), true, true)) return;
    this.awaitedTarget = targetId;
    this.rpcOnce(this.remote, 'buyAttackCount', [count], null);
  }

  /** The counter is the answer to a purchase. */
  private onAttacksChange() {
    this.checkTipNum();
    if (!this.isAsked('buyAttackCount', null)) return;
    this.answered('buyAttackCount');
    TipsView.showAlert('購買成功');
    const target = this.awaitedTarget;
    this.awaitedTarget = 0;
    if (target) this.challenge(target);
  }
}
