import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { DragonWarriorTemplate } from '@/conf/tournament/DragonWarriorTemplate';
import { type Answers, Hub } from '@/core/mvc';
import { AlertContext, AlertView } from '@/core/ui';
import type { FightFormationRecord } from '@/model/meta/fight/FightFormation';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import type { FightInit } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { type ApexWarrior, EQUIP, LEVEL, type PartnerRecord, STAR, TALENT } from '@/model/meta/tournament/ApexWarrior';
import type { FinalsMatch } from '@/model/meta/tournament/FinalsNode';
import type { NodeRecords, OwnRecords } from '@/model/meta/tournament/FinalsRecords';
import type { FinalsRoundRecord } from '@/model/meta/tournament/FinalsRound';
import type { FinalsTreeRecord } from '@/model/meta/tournament/FinalsTree';
import type { DuelRecord, PreTarget } from '@/model/meta/tournament/PartnerData';
import type { ScoreMember, WorshipPlayer } from '@/model/meta/tournament/TournamentData';
import { DragonBattleCmd, DragonFormationCmd, DragonMatchCmd, DragonSupportRankCmd } from '@/modules/activity/commands';
import { CallLater } from '@/utils/CallLater';
import { GameResource } from '@/utils/GameResource';
import { FightService } from '../../pve/fight/FightService';
import { PartnerService, type PlacedPartner } from './PartnerService';
import type { GuessAnswer, InspireRecord, Standing, SupportAnswer, WorshipAnswer } from './TournamentService';

const PRELIMINARY_FIGHT = 26;
const PROMPT = 2002;
/** In `GameData.promptFlag`. */
const PROMPT_BIT = 2;
const [ENROLMENT, PRELIMINARIES, LAST_FINALS] = [1, 2, 5];

declare module '@/core/mvc' {
  interface Answers {
    21120: PartnerRecord; // recruited
    21121: PartnerRecord;
    21122: PartnerRecord[];
    21123: PartnerRecord; // one step further
    21124: PartnerRecord;
    21125: PartnerRecord;
    21126: PartnerRecord;
    21127: PartnerRecord; // back at the beginning
    21128: null; // the hub may open, and there are no preliminaries to tell of
    21129: null; // the player takes part
    21130: PartnerRecord[]; // all whom he has
    21131: { apply?: boolean; gameNameList?: string[] };
    21132: PlacedPartner[] | null;
    21133: null; // nobody was found
    21134: PreTarget;
    21135: Standing & { recordList: DuelRecord[] | null; scoreList: ScoreMember[] | null }; // the preliminaries
    21136: DuelRecord[];
    21137: ScoreMember[];
    21138: Standing;
    21139: ScoreMember[]; // somebody else has won
    21140: number; // the next phase
    21141: FinalsMatch[];
    21143: InspireRecord[] | null;
    21144: InspireRecord; // has been bought
    21146: SupportAnswer;
    21147: FightInit; // the game that ends the round
    21148: number; // the round whose game begins
    21149: FinalsTreeRecord;
    21150: FinalsTreeRecord; // the finals, for who asks
    21151: FinalsRoundRecord | null;
    21152: NodeRecords | null;
    21153: GuessAnswer; // the finalists, before the bracket that names them
    21154: GuessAnswer;
    21155: GuessAnswer;
    21156: OwnRecords | null;
    21157: FightFormationRecord | null; // a side has changed its line-up
    21158: null; // red dots may have changed
    21159: null; // as 21128, and the hub stays closed
    21160: WorshipAnswer;
    21161: WorshipPlayer[];
    21163: PartnerRecord; // the partner with the chain skill that was chosen
  }
  interface Notifications {
    DRAGON_APPLY_SUCC: undefined;
    /** The hub shows what belongs to the stage. */
    DRAGON_BATTLE_VIE_REFRESH: undefined;
    DRAGON_CHAMPION_UPDATE: undefined;
    DRAGON_EQUIP_CHAIN_SKILL_ACTIVATE: undefined;
    DRAGON_FORMATION_SAVE_SUCC: undefined;
    DRAGON_WARRIOR_RECRUIT: ApexWarrior;
    /** A partner was raised. True: he has reached a new activation. */
    DRAGON_WARRIOR_UP_CHAIN_REFRESH: boolean;
    /** A fight of the preliminaries is over, and the player stands in the hub again. */
    DRAGON_PRE_FIGHT_END: undefined;
    DRAGON_RECORD_LIST: undefined;
    /** The player wants to go there, by any of its buttons. */
    OPEN_DRAGON_BATTLE: undefined;
  }
}

/** The dragon tournament: who enrols is lent partners, and fights with them alone. */
export class DragonService extends PartnerService {
  readonly activityId = AreaActivityId.DRAGON;
  readonly data = GameData.dragonData;
  readonly championNotice = 'DRAGON_CHAMPION_UPDATE';
  readonly guessStage = 3;
  readonly endedStage = 6;
  readonly worshipCounter = CounterId.DRAGON_WORSHIPS;
  readonly notices = {
    recruited: 'DRAGON_WARRIOR_RECRUIT',
    raised: 'DRAGON_WARRIOR_UP_CHAIN_REFRESH',
    placed: 'DRAGON_FORMATION_SAVE_SUCC',
    chainChosen: 'DRAGON_EQUIP_CHAIN_SKILL_ACTIVATE',
  } as const;
  protected readonly remote = 'dragonRO';
  protected readonly attackCounter = CounterId.DRAGON;
  private readonly hub = new Hub('DRAGON_BATTLE_VIE_REFRESH', () => DragonBattleCmd.start());

  override onRegister() {
    super.onRegister();
    this.onRpc(21120, this.setWarriorRecruit);
    this.onRpc(21121, this.setWarriorUpdate);
    this.onRpc(21122, this.setWarriorListUpdate);
    this.onRpc(21123, (record) => this.setUpgraded(LEVEL, record));
    this.onRpc(21124, (record) => this.setUpgraded(TALENT, record));
    this.onRpc(21125, (record) => this.setUpgraded(STAR, record));
    this.onRpc(21126, (record) => this.setUpgraded(EQUIP, record));
    this.onRpc(21127, this.setWarriorReset);
    this.onRpc(21128, this.setDragonInfo);
    this.onRpc(21129, this.setApplySucc);
    this.onRpc(21130, this.setWarriorList);
    this.onRpc(21131, this.setApplyInfo);
    this.onRpc(21132, this.setFormationUpdate);
    this.onRpc(21133, this.setPreTarget);
    this.onRpc(21134, this.setPreTarget);
    this.onRpc(21135, this.setPreInfo);
    this.onRpc(21136, this.setDragonRecordUpdate);
    this.onRpc(21137, this.setRankListUpdate);
    this.onRpc(21138, this.setDragonPlayerUpdate);
    this.onRpc(21139, this.setRankListUpdate);
    this.onRpc(21140, this.setRoundStatus);
    this.onRpc(21141, this.setNodeData);
    this.onRpc(21143, this.setInspireBuffList);
    this.onRpc(21144, this.setOfflineInspire);
    this.onRpc(21146, this.setFinalsSupport);
    this.onRpc(21147, this.setFinalsRecord);
    this.onRpc(21148, this.setFinalsRoundEnd);
    this.onRpc(21149, this.setTree);
    this.onRpc(21150, this.setFinalsTree);
    this.onRpc(21151, this.setFinalsRound);
    this.onRpc(21152, this.setFinalsNodeRecordList);
    this.onRpc(21153, this.setSupportRankList);
    this.onRpc(21154, this.setGuessChampionUpdate);
    this.onRpc(21155, this.setGuessChampionRankList);
    this.onRpc(21156, this.setOwnRecordList);
    this.onRpc(21157, this.setFinalsChangeFormationSuccess);
    this.onRpc(21158, this.checkDragonTip);
    this.onRpc(21159, () => this.refresh(false));
    this.onRpc(21160, this.setWorshipSucc);
    this.onRpc(21161, this.setWorshipData);
    this.onRpc(21163, this.setSelectEquipChainSkill);
    this.getService(FightService).registerFightEnd(PRELIMINARY_FIGHT, () => this.preFightEnd());
    this.onNotify('OPEN_DRAGON_BATTLE', this.openBattle);
    this.onNotify('PVE_RECONNECTED', this.checkPrompt);
    this.onFeatureOpen(FeatureId.DRAGON, this.checkActivity);
  }

  override onInitialize() {
    GameData.promptFlag.onFlagChange(this, this.checkDragonPrompt);
    GameData.globalInfo.onUpdate(this, this.checkDragonPrompt);
    this.checkPrompt();
    super.onInitialize();
  }

  /** The answer opens the hub, also between two runs. */
  openBattle(): void {
    if (!GameUtil.checkAreaServer()) return;
    this.hub.toFront();
    this.getDragonInfo();
  }

  /** Without `open`, only for what the red dots need. */
  getDragonInfo(open = true): void {
    this.rpcToOpen(this.remote, 'getDragonInfo', [open], open);
  }

  apply(): void {
    this.rpcOnce(this.remote, 'apply', [], null);
  }

  applyFormation(): void {
    DragonFormationCmd.start();
  }

  protected checkActivity(): void {
    const isOpen = this.stage > 0 && GameData.featureData.isFeatureOpen(FeatureId.DRAGON);
    if (isOpen && (this.stage <= PRELIMINARIES || this.data.apply)) this.getDragonInfo(false);
    if (isOpen) this.loginGetWorshipData();
    this.checkPrompt();
    this.checkDragonPrompt();
    this.checkDragonTip();
  }

  checkDragonTip(): void {
    CallLater.add(this, this.doCheckDragonTip);
  }

  checkDragonPrompt(): void {
    CallLater.add(this, this.doCheckDragonPrompt);
  }

  /** The player may still enrol. */
  get canApply(): boolean {
    return !this.data.apply && (this.stage === ENROLMENT || this.stage === PRELIMINARIES);
  }

  protected get canGrow(): boolean {
    return this.data.apply && this.stage > 0;
  }

  protected checkTipNum(): void {
    this.checkDragonTip();
  }

  initPreFight(): void {
    this.getService(FightService).startFight(new FightParamsContext(PRELIMINARY_FIGHT));
  }

  protected openMatch(): void {
    DragonMatchCmd.start();
  }

  protected openGuessList(): void {
    DragonSupportRankCmd.start();
  }

  private setWarriorListUpdate(records: PartnerRecord[]) {
    for (const record of records) this.setWarriorUpdate(record);
  }

  /** He stands at the beginning again, of which the server may leave out all that is 0. */
  private setWarriorReset(record: PartnerRecord) {
    for (const form of this.data.getWarrior(record.templateId)?.formList ?? []) form.dropData();
    this.setWarriorUpdate({ talentLevel: 0, equipLevel: 0, chainSkills: {}, ...record });
  }

  private setApplyInfo({ apply = false, gameNameList = [] }: Answers[21131]) {
    const { data } = this;
    Object.assign(data, { apply, gameNameList });
    data.update();
    this.checkPrompt();
    this.recount();
  }

  private setApplySucc() {
    this.answered('apply');
    this.data.apply = true;
    this.data.update();
    this.checkPrompt();
    this.checkDragonTip();
    if (this.stage === PRELIMINARIES) this.getDragonInfo();
    this.notify('DRAGON_APPLY_SUCC');
    const pattern = '報名成功，獲得三個初始夥伴：<br>{0}{1}<#n>、{2}{3}<#n>、{4}{5}<#n>';
    const names = DragonWarriorTemplate.getFreeWarriorList().flatMap(({ color, name }) => [color, name]);
    const news = new AlertContext(GameResource.fill(pattern, ...names), () => this.applyFormation());
    news.title = '報名成功';
    news.yesLabel = '前往佈陣';
    AlertView.confirm(news);
  }

  private setDragonRecordUpdate(list: DuelRecord[] | null) {
    this.data.setRecordList(list);
    this.notify('DRAGON_RECORD_LIST');
  }

  private setDragonPlayerUpdate({ score = 0, rank = 0 }: Standing) {
    this.data.myInfo = { score, rank };
    this.data.update();
  }

  private preFightEnd() {
    this.notify('DRAGON_PRE_FIGHT_END');
  }

  private setPreInfo({ score = 0, rank = 0, recordList, scoreList }: Answers[21135]) {
    const { activity, data } = this;
    Object.assign(data, { apply: true, myInfo: { score, rank } });
    this.setDragonRecordUpdate(recordList);
    data.setScoreMemberList(scoreList);
    data.update();
    if (activity) activity.statusPre = false;
    this.setDragonInfo();
  }

  private setFinalsTree(tree: FinalsTreeRecord) {
    this.setTree(tree);
    this.refresh(!!tree.openView && this.answered('getDragonInfo'));
  }

  private setDragonInfo() {
    this.refresh(this.answered('getDragonInfo'));
  }

  private refresh(isAwaited: boolean) {
    this.hub.show(isAwaited);
    this.checkDragonTip();
  }

  private checkPrompt() {
    if (GameData.pveData.isReconnect) return;
    const { stage } = this;
    const isOn = stage === PRELIMINARIES || stage === LAST_FINALS || (stage === ENROLMENT && this.canApply);
    GameData.promptFlag.setFlag(PROMPT_BIT, isOn);
  }

  private doCheckDragonPrompt() {
    const { featureData, globalInfo, promptData, promptFlag } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.DRAGON) || !globalInfo.areaOnline) return;
    if (promptFlag.hasFlag(PROMPT_BIT)) promptData.addPrompt(PROMPT, () => this.openBattle());
    else promptData.hidePrompt(PROMPT);
  }

  private doCheckDragonTip() {
    const { featureData } = GameData;
    const { hub, recruit } = this.data.terms.features;
    const { recruits, raises } = this.markPartners();
    featureData.getFeature(hub).setTipNum(raises);
    featureData.getFeature(recruit).setTipNum(recruits);
    featureData.getFeature(FeatureId.DRAGON).setTipNum(Number(this.canApply) + Number(this.canWorship));
  }
}
