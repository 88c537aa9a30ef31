import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, Facade } from '@/core/mvc';
import { AlertContext, AlertView, AwardResultView } from '@/core/ui';
import type { AreaActivity } from '@/model/meta/activity/AreaActivity';
import type { FightFormationRecord } from '@/model/meta/fight/FightFormation';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import type { FightInit } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { CHALLENGE_STAGE, type ChallengeMember, type PreliminaryRecord } from '@/model/meta/tournament/BattleData';
import type { FinalsMatch } from '@/model/meta/tournament/FinalsNode';
import type { NodeRecords, OwnRecords } from '@/model/meta/tournament/FinalsRecords';
import type { FinalsRoundRecord } from '@/model/meta/tournament/FinalsRound';
import type { FinalsTreeRecord } from '@/model/meta/tournament/FinalsTree';
import type { ScoreMember, WorshipPlayer } from '@/model/meta/tournament/TournamentData';
import { AreaBattleCmd, AreaBattlePreCmd, AreaBattleSupportRankCmd } from '@/modules/activity/commands';
import { CallLater } from '@/utils/CallLater';
import { FightService } from '../../pve/fight/FightService';
import {
  type GuessAnswer,
  type InspireRecord,
  type Standing,
  type SupportAnswer,
  TournamentService,
  type WorshipAnswer,
} from './TournamentService';

const PROMPT = 2001;
/** In `GameData.promptFlag`. */
const PROMPT_BIT = 1;
const PRELIMINARY_FIGHT = 15;
/** At these there is something to do, or to see. */
const PROMPTED_STAGES = [CHALLENGE_STAGE, 5];
const SILENCE = 'TIPTIME_AREA_BATTLE_RANK';

declare module '@/core/mvc' {
  interface Answers {
    21001: Standing & {
      challengeList: ChallengeMember[] | null;
      scoreList: ScoreMember[] | null;
      battleAwardPre?: number[];
      recordList: PreliminaryRecord[] | null;
    };
    21003: ScoreMember[];
    21004: ChallengeMember[]; // after a fight
    21006: Standing;
    21007: PreliminaryRecord[];
    21008: FinalsTreeRecord; // the finals, for who opens them
    21020: number; // the round whose game begins
    21021: number; // the next phase
    21022: FinalsMatch[];
    21023: FightInit; // the game that ends the round
    21025: OwnRecords | null;
    21026: InspireRecord[] | null;
    21027: InspireRecord; // has been bought
    21029: SupportAnswer;
    21030: NodeRecords | null;
    21031: FightFormationRecord | null; // a side has changed its line-up
    21032: FinalsRoundRecord | null;
    21034: GuessAnswer; // the finalists, before the bracket that names them
    21036: number; // the score award that was received
    21040: GuessAnswer;
    21041: GuessAnswer;
    21042: ChallengeMember[]; // other opponents, as the player has wished
    21043: FinalsTreeRecord;
    21044: ScoreMember[]; // somebody has moved the player's place
    21045: ChallengeMember[]; // the opponents of a new day
    21046: null; // the player was overtaken
    21047: WorshipAnswer;
    21048: WorshipPlayer[];
  }
  interface Notifications {
    AREA_BATTLE_RECORD_LIST: undefined;
    AREA_BATTLE_REFRESH_AWARD_RED: undefined;
    /** The player wants to go there, by any of its buttons. */
    OPEN_AREA_BATTLE: undefined;
    /** The hub shows what belongs to the stage. */
    AREA_BATTLE_REFRESH_VIEW: undefined;
    BATTLE_CHAMPION_UPDATE: undefined;
  }
}

/** The area battle: five days of challenges across the servers, then the finals of the best 32. */
export class BattleService extends TournamentService {
  readonly activityId = AreaActivityId.AREA_BATTLE;
  readonly data = GameData.battleData;
  readonly championNotice = 'BATTLE_CHAMPION_UPDATE';
  readonly guessStage = 3;
  readonly endedStage = 6;
  readonly worshipCounter = CounterId.AREA_BATTLE_WORSHIPS;
  protected readonly remote = 'battleRO';
  protected override readonly supportText = '支持成功';
  protected readonly attackCounter = CounterId.AREA_BATTLE;

  override onRegister() {
    super.onRegister();
    this.onRpc(21001, this.setBattlePreliminaryInfo);
    this.onRpc(21003, this.setRankListUpdate);
    this.onRpc(21004, this.setUpdateChallengeList);
    this.onRpc(21006, this.setBattlePlayerUpdate);
    this.onRpc(21007, this.setBattleRecordUpdate);
    this.onRpc(21008, this.setFinalsTree);
    this.onRpc(21020, this.setFinalsRoundEnd);
    this.onRpc(21021, this.setRoundStatus);
    this.onRpc(21022, this.setNodeData);
    this.onRpc(21023, this.setFinalsRecord);
    this.onRpc(21025, this.setOwnRecordList);
    this.onRpc(21026, this.setInspireBuffList);
    this.onRpc(21027, this.setOfflineInspire);
    this.onRpc(21029, this.setFinalsSupport);
    this.onRpc(21030, this.setFinalsNodeRecordList);
    this.onRpc(21031, this.setFinalsChangeFormationSuccess);
    this.onRpc(21032, this.setFinalsRound);
    this.onRpc(21034, this.setSupportRankList);
    this.onRpc(21036, this.setPreliminaryAwardReceived);
    this.onRpc(21040, this.setGuessChampionRankList);
    this.onRpc(21041, this.setGuessChampionUpdate);
    this.onRpc(21042, this.setRefreshChallengeList);
    this.onRpc(21043, this.setTree);
    this.onRpc(21044, this.setRankListUpdate);
    this.onRpc(21045, this.setUpdateChallengeList);
    this.onRpc(21046, this.setBattlePrompt);
    this.onRpc(21047, this.setWorshipSucc);
    this.onRpc(21048, this.setWorshipData);
    this.getService(FightService).registerFightStart(PRELIMINARY_FIGHT, () => this.checkBattleTipNum());
    this.onNotify('OPEN_AREA_BATTLE', this.openBattle);
    this.onNotify('PVE_RECONNECTED', this.checkPrompt);
    this.onNotify('AREA_ACTIVITY_STAGE_CHANGE', ({ data }) => this.activityStageUpdate(data));
    this.onFeatureOpen(FeatureId.AREA_BATTLE, this.checkBattlePrompt);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.promptFlag.onFlagChange(this, this.checkBattlePrompt);
    GameData.globalInfo.onUpdate(this, this.checkBattlePrompt);
    this.checkPrompt();
    this.checkBattle();
    this.loginGetWorshipData();
    this.checkBattleTipNum();
  }

  /** Opens the hub, or between two runs the screen that waits for the next. */
  openBattle(): void {
    if (!GameUtil.checkAreaServer()) return;
    if (this.stage) this.getBattleInfo();
    else AreaBattlePreCmd.start();
  }

  /** The answer opens the hub, unless it is only wanted for a screen that is open. */
  getBattleInfo(opens = true): void {
    this.rpcToOpen(this.remote, 'getBattleInfo', [], opens);
  }

  challenge(targetId: number): void {
    this.getService(FightService).startFight(new FightParamsContext(PRELIMINARY_FIGHT, { targetId }));
  }

  refreshChallengeList(): void {
    this.rpcStep(this.remote, 'refreshChallengeList', [], null);
  }

  receivePreAward(id: number): void {
    this.rpcOnce(this.remote, 'receivePreAward', [id]);
  }

  checkBattleTipNum(): void {
    CallLater.add(this, this.doCheckBattleTipNum);
  }

  checkBattlePrompt(): void {
    CallLater.add(this, this.doCheckBattlePrompt);
  }

  alertTip(): void {
    const question = new AlertContext(
      '您的初賽排名已發生變化，是否前往挑戰？',
      (silence: boolean) => this.battlePrompt(true, silence),
      (silence: boolean) => this.battlePrompt(false, silence),
      'center',
    );
    question.title = '品劍大會排名提示';
    question.yesLabel = '前往';
    question.check = question.singleton = true;
    question.checkText = '今日登入期間不再提示';
    question.until = () => !this.data.areChallengesOn;
    AlertView.confirm(question);
  }

  protected checkTipNum(): void {
    this.checkBattleTipNum();
  }

  protected openGuessList(): void {
    AreaBattleSupportRankCmd.start();
  }

  private battlePrompt(goes: boolean, silence: boolean) {
    if (silence) GameData.setLocalTipTime(SILENCE);
    if (goes) this.openBattle();
  }

  /** Nothing of an earlier run stays, also when that ended while the player was away. */
  private checkBattle() {
    const { activity, data } = this;
    if (!activity || activity.runCount === data.runCount) return;
    data.runCount = activity.runCount;
    data.renewFinals();
  }

  private activityStageUpdate(activity: AreaActivity) {
    if (activity !== this.activity) return;
    if (!activity.isRunning()) {
      this.data.renewPreliminaries();
      this.data.renewFinals();
    }
    this.checkBattle();
    this.loginGetWorshipData();
    this.checkPrompt();
    this.checkBattleTipNum();
  }

  private checkPrompt() {
    if (GameData.pveData.isReconnect) return;
    GameData.promptFlag.setFlag(PROMPT_BIT, PROMPTED_STAGES.includes(this.stage));
  }

  private doCheckBattlePrompt() {
    const { featureData, globalInfo, promptData, promptFlag } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.AREA_BATTLE) || !globalInfo.areaOnline) return;
    if (promptFlag.hasFlag(PROMPT_BIT)) promptData.addPrompt(PROMPT, () => this.openBattle());
    else promptData.hidePrompt(PROMPT);
  }

  private doCheckBattleTipNum() {
    const { data } = this;
    data.redAwardTip =
      data.areChallengesOn &&
      GameConfig.getSheetList('battlePreAward', 'id').some(
        ({ id, score }) => data.myBattlePreScore >= score && !data.battleAwardPre.includes(id),
      );
    const canChallenge = data.areChallengesOn && GameData.profile.getCd(this.attackCounter).getValue() > 0;
    this.notify('AREA_BATTLE_REFRESH_AWARD_RED');
    const reasons = [data.redAwardTip, canChallenge, this.canWorship];
    GameData.featureData.getFeature(FeatureId.AREA_BATTLE).setTipNum(reasons.filter(Boolean).length);
  }

  private setBattlePreliminaryInfo(info: Answers[21001]) {
    const { data } = this;
    const { rank = 0, score = 0, battleAwardPre = [] } = info;
    data.setData({ myBattlePreRank: rank, myBattlePreScore: score, battleAwardPre });
    data.setChallengeMemberList(info.challengeList);
    data.setScoreMemberList(info.scoreList);
    this.setBattleRecordUpdate(info.recordList);
    this.showBattle();
  }

  private setFinalsTree(tree: FinalsTreeRecord) {
    this.setTree(tree);
    this.showBattle();
  }

  private showBattle() {
    this.notify('AREA_BATTLE_REFRESH_VIEW');
    if (this.opensFor('getBattleInfo')) AreaBattleCmd.start();
    this.data.update();
    this.checkBattleTipNum();
  }

  private setUpdateChallengeList(list: ChallengeMember[]) {
    this.data.setChallengeMemberList(list);
    this.data.update();
  }

  private setRefreshChallengeList(list: ChallengeMember[]) {
    this.answered('refreshChallengeList');
    this.setUpdateChallengeList(list);
  }

  private setBattlePlayerUpdate({ rank = 0, score = 0 }: Standing) {
    this.data.change({ myBattlePreRank: rank, myBattlePreScore: score });
    this.checkBattleTipNum();
  }

  private setBattleRecordUpdate(list: PreliminaryRecord[] | null) {
    this.data.setRecordList(list);
    this.notify('AREA_BATTLE_RECORD_LIST');
  }

  private setPreliminaryAwardReceived(id: number) {
    this.answered('receivePreAward', id);
    const { data } = this;
    if (!data.battleAwardPre.includes(id)) data.battleAwardPre = [...data.battleAwardPre, id];
    data.update();
    this.checkBattleTipNum();
    const awards = GameConfig.getBattlePreAwardTemplate(id)?.awardItems ?? [];
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
  }

  /** He sees it in the hub, and nobody asks him in a fight. */
  private setBattlePrompt() {
    const isBusy = Facade.isHeard('AREA_BATTLE_REFRESH_VIEW') || !!GameData.fightData.fight;
    if (!isBusy && this.data.areChallengesOn && GameData.checkLocalTipTime(SILENCE)) this.alertTip();
  }
}
