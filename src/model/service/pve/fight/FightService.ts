import { ClientConfig } from '@/conf/ClientConfig';
import { FightTypeTemplate } from '@/conf/fight/FightTypeTemplate';
import { FormationPosTemplate } from '@/conf/fight/FormationPosTemplate';
import { type Answers, Facade, Service } from '@/core/mvc';
import { AlertContext, AlertView, GuideView, TipsView } from '@/core/ui';
import { type Callback, clock, reportFault, runCallback } from '@/engine';
import { type FightAction, FightOp, type FightResultAction } from '@/model/meta/fight/FightAction';
import { type FightFormationRecord, SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import type { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import { type FightInit, FightRecord } from '@/model/meta/fight/FightRecord';
import type { FightTeamRecord } from '@/model/meta/fight/FightTeam';
import { HeroMoves } from '@/model/meta/fight/HeroMoves';
import { GameData } from '@/model/meta/GameData';
import { WarriorContext } from '@/model/meta/warrior/WarriorContext';
import { isPlaying, isStory } from '@/model/service/common/quests/isPlaying';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { DeliveryGiftService } from '@/model/service/common/shop/DeliveryGiftService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { FightCmd, FightFormationCmd } from '@/modules/fight/commands';
import { Console } from '@/utils/Console';
import { DateUtil } from '@/utils/DateUtil';
import { FightReplayService } from './FightReplayService';
import { fightTypes } from './fightTypes';
import { tellAfterFight } from './tellAfterFight';

interface ChargeAnswer {
  fightId: number;
  actionList?: FightAction[];
  nextFightTime: number;
  /** Nothing follows but the result. */
  finish: boolean;
}

export interface FormationAnswer {
  fightId: number;
  formation?: FightFormationRecord;
  /** Which of a side's teams has changed, from 0. */
  formationIndex?: number;
  fightTeam?: FightTeamRecord;
}

interface AwardAnswer {
  oldLevel: number;
  newLevel: number;
  oldLevelStrengthen?: number;
}

const AUTO_FIGHT = 'LOCAL_FIGHT_AUTO';
/** A fight that was asked for shows within this time (ms), as a rule. */
const ANSWER_TIME = 2000;
/** After so long without an answer the server is asked what has become of the fight, and after as long again there is none. */
const PATIENCE = 5000;

declare module '@/core/mvc' {
  interface Answers {
    1101: ChargeAnswer; // the actions that come next; the first ones once the line-up stands
    1102: FormationAnswer; // a side has changed its line-up
    1103: number; // the fight that was given up
    1104: { fightId: number; order: number[] };
    1105: { actionList?: FightAction[] }; // the result: the last of these actions has `op` 21
    1106: number; // the fight that ends at once
    1107: { fightId: number; text: string }; // the fight that was meant is over, and what the player reads of it
    1108: FightInit; // a fight begins
    1112: AwardAnswer; // the awards of a fight are paid
    1122: unknown; // for the debug log only
    2303: number[]; // the heroes of the line-up
  }
  interface Notifications {
    FIGHT_CHARGE: undefined;
    FIGHT_END: undefined;
    FIGHT_ENDED: undefined;
    FIGHT_ERROR: undefined;
    FIGHT_FORMATION_ORDER_UPDATE: number[];
    /** The side. */
    FIGHT_FORMATION_UPDATE: number;
    FIGHT_NOT_OPENED: FightRecord;
    FIGHT_QUICK_END: undefined;
    /** The player's teams have changed places here. The server may still say no. */
    FIGHT_TEAMS_MOVED: undefined;
    FORMATION_DEFAULT_CHANGE: undefined;
    LOCK_FIGHT_PVE_POINT: undefined;
  }
}

/** Every fight of the game, from the request to the awards. One shows at a time. */
export class FightService extends Service {
  private readonly fightStartHandlerMap = new Map<number, Callback>();
  private readonly fightEndHandlerMap = new Map<number, Callback>();
  private readonly fightGiveUpHandlerMap = new Map<number, Callback>();
  private readonly fightBeforeAwardHandlerMap = new Map<number, Callback>();

  /** The method that was asked for a fight, until the server has opened or refused it. */
  private requested: string | null = null;
  private requestTime = 0;
  /** A fight that a scene will show in a moment. The server's messages reach it already. */
  private announced: FightRecord | null = null;
  override onRegister() {
    super.onRegister();
    this.onRpc(1101, this.setFightCharge);
    this.onRpc(1102, this.setFormationUpdate);
    this.onRpc(1103, this.setFightGiveUp);
    this.onRpc(1104, this.setTeamOrderUpdate);
    this.onRpc(1105, this.setFightResult);
    this.onRpc(1106, this.setFightQuickEnd);
    this.onRpc(1107, this.setFightEnded);
    this.onRpc(1108, this.setFightInit);
    this.onRpc(1112, this.setFightAward);
    this.onRpc(1122, this.setLoginCheckRecord);
    this.onRpc(2303, this.refreshWarriorPos);

    this.onNotify('FIGHT_NOT_OPENED', ({ data }) => this.skipFight(data));
    this.onNotify('REQUEST_REFUSED', ({ data }) => this.onRefused(data));
    this.onNotify('RECONNECTED', this.onReconnected);
    this.onNotify('LOGOUT', this.leaveFight);
  }

  /** Another player comes. One who only comes back finds his fight as he left it. */
  override onUninitialize() {
    super.onUninitialize();
    if (!GameData.reconnect) this.leaveFight();
  }

  registerFightStart(type: number, handler: Callback): void {
    this.fightStartHandlerMap.set(type, handler);
  }

  /** Runs with the record when a fight of that kind has ended. */
  registerFightEnd(type: number, handler: Callback): void {
    this.fightEndHandlerMap.set(type, handler);
  }

  registerFightGiveUp(type: number, handler: Callback): void {
    this.fightGiveUpHandlerMap.set(type, handler);
  }

  registerFightBeforeAward(type: number, handler: Callback): void {
    this.fightBeforeAwardHandlerMap.set(type, handler);
  }

  /** Asks the server for a fight. Whether the player may have it, the caller has checked. */
  startFight({ type, params }: FightParamsContext): void {
    if (this.isTaken()) return;
    this.notify('LOCK_FIGHT_PVE_POINT');
    const request = fightTypes[type]?.start?.(params);
    if (!request || !Service.isConnected()) {
      this.startFailed();
      return;
    }
    const [remote, method, args] = request;
    this.requested = `${remote}.${method}`;
    this.requestTime = DateUtil.now();
    this.rpc(remote, method, args);
    clock.once(null, PATIENCE, this, this.askAfterStart);
  }

  /** Opens the fight that has begun on the server with an answer that never came, if there is one. */
  findFight(): void {
    if (!GameData.fightData.fight && !this.isFightComing()) this.rpc('fightRO', 'checkFightExist', [0, 0]);
  }

  /** A fight was asked for or is announced, and shows in a moment. */
  isFightComing(): boolean {
    return !!this.announced || (!!this.requested && DateUtil.now() < this.requestTime + ANSWER_TIME);
  }

  /** The server has answered with no fight: whoever has waited for one goes on without it. */
  startFailed(): void {
    this.requested = null;
    GameData.fightData.unLock();
    this.notify('FIGHT_ERROR');
  }

  /** Ends the pause between two waves, and only that one. */
  resumeFight(record: FightRecord): void {
    const { fightData } = GameData;
    if (fightData.fight !== record || !fightData.formationPause) return;
    fightData.formationPause = false;
    this.rpc('fightRO', 'startFight', [record.data.id]);
    this.notify('SHOW_FIGHT');
  }

  /** Takes a hero to another cell of the team, or off the field. */
  changePosition({ data }: FightRecord, teamIndex: number, templateId: number, pos: number): void {
    this.rpcLast('fightRO', 'changePosition', [data.id, teamIndex, templateId, pos], templateId);
  }

  /** Each team is named by the place that it had, from 1. */
  changeFormationOrder(record: FightRecord, order: number[]): void {
    const show = (places: readonly number[]) => {
      record.reorder(places);
      this.notify('FIGHT_TEAMS_MOVED');
    };
    this.rpcOrder({ remote: 'fightRO', method: 'changeFormationOrder', before: [record.data.id], show }, order);
  }

  get moves(): HeroMoves {
    const asked = this.getAsked('changePosition') as [number, number, number, number][];
    return new HeroMoves(asked.map(([, team, templateId, pos]) => ({ team, templateId, pos })));
  }

  /** A side has changed its line-up. The moves that have led there have their answer. */
  setFormationUpdate({ fightId, formation, formationIndex = 0, fightTeam }: FormationAnswer) {
    const record = this.getFight(fightId);
    if (!record) return;
    const side = formation ? record.getSide(formation.playerId) : 0;
    if (side === SIDE_ATTACKER && fightTeam && this.isAsked('changeFormationOrder', null)) {
      const team = record.attackerTeam!.orderAsHere(fightTeam);
      record.setFormation(side, team.formationList![0], team);
    } else if (side) record.setFormation(side, formationIndex > 0 ? null : formation!, fightTeam);
    if (side === SIDE_ATTACKER) this.endMoves(record);
    this.notify('FIGHT_FORMATION_UPDATE', side);
  }

  /** The player leaves the formation. The fight ends when the server says so. */
  fightGiveUp(record: FightRecord): void {
    record.giveUp = true;
    this.rpcOnce('fightRO', 'giveUp', [record.data.id]);
  }

  /** The server won't let it begin. The player leaves at once, whatever it says to that. */
  abandonFight(record: FightRecord): void {
    this.fightGiveUp(record);
    this.setFightGiveUp(record.data.id);
  }

  /** Shows the fight, unless another one shows. `loaded` is for the screen to call. */
  showFight(record: FightRecord, loaded: Callback = null): void {
    const { fightData } = GameData;
    this.forget(record);
    if (record.ended) return;
    if (!this.clearStage()) {
      // The scene that has made way for it comes back.
      this.call(this.fightGiveUpHandlerMap.get(record.type), record);
      return;
    }
    fightData.fight = record;
    record.loadHandler = loaded;
    const isOver = () => !fightData.fight && !this.isFightComing();
    if (!record.container) this.notify('STAGE_TAKEN', (command) => isOver() && (isStory(command) || !isPlaying()));
    this.openFightView(record);
  }

  /** Nobody will show the announced fight: it would have played inside a scene that the player has left. */
  forget(record: FightRecord | null): void {
    if (this.announced === record) this.announced = null;
  }

  openFightView(record: FightRecord): void {
    if (record.isArranging()) (fightTypes[record.type]?.formation ?? FightFormationCmd).start(record);
    else FightCmd.start(record);
  }

  /** Watches a fight once more. */
  setReviewData(data: FightInit, replay = false): void {
    const record = new FightRecord();
    record.setData(data, true);
    record.replay = data.replay ?? replay;
    record.endFightReplay = record.quickEndAble = record.autoFight = true;
    this.showFight(record);
  }

  /** The player has closed the result. */
  playEnd(record: FightRecord): void {
    if (this.getService(FightReplayService).replayFightExternal()) return;
    const { fightData, profile } = GameData;
    if (fightData.fight !== record || record.getFightAward) return;

    if (!record.review && !record.replay && record.hasAwards()) {
      this.call(this.fightBeforeAwardHandlerMap.get(record.type), record);
      record.getFightAward = true;
      this.askAward();
    } else this.fightEnd();

    const gifts = this.getService(DeliveryGiftService);
    if (record.isLost() && !DateUtil.isToday(fightData.lastLoseTime)) {
      fightData.lastLoseTime = DateUtil.now();
      gifts.checkDeliveryGift();
    }
    const tries = fightTypes[record.type]?.tries;
    if (tries && profile.getCd(tries).getValue() <= 0) gifts.checkDeliveryGift([record.defender.playerId]);
    fightData.unLock();
  }

  /** Closes the fight that shows, and lets everybody go on who has waited for its end. */
  fightEnd(checkDrama = true): void {
    const { fightData } = GameData;
    const record = fightData.fight;
    if (!record) return;
    this.exitFight();
    this.notify('FIGHT_END');

    const again = fightData.replayFight;
    if (again) {
      fightData.replayFight = null;
      this.setReviewData(again);
      return;
    }
    if (record.replay) return;
    this.callAll(this.fightEndHandlerMap, record);
    tellAfterFight(record, checkDrama);
  }

  /** No fight shows any more. */
  exitFight(): void {
    const { fightData } = GameData;
    this.forgetAsked('changePosition', 'changeFormationOrder', 'quickEnd');
    if (fightData.fight) fightData.fight.loadHandler = null;
    fightData.fight = null;
    fightData.formationPause = false;
  }

  private setFightInit(data: FightInit) {
    this.requested = null;
    if (!this.clearStage()) return;
    this.getService(QuestsPathService).stopPath();
    this.notify('LOCK_FIGHT_PVE_POINT');

    const record = new FightRecord();
    record.setData(data);
    this.call(this.fightStartHandlerMap.get(record.type), record);
    // A stored "no" is no wish to fight by hand: it is what the button leaves behind.
    record.autoFight =
      GameData.getLocalBoolean(GameData.profile.id + AUTO_FIGHT) || !record.getFightTypeTemplate().manualFight;

    const notice = fightTypes[record.type]?.announce;
    // Without its scene nobody would ever show it.
    if (notice && Facade.isHeard(notice)) {
      this.announced = record;
      this.notify(notice, record);
    } else this.showFight(record);
  }

  private setFightCharge({ fightId, actionList, nextFightTime = 0, finish = false }: ChargeAnswer) {
    const record = this.getFight(fightId);
    if (!record) return;
    record.nextFightTime = nextFightTime;
    record.finish = finish;
    record.addActions(actionList ?? []);
    this.notify('FIGHT_CHARGE');
    GuideView.check();
    // Nobody else asks for its result.
    if (finish && record.unseen) this.rpc('fightRO', 'checkFightResult', [fightId]);
  }

  private setFightResult({ actionList }: Answers[1105]) {
    const result = actionList?.at(-1);
    const record = result?.op === FightOp.RESULT ? this.getFight((result as FightResultAction).fightId) : null;
    // It was asked for until it came, so it may come again.
    if (!record || record.receiveResult) return;
    this.answered('quickEnd', record.data.id);
    record.addActions(actionList!);
    record.receiveResult = record.finish = true;
    // The news that it ends early may have got lost.
    if (record.skipAsked) record.quickEndMode = true;
    GuideView.check();
    if (record.unseen) this.playEnd(record);
  }

  private endMoves({ attacker, attackerTeam }: FightRecord) {
    const teams = attackerTeam?.formationList ?? [attacker];
    this.answeredUpTo('changePosition', ([, index, templateId, pos]) => {
      const warrior = teams[index as number]?.getWarriorByTemplateId(templateId as number);
      return (warrior?.pos ?? FormationPosTemplate.FORMATION_POS_NONE) === pos;
    });
  }

  /** The new order shows already. */
  private setTeamOrderUpdate({ fightId, order }: Answers[1104]) {
    this.answered('changeFormationOrder');
    if (this.getFight(fightId)) this.notify('FIGHT_FORMATION_ORDER_UPDATE', order);
  }

  /** The rest of the fight comes at once, and nobody wants to see it. */
  private setFightQuickEnd(fightId: number) {
    const record = this.getFight(fightId);
    if (!record) return;
    record.quickEnd = record.quickEndMode = true;
    this.notify('FIGHT_QUICK_END');
  }

  private setFightGiveUp(fightId: number) {
    this.answered('giveUp', fightId);
    const record = this.getFight(fightId);
    if (!record) return;
    record.ended = true;
    if (this.announced === record) this.announced = null;
    else this.exitFight();
    GameData.fightData.unLock();
    this.notify('FIGHT_ENDED');
    this.callAll(this.fightGiveUpHandlerMap, record);
  }

  /** The server has no such fight any more; without an id, it has refused to open one. */
  private setFightEnded({ fightId, text }: Answers[1107]) {
    TipsView.showAlert(text);
    if (fightId) this.setFightGiveUp(fightId);
    else this.startFailed();
  }

  /** The awards are in. If they have raised the protagonist's level, that is shown before the fight ends. */
  private setFightAward({ oldLevel, newLevel, oldLevelStrengthen = 0 }: AwardAnswer) {
    this.answered('fightAward');
    const { fightData, warriorData } = GameData;
    const record = fightData.fight;
    if (!record?.getFightAward) return;
    if (oldLevel === newLevel) {
      this.fightEnd();
      return;
    }
    // Another fight may show when the popup closes: a reconnect ends this one earlier.
    const end = () => {
      if (fightData.fight === record) this.fightEnd();
    };
    const major = warriorData.getMajorWarrior();
    warriorData.majorUpgradeContext = new WarriorContext(oldLevel, newLevel, major, oldLevelStrengthen, end);
    this.getService(WarriorService).checkShowLevelUpgrade();
  }

  private setLoginCheckRecord(data: unknown) {
    if (ClientConfig.debug) Console.debug(`1122 ${JSON.stringify(data)}`);
  }

  /** Who stands in the player's line-up. */
  private refreshWarriorPos(templateIds: number[] = []) {
    GameData.warriorData.setLineup(templateIds);
    this.notify('FORMATION_DEFAULT_CHANGE');
  }

  private onRefused({ object, method }: { object: string; method: string }) {
    // What went down with the connection is no refusal: it is asked for again once there is a new one.
    if (!Service.isConnected()) return;
    const call = `${object}.${method}`;
    const { fight } = GameData.fightData;
    if (call === this.requested || (call === 'fightRO.checkFightExist' && this.awaitsFight())) this.startFailed();
    else if (call === 'fightRO.fightAward' && fight?.getFightAward) this.fightEnd();
    // Its screen has closed, and it would stand in the way of every other fight.
    else if ((call === 'fightRO.giveUp' && fight?.giveUp) || (call === 'fightRO.quickEnd' && fight?.unseen)) {
      this.setFightGiveUp(fight.data.id);
    }
  }

  /** What was on its way when the connection was lost is asked for again. */
  private onReconnected() {
    const { fight } = GameData.fightData;
    if (fight?.getFightAward) this.askAward();
    else if (fight?.giveUp) this.fightGiveUp(fight);
    else if (fight?.unseen) this.skipFight(fight);
    else this.askAfterStart();
  }

  /** The answer opens the fight after all, or says that there is none. Silence says so, too. */
  private askAfterStart(hasAsked = false) {
    if (!this.awaitsFight() || !Service.isConnected() || GameData.reconnect) return;
    if (hasAsked) {
      this.startFailed();
      return;
    }
    this.rpc('fightRO', 'checkFightExist', [0, 0]);
    clock.once(null, PATIENCE, this, this.askAfterStart, [true]);
  }

  /**
   * The server knows one fight of the player's, and forgets it for the next. So a second tap asks for none, neither before the
   * answer nor while the scene fades out or the screen of the first is loaded, or that one would be over when it begins. What is
   * given up may be followed, and what the idle scene fights by itself gives way.
   */
  private isTaken(): boolean {
    const { announced } = this;
    const { fight } = GameData.fightData;
    const isAsked = !!this.requested && DateUtil.now() < this.requestTime + 2 * PATIENCE;
    const isComing = !!announced && !!fightTypes[announced.type]?.start;
    return isAsked || isComing || (!!fight && !fight.container && !fight.giveUp);
  }

  private awaitsFight(): boolean {
    return !!this.requested && !GameData.fightData.fight;
  }

  private askAward() {
    if (Service.isConnected()) this.rpcOnce('fightRO', 'fightAward', [], null);
  }

  /** No screen has taken the fight: one that has not begun is given up, the others are over once they are decided. */
  private skipFight(record: FightRecord) {
    const { fightData } = GameData;
    if (fightData.fight !== record) return;
    // It shows, and only its formation between two waves doesn't: the next wave begins at once.
    if (fightData.formationPause) this.resumeFight(record);
    else if (record.isArranging()) this.fightGiveUp(record);
    else if (record.receiveResult) this.playEnd(record);
    else {
      record.unseen = true;
      this.rpcOnce('fightRO', 'quickEnd', [record.data.id]);
      // It may have been decided before, and that word is lost: then there is nothing left to end.
      this.rpc('fightRO', 'checkFightResult', [record.data.id]);
    }
  }

  private leaveFight() {
    const { fightData } = GameData;
    const shown = fightData.fight;
    if (this.announced) this.announced.ended = true;
    this.requested = this.announced = null;
    fightData.replayFight = null;
    this.exitFight();
    fightData.unLock();
    if (shown) this.notify('FIGHT_END');
  }

  private getFight(id: number): FightRecord | null {
    return [GameData.fightData.fight, this.announced].find((record) => record?.data.id === id) ?? null;
  }

  /** False when a fight shows already, so no other one can. */
  private clearStage(): boolean {
    this.leaveSceneFight();
    if (!GameData.fightData.fight) return true;
    if (ClientConfig.debug) {
      AlertView.alert(new AlertContext('Debug：前一场战斗未结束，不应该出现此情况，请检查业务逻辑！'));
    }
    return false;
  }

  /** One that plays by itself inside a scene gives way to what the player begins. The server keeps what it has brought. */
  leaveSceneFight(): void {
    const { fight } = GameData.fightData;
    if (!fight?.container) return;
    this.exitFight();
    this.notify('FIGHT_END');
    this.callAll(this.fightEndHandlerMap, fight);
  }

  private callAll(handlers: Map<number, Callback>, record: FightRecord) {
    this.call(handlers.get(record.type), record);
    this.call(handlers.get(FightTypeTemplate.FIGHT_TYPE_ALL), record);
  }

  /** One callback that fails must not keep the next one, or the fight, from its end. */
  private call(handler: Callback, record: FightRecord) {
    try {
      runCallback(handler, record);
    } catch (fault) {
      reportFault(fault, `a callback of fight type ${record.type}`);
    }
  }
}
