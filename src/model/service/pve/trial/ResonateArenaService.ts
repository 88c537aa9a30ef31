import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { Service } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import { SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { FightTeam, type FightTeamRecord } from '@/model/meta/fight/FightTeam';
import { GameData } from '@/model/meta/GameData';
import type { ResonateArenaAward } from '@/model/meta/trial/ResonateArenaData';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { FightService } from '../fight/FightService';

const RESONANCE_FIGHT = 35;
/** The player has been there today. */
export const SEEN = 'LOCAL_RESONATR_ARENA_TIP';

interface TowerAnswer {
  currentPointId: number;
  resonateArenaAwardList: ResonateArenaAward[];
}

declare module '@/core/mvc' {
  interface Answers {
    44801: TowerAnswer;
    44802: FightTeamRecord;
    44803: FightTeamRecord; // the teams, as they were saved
    44804: TowerAnswer; // a point was won
    44805: TowerAnswer & { templateId: number }; // the award of a floor was taken
  }
  interface Notifications {
    RESONATE_ARENA_LOAD_DATA_SUCC: undefined;
    RESONATE_ARENA_FIGHT_WIN: undefined;
    RESONATE_ARENA_FLOOR_REFRESH: undefined;
    RESONATE_ARENA_FLOOR_AWARD_RECEIVE: undefined;
    RESONATE_ARENA_GET_FORMATION: undefined;
    RESONATE_ARENA_SYNC_FORMATION: undefined;
  }
}

/** The tower 登仙臺: floors of points, which two teams have to win one after another. */
export class ResonateArenaService extends Service {
  /** On which the player was when the fight began. */
  private floorBefore = 0;

  override onRegister() {
    super.onRegister();
    this.onRpc(44801, this.setResonateArena);
    this.onRpc(44802, this.setFormation);
    this.onRpc(44803, this.syncedFormation);
    this.onRpc(44804, this.setData);
    this.onRpc(44805, this.setFloorAward);
    const fights = this.getService(FightService);
    fights.registerFightStart(RESONANCE_FIGHT, () => this.fightStart());
    fights.registerFightEnd(RESONANCE_FIGHT, (record: FightRecord) => this.fightEnd(record));
  }

  override onInitialize() {
    super.onInitialize();
    DateUtil.onDaily(this, this.checkTipNum);
    this.checkTipNum();
  }

  getResonateArena(): void {
    this.rpc('resonateArenaRO', 'getResonateArena');
  }

  getResonateArenaFormation(): void {
    this.rpc('resonateArenaRO', 'getFormation');
  }

  /** Both teams in one text: nine templates each. */
  syncFormation(formationList: string): void {
    this.rpcLast('resonateArenaRO', 'syncFormation', [formationList], null);
  }

  get isSaving(): boolean {
    return this.isAsked('syncFormation', null);
  }

  attackResonateArena(templateId: number): void {
    this.getService(FightService).startFight(new FightParamsContext(RESONANCE_FIGHT, { templateId }));
  }

  receiveResonateArenaFloorAward(templateId: number): void {
    this.rpcOnce('resonateArenaRO', 'receiveFloorAward', [templateId]);
  }

  checkTipNum(): void {
    CallLater.add(this, this.doCheckTipNum);
  }

  private setResonateArena(answer: TowerAnswer) {
    this.setData(answer);
    this.notify('RESONATE_ARENA_LOAD_DATA_SUCC');
  }

  /** After a victory the tower shows it only when the player has seen the fight. */
  private setData(answer: TowerAnswer) {
    GameData.resonateArenaData.setData(answer);
    this.checkTipNum();
  }

  private setFormation(team: FightTeamRecord) {
    const { resonateArenaData } = GameData;
    resonateArenaData.fightTeam ??= new FightTeam();
    resonateArenaData.fightTeam.setData(team, SIDE_ATTACKER);
    this.notify('RESONATE_ARENA_GET_FORMATION');
  }

  private syncedFormation(team: FightTeamRecord) {
    const { fightTeam } = GameData.resonateArenaData;
    fightTeam?.setData(team, SIDE_ATTACKER);
    this.answeredUpTo('syncFormation', ([text]) => !!fightTeam?.standsSo(text));
    this.notify('RESONATE_ARENA_SYNC_FORMATION');
  }

  private setFloorAward({ templateId, ...answer }: TowerAnswer & { templateId: number }) {
    this.answered('receiveFloorAward', templateId);
    this.setData(answer);
    this.notify('RESONATE_ARENA_FLOOR_AWARD_RECEIVE');
    const awards = GameConfig.getResonatePointFloorTemplate(templateId)?.awards ?? [];
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
  }

  private fightStart() {
    this.floorBefore = GameData.resonateArenaData.getCurrentFloor();
  }

  private fightEnd(record: FightRecord) {
    if (!record.isWin()) return;
    this.notify('RESONATE_ARENA_FIGHT_WIN');
    const isNewFloor = GameData.resonateArenaData.getCurrentFloor() !== this.floorBefore;
    if (isNewFloor) this.notify('RESONATE_ARENA_FLOOR_REFRESH');
  }

  private doCheckTipNum() {
    const { resonateArenaData, featureData } = GameData;
    const invites = resonateArenaData.hasPointLeft && GameData.checkLocalTipTime(SEEN);
    const due = resonateArenaData.getPointAwardCountUnreceived();
    featureData.getFeature(FeatureId.RESONANCE_ARENA).setTipNum(due + (invites ? 1 : 0));
  }
}
