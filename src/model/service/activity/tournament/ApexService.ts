import { AreaActivityId } from '@/conf/activity/ActivityId';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, Hub } from '@/core/mvc';
import { AlertContext, AlertView, AwardResultView, type Goods } from '@/core/ui';
import type { FightFormationRecord } from '@/model/meta/fight/FightFormation';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import type { FightInit } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { ApexDayRecord, ApexPreRecord } from '@/model/meta/tournament/ApexData';
import type { ApexTeamRecord } from '@/model/meta/tournament/ApexTeam';
import {
  type ApexWarrior,
  EQUIP,
  LEVEL,
  type PartnerRecord,
  STAR,
  TALENT,
  WEAPON,
} from '@/model/meta/tournament/ApexWarrior';
import type { FinalsMatch } from '@/model/meta/tournament/FinalsNode';
import type { NodeRecords, OwnRecords } from '@/model/meta/tournament/FinalsRecords';
import type { FinalsRoundRecord } from '@/model/meta/tournament/FinalsRound';
import type { FinalsTreeRecord } from '@/model/meta/tournament/FinalsTree';
import type { DuelRecord, PreTarget } from '@/model/meta/tournament/PartnerData';
import type { ScoreMember, WorshipPlayer } from '@/model/meta/tournament/TournamentData';
import { afterBanner } from '@/model/service/common/quests/stage';
import { ApexBattleCmd, ApexMatchCmd, ApexSupportRankCmd } from '@/modules/activity/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { FightService } from '../../pve/fight/FightService';
import { ApexTeamService } from './ApexTeamService';
import { PartnerService, type PlacedPartner } from './PartnerService';
import type { GuessAnswer, InspireRecord, Standing, SupportAnswer, WorshipAnswer } from './TournamentService';

const DAY_AWARDS = 3102005;
const PRELIMINARY_FIGHT = 42;
const PROMPT = 2008;
/** What a team begins with. */
const FIRST_AWARDS = 7454;
/** The server takes it for all days that wait. */
const ALL_DAYS = 0;

const [ENROLMENT, TRAINING, FIGHTING, GUESSES, LAST_FINALS] = [1, 3, 4, 5, 7];
/** By the rows of the awards. */
const ROUNDS = ['16強', '8強', '4強', '2強', '決'];

declare module '@/core/mvc' {
  interface Answers {
    21520: PartnerRecord; // recruited
    21521: PartnerRecord; // somebody else has changed him
    21522: PartnerRecord; // one step further
    21523: PartnerRecord;
    21524: PartnerRecord;
    21525: PartnerRecord;
    21526: PartnerRecord;
    21527: PlacedPartner[] | null;
    21528: PartnerRecord; // the partner with the chain skill that was chosen
    /** The preliminaries. */
    21530: Standing & {
      /** The best of this run. */
      maxScore?: number;
      team: ApexTeamRecord | null;
      recordList: DuelRecord[];
      warriorVOList: PartnerRecord[];
      dayRecordList: ApexDayRecord[];
      awardTimeList: number[];
      apexPreAwardIds: number[];
      openView: boolean;
    };
    21531: Standing & { preRecordVO?: ApexDayRecord };
    21532: PreTarget;
    21533: null; // nobody was found
    21534: number[]; // the days that are paid now
    21535: number; // the tier that is
    21536: null; // the first awards wait
    21537: DuelRecord[];
    21538: ScoreMember[];
    /** The finals; for who takes part, with his team. */
    21540: FinalsTreeRecord & { team?: ApexTeamRecord; warriorVOList?: PartnerRecord[] };
    21541: FinalsTreeRecord;
    21542: FinalsMatch[];
    21543: GuessAnswer; // the finalists, before the bracket that names them
    21544: GuessAnswer;
    21545: GuessAnswer;
    21546: WorshipPlayer[];
    21547: WorshipAnswer;
    21549: number[]; // the rounds that the team has reached
    21550: NodeRecords | null;
    21551: OwnRecords | null;
    21552: InspireRecord[] | null;
    21553: InspireRecord; // has been bought
    21554: FinalsRoundRecord | null;
    21555: FightInit; // the game that ends the round
    21556: number; // the round whose game begins
    21557: number; // the next phase
    21558: SupportAnswer;
    21559: FightFormationRecord | null; // a side has changed its line-up
  }
  interface Notifications {
    /** The hub shows what belongs to the stage. */
    APEX_BATTLE_VIE_REFRESH: undefined;
    APEX_CHAMPION_UPDATE: undefined;
    APEX_EQUIP_CHAIN_SKILL_ACTIVATE: undefined;
    APEX_FORMATION_SAVE_SUCC: undefined;
    APEX_RECORD_LIST: undefined;
    APEX_SCORE_REFRESH: undefined;
    APEX_WARRIOR_RECRUIT: ApexWarrior;
    /** A partner was raised. True: he has reached a new activation. */
    APEX_WARRIOR_UP_CHAIN_REFRESH: boolean;
    /** The player wants to go there, by any of its buttons. */
    OPEN_APEX_BATTLE: undefined;
  }
}

/** The apex tournament: a team trains its partners by turns with the days on which it fights, and the best 32 go on. */
export class ApexService extends PartnerService {
  readonly activityId = AreaActivityId.APEX;
  readonly data = GameData.apexData;
  readonly championNotice = 'APEX_CHAMPION_UPDATE';
  readonly guessStage = GUESSES;
  readonly endedStage = 8;
  readonly worshipCounter = CounterId.APEX_WORSHIPS;
  readonly notices = {
    recruited: 'APEX_WARRIOR_RECRUIT',
    raised: 'APEX_WARRIOR_UP_CHAIN_REFRESH',
    placed: 'APEX_FORMATION_SAVE_SUCC',
    chainChosen: 'APEX_EQUIP_CHAIN_SKILL_ACTIVATE',
  } as const;
  protected readonly remote = 'apexRO';
  protected readonly attackCounter = CounterId.APEX;
  readonly hub = new Hub('APEX_BATTLE_VIE_REFRESH', () => ApexBattleCmd.start());
  /** The team goes back to its hub after each match. */
  protected override readonly winnerStays = false;

  override onRegister() {
    super.onRegister();
    this.onRpc(21520, this.setWarriorRecruit);
    this.onRpc(21521, this.setWarriorUpdate);
    this.onRpc(21522, (record) => this.setUpgraded(LEVEL, record));
    this.onRpc(21523, (record) => this.setUpgraded(TALENT, record));
    this.onRpc(21524, (record) => this.setUpgraded(STAR, record));
    this.onRpc(21525, (record) => this.setUpgraded(EQUIP, record));
    this.onRpc(21526, (record) => this.setUpgraded(WEAPON, record));
    this.onRpc(21527, this.setFormationUpdate);
    this.onRpc(21528, this.setSelectEquipChainSkill);
    this.onRpc(21530, this.setPreInfo);
    this.onRpc(21531, this.setApexPlayerUpdate);
    this.onRpc(21532, this.setPreTarget);
    this.onRpc(21533, this.setPreTarget);
    this.onRpc(21534, this.setPreDayAward);
    this.onRpc(21535, this.setReceivePreAward);
    this.onRpc(21536, this.setInitAward);
    this.onRpc(21537, this.setApexRecordUpdate);
    this.onRpc(21538, this.setRankListUpdate);
    this.onRpc(21540, this.setFinalsTree);
    this.onRpc(21541, this.setTree);
    this.onRpc(21542, this.setNodeData);
    this.onRpc(21543, this.setSupportRankList);
    this.onRpc(21544, this.setGuessChampionUpdate);
    this.onRpc(21545, this.setGuessChampionRankList);
    this.onRpc(21546, this.setWorshipData);
    this.onRpc(21547, this.setWorshipSucc);
    this.onRpc(21549, this.setFinalsWinAward);
    this.onRpc(21550, this.setFinalsNodeRecordList);
    this.onRpc(21551, this.setOwnRecordList);
    this.onRpc(21552, this.setInspireBuffList);
    this.onRpc(21553, this.setOfflineInspire);
    this.onRpc(21554, this.setFinalsRound);
    this.onRpc(21555, this.setFinalsRecord);
    this.onRpc(21556, this.setFinalsRoundEnd);
    this.onRpc(21557, this.setRoundStatus);
    this.onRpc(21558, this.setFinalsSupport);
    this.onRpc(21559, this.setFinalsChangeFormationSuccess);
    this.onNotify('OPEN_APEX_BATTLE', this.openBattle);
    this.onFeatureOpen(FeatureId.APEX, this.checkActivity);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.globalInfo.onUpdate(this, this.checkOwnPrompt);
    DateUtil.onDaily(this, this.checkApexPrompt);
  }

  openBattle(): void {
    if (!GameUtil.checkAreaServer()) return;
    this.hub.toFront();
    this.getApexInfo();
  }

  /** Without `open`, only for what the red dots need. */
  getApexInfo(open = true): void {
    this.rpcToOpen(this.remote, 'getApexInfo', [open], open);
  }

  protected checkActivity(): void {
    if (this.stage && GameData.featureData.isFeatureOpen(FeatureId.APEX)) this.getApexInfo(false);
    this.checkApexPrompt();
    this.checkApexTip();
  }

  checkApexTip(): void {
    CallLater.add(this, this.doCheckApexTip);
  }

  checkApexPrompt(): void {
    CallLater.add(this, this.doCheckApexPrompt);
  }

  /** The answer fills the rank of the teams. */
  getApexPreRank(): void {
    this.rpc(this.remote, 'getApexPreRank');
  }

  /** Takes what a day has brought; without one, what all days have that are over. */
  receiveDayPreAward(dayTime = ALL_DAYS): void {
    this.rpcOnce(this.remote, 'receiveDayPreAward', [dayTime]);
  }

  /** Takes the awards of a tier. */
  receivePreAward(id: number): void {
    if (this.isPreliminary) this.rpcOnce(this.remote, 'receiveStagePreAward', [id]);
  }

  /** Nothing but the goods comes back. */
  receiveInitAward(id: number): void {
    this.rpc(this.remote, 'receiveInitAward', [id]);
  }

  getUnpaidDays(): ApexPreRecord[] {
    const { dayRecordList, receiveTimeList } = this.data;
    return dayRecordList.filter(({ dayTime, awardList }) => awardList.length > 0 && !receiveTimeList.includes(dayTime));
  }

  /** Those that are over. */
  getOpenDays(): ApexPreRecord[] {
    return this.getUnpaidDays().filter(({ dayTime }) => !DateUtil.isToday(dayTime));
  }

  /** Whoever was in the hub today needs no prompt. */
  get dayTipKey(): string {
    return `${GameData.profile.id}TIPTIME_APEX_BATTLE`;
  }

  get isPreliminary(): boolean {
    return this.stage === TRAINING || this.stage === FIGHTING;
  }

  /** The captain may enrol his team as soon as it is whole. */
  get canApply(): boolean {
    const { myTeam, apexApply } = this.data;
    return this.stage === ENROLMENT && !apexApply && !!myTeam?.isLed && myTeam.isFull;
  }

  protected get canGrow(): boolean {
    return this.data.apexApply && this.isPreliminary;
  }

  protected checkTipNum(): void {
    this.checkApexTip();
  }

  initPreFight(): void {
    this.getService(FightService).startFight(new FightParamsContext(PRELIMINARY_FIGHT));
  }

  protected openMatch(): void {
    ApexMatchCmd.start();
  }

  protected openGuessList(): void {
    ApexSupportRankCmd.start();
  }

  private get teams() {
    return this.getService(ApexTeamService);
  }

  protected override onStageChange(): void {
    super.onStageChange();
    this.teams.teamChanged();
  }

  private setPreInfo(info: Answers[21530]) {
    const { activity, data } = this;
    const { rank = 0, score = 0, awardTimeList: receiveTimeList = [], apexPreAwardIds = [] } = info;
    const maxScore = info.maxScore ?? Math.max(data.maxScore, score);
    data.setData({ myInfo: { rank, score }, maxScore, receiveTimeList, apexPreAwardIds });
    data.setDayRecordList(info.dayRecordList);
    if (info.team) this.teams.takeTeam(info.team);
    else data.myTeam = null;
    // Only teams that take part are left then, and their own news may not have come.
    if (this.stage > ENROLMENT) data.apexApply = !!info.team;
    this.setApexRecordUpdate(info.recordList);
    this.setWarriorList(info.warriorVOList);
    if (activity) activity.statusPre = false;
    this.refresh(info.openView);
  }

  private refresh(opens = false): void {
    this.hub.show(opens && this.answered('getApexInfo'));
    this.checkApexTip();
    this.checkApexPrompt();
  }

  private setApexPlayerUpdate({ rank = 0, score = 0, preRecordVO }: Answers[21531]) {
    const { data } = this;
    data.myInfo = { rank, score };
    data.maxScore = Math.max(data.maxScore, score);
    if (preRecordVO) data.setDayRecordList([preRecordVO], false);
    data.update();
    this.checkApexTip();
    this.notify('APEX_SCORE_REFRESH');
  }

  private setApexRecordUpdate(list: DuelRecord[]) {
    this.data.setRecordList(list);
    this.notify('APEX_RECORD_LIST');
  }

  private setInitAward() {
    const awards = ConstantTemplate.getAwardItemList(FIRST_AWARDS);
    this.giveAwards('初賽已開啟，快領取初始資源吧！', awards);
  }

  private setFinalsWinAward(ids: number[]) {
    const known = ids.flatMap((id) => GameConfig.getApexFinalAwardTemplate(id) ?? []);
    const awards = known.flatMap(({ winAwardList }) => winAwardList);
    if (!awards.length) return;
    const round = ROUNDS[known.at(-1)!.id - 1] ?? '晉級獎勵';
    const text = GameResource.fill('你已晉級至{0}，額外獲得以下獎勵', round);
    this.giveAwards(text, awards);
  }

  /** Nobody has asked for them: whoever fights or talks takes them afterwards. */
  private giveAwards(text: string, awards: Goods[]) {
    afterBanner(awards, () => this.offerAwards(text, '報名獎勵', awards, () => this.receiveInitAward(0)));
  }

  /** Goods with one button, which takes them. The same offer doesn't open twice. */
  offerAwards(text: string, title: string, awards: Goods[], receive: () => void): void {
    const offer = AlertContext.onlyWay(text, receive, '領取');
    offer.title = title;
    offer.itemList = AwardItem.generate(awards, true);
    AlertView.alert(offer);
  }

  private setPreDayAward(days: number[]) {
    this.answered('receiveDayPreAward');
    const { data } = this;
    data.receiveTimeList = [...data.receiveTimeList, ...days];
    data.update();
    const awards = data.dayRecordList.filter(({ dayTime }) => days.includes(dayTime)).flatMap((day) => day.awardList);
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.checkApexTip();
    this.checkApexPrompt();
  }

  private setReceivePreAward(id: number) {
    this.answered('receiveStagePreAward', id);
    const tier = GameConfig.getApexPreAwardTemplate(id);
    if (!tier) return;
    const { data } = this;
    AwardResultView.alert({ awardList: tier.awardItems });
    data.apexPreAwardIds = [...data.apexPreAwardIds, id];
    data.update();
    this.checkApexTip();
  }

  private setFinalsTree({ team, warriorVOList, ...tree }: Answers[21540]) {
    if (team) {
      this.teams.takeTeam(team);
      this.data.apexApply = true;
    }
    if (warriorVOList?.length) this.setWarriorList(warriorVOList);
    this.setTree(tree);
    this.refresh(tree.openView);
  }

  private doCheckApexPrompt() {
    if (this.checkOwnPrompt()) this.teams.showPrompts();
  }

  /** Without the team's: a leader who has looked at the applications isn't called to them again. False: no prompts now. */
  private checkOwnPrompt(): boolean {
    const { featureData, globalInfo, profile, promptData } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.APEX) || !globalInfo.areaOnline) return false;
    const { data, stage } = this;
    const hasFights = stage === FIGHTING && !!data.myTeam && profile.getCd(this.attackCounter).getValue() > 0;
    const isWanted =
      (stage === ENROLMENT && !data.myTeam) ||
      (this.isPreliminary && (this.getOpenDays().length > 0 || hasFights)) ||
      stage === LAST_FINALS;
    if (isWanted && GameData.checkLocalTipTime(this.dayTipKey)) promptData.addPrompt(PROMPT, () => this.openBattle());
    else promptData.hidePrompt(PROMPT);
    return true;
  }

  private doCheckApexTip() {
    const { data } = this;
    const { hub, recruit } = data.terms.features;
    const { recruits, raises } = this.markPartners();
    const applications = data.myTeam?.isLed ? data.myTeam.applyNum : 0;
    const tiers = data.terms.sheets
      .tiers()
      .filter(({ id, scoreFloor }) => scoreFloor <= data.maxScore && !data.apexPreAwardIds.includes(id));
    const counts = {
      [hub]: raises,
      [recruit]: recruits,
      [FeatureId.APEX_TIER_AWARDS]: this.isPreliminary && data.apexApply ? tiers.length : 0,
      [DAY_AWARDS]: Math.min(1, this.getOpenDays().length),
      [FeatureId.APEX]: Number(this.canApply) + applications + Number(this.canWorship),
    };
    for (const [id, count] of Object.entries(counts)) GameData.featureData.getFeature(Number(id)).setTipNum(count);
  }
}
