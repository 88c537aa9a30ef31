import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { SceneTypeTemplate } from '@/conf/pve/SceneTypeTemplate';
import { type Answers, Service } from '@/core/mvc';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { clock } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { Clan, type ClanInfo } from '@/model/meta/clan/Clan';
import { ClanPos } from '@/model/meta/clan/ClanPos';
import { GameData } from '@/model/meta/GameData';
import type { ClanBossRecord } from '@/model/meta/profile/ProfileCommonData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { isStageTaken } from '@/model/service/common/quests/stage';
import { PveService } from '@/model/service/pve/pve/PveService';
import { ClanCmd } from '@/modules/clan/commands';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { ClanBattleService } from './ClanBattleService';
import { ClanBossService } from './ClanBossService';
import { ClanService } from './ClanService';

const APPROVED_PROMPT = 1005;
const APPROVED_MS = 1000;
export const GUARD_SCENE = 4001;
/** Of the profile. */
const FLAG_FOUNDER = 16;

/** Constants: how many clans a player may apply to, and how many players to a clan. */
const MOST_APPLICATIONS = 1809;
const MOST_APPLICANTS = 1801;

/** Of a clan's boss. */
const NO_FIGHTS: ClanBossRecord = {
  clanBossScore: 0,
  clanBossTotalAttHp: 0,
  clanBossTotalAttShowAwards: [],
  clanBossTotalAttAwards: [],
  clanBossMaxAttInfo: null,
};

const APPLIED = 0;
const TOO_MANY = 1;
const HAS_CLAN = 3;
/** What an application's result means, and the constant that its text names. */
const RESULTS: Record<number, [text: string, constant?: number]> = {
  [APPLIED]: ['申請成功'],
  [TOO_MANY]: ['最多只能同時申請{0}個仙盟', MOST_APPLICATIONS],
  2: ['仙盟不存在或已解散'],
  [HAS_CLAN]: ['你已經加入一個仙盟'],
  4: ['仙盟人數已滿'],
  5: ['最多只能同時{0}個人申請加入仙盟', MOST_APPLICANTS],
  6: ['未達到戰力需求'],
  7: ['你已申請了該仙盟'],
};

declare module '@/core/mvc' {
  interface Answers {
    51603: ClanInfo; // somebody has founded it
    51604: { result: number; clanId: number };
    51605: { clanId: number }; // the application is withdrawn
    51606: number; // this clan has let the player in
    51607: ClanInfo & { openClan: boolean };
    51608: ClanBossRecord; // the player has left
    51609: ClanBossRecord; // he was kicked
    51610: { profileId: number; clanId: number; commonDataVO?: ClanBossRecord };
  }
  interface Notifications {
    /** Leads into the player's clan, or to the list when he has none. */
    OPEN_CLAN: undefined;
    CLAN_CREATE_SUCC: undefined;
    /** The clan that has let the player in. */
    CLAN_APPLY_JOIN: number;
    CLAN_KICKED: undefined;
    /** The player has no clan any more. */
    CLOSE_CLAN: undefined;
    CLAN_MANAGE_CLOSE: undefined;
  }
}

/** The ways into a clan and out of it. */
export class ClanEntryService extends Service {
  /** The player waits for the record of this clan, to read that it has let him in. */
  private approvedBy = 0;

  override onRegister(): void {
    super.onRegister();
    this.onRpc(51603, this.setClanCreate);
    this.onRpc(51604, this.setClanApply);
    this.onRpc(51605, this.setClanCancelApply);
    this.onRpc(51606, this.setClanApprove);
    this.onRpc(51607, this.setClanInfo);
    this.onRpc(51608, this.setClanExit);
    this.onRpc(51609, this.setClanKick);
    this.onRpc(51610, this.setClanDismiss);
    this.onNotify('OPEN_CLAN', this.openClan);
  }

  override onInitialize(): void {
    super.onInitialize();
    // The line was lost before the record came. It is here by now.
    if (GameData.clanData.clan?.id === this.approvedBy) this.onApproved();
    this.approvedBy = 0;
  }

  /** With `open` the answer opens the clan's scene, else it leaves a prompt. */
  getClanInfo(open = true): void {
    this.rpcToOpen('clanRO', 'getClanInfo', [open], open);
  }

  applyJoin(clanId: number): void {
    const { clanData, featureData, profile } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.CLAN)) TipsView.showAlert('功能尚未開放');
    else if (profile.clanId > 0) TipsView.showAlert('您已擁有仙盟');
    else if (clanData.getAppliedNum() >= ConstantTemplate.getIntValue(MOST_APPLICATIONS)) tellResult(TOO_MANY);
    else this.rpcOnce('clanRO', 'applyJoin', [clanId]);
  }

  cancelApply(clanId: number): void {
    this.rpcOnce('clanRO', 'cancelApply', [clanId]);
  }

  createClan(name: string, badgeId: number): void {
    this.rpcOnce('clanRO', 'createClan', [name, badgeId], null);
  }

  /** Leaves the clan. A leader can only dismiss it, when he is the last one. */
  exitClan(confirm = true): void {
    const { clanData, profile } = GameData;
    const { clan } = clanData;
    if (!clan) return;
    const isLeader = profile.clanPos === ClanPos.LEADER;
    const sure = () => this.exitClan(false);
    if (isLeader && clan.members > 1) TipsView.showAlert('你是盟主，請先轉讓該職位');
    else if (!confirm) this.rpcOnce('clanRO', isLeader ? 'dismissClan' : 'exitClan');
    else if (isLeader) AlertView.confirm(new AlertContext('確定要解散仙盟？', sure, null, 'center'));
    else {
      const question = '確定退出<#g>{0}#n仙盟嗎？<br>&nbsp;<br><#o>(榮譽值和貢獻值不清空，計入新仙盟)#n';
      const text = GameResource.fill(question, TextUtil.escape(clan.name));
      AlertView.confirm(Object.assign(new AlertContext(text, sure, null, 'center'), { wordWrap: false }));
    }
  }

  /** The clan list has closed because this clan has let the player in: he reads why, once the clan's record has come. */
  tellClanApproved(clanId: number): void {
    this.approvedBy = clanId;
  }

  /** In a moment, and not over a new level or a talk: a quest may have been to join a clan. */
  private tellSoon(clanId: number): void {
    clock.once(null, APPROVED_MS, this, () => {
      if (isStageTaken()) this.tellSoon(clanId);
      // He may have gone there by himself.
      else if (GameData.promptData.hasPrompt(APPROVED_PROMPT)) this.handlerClanApprove(clanId);
    });
  }

  /** Tells the player that he was let in. By the time that he taps the prompt he may be out again. */
  handlerClanApprove(clanId = 0): void {
    const { clanData, promptData } = GameData;
    const clan = clanData.getClanById(clanId) ?? clanData.clan;
    const text = clan
      ? GameResource.fill('你的申請已被<#o>{0}<#n>同意，歡迎加入仙盟。', TextUtil.escape(clan.name))
      : '你已退出仙盟';
    const close = () => promptData.removePrompt(APPROVED_PROMPT);
    const yes = () => {
      close();
      this.getService(FeatureService).openFeature(FeatureId.CLAN);
    };
    const labels = { title: '仙盟通知', yesLabel: clan ? '前往仙盟' : '確定', cancelLabel: '返回' };
    AlertView.confirm(Object.assign(new AlertContext(text, yes, close, 'center'), labels, { singleton: true }));
  }

  private openClan() {
    const { clanData, profile } = GameData;
    if (clanData.clan || profile.clanId > 0) this.getClanInfo();
    else this.getService(ClanService).getClanList();
  }

  private setClanCreate(record: ClanInfo) {
    const { clanData, globalInfo, profile } = GameData;
    clanData.total++;
    globalInfo.update();
    clanData.setClanList([...clanData.clanList, Clan.create(record)]);
    if (record.leaderId === profile.id) {
      this.answered('createClan');
      clanData.setClan(record);
      this.getClanInfo();
      TipsView.showAlert('仙盟創建成功！');
      profile.addFlag(FLAG_FOUNDER);
      this.notify('CLAN_CHANGED');
      this.notify('CLAN_CREATE_SUCC');
      this.getService(ClanBattleService).getTipInfo();
    }
    clanData.update();
  }

  private setClanApply({ result = APPLIED, clanId }: Answers[51604]) {
    this.answered('applyJoin', clanId);
    if (result === APPLIED) GameData.clanData.updateListed({ id: clanId, apply: true });
    // The news of it has got lost.
    if (result === HAS_CLAN && GameData.profile.clanId <= 0) this.getClanInfo();
    tellResult(result);
    GameData.clanData.showJoinRed = false;
    this.notify('CLAN_CHANGED');
  }

  private setClanCancelApply({ clanId }: Answers[51605]) {
    this.answered('cancelApply', clanId);
    GameData.clanData.updateListed({ id: clanId, apply: false });
    TipsView.showAlert('取消申請成功');
  }

  private setClanApprove(clanId: number) {
    const { clanData, profile } = GameData;
    clanData.updateListed({ id: clanId, apply: false });
    this.getClanInfo(false);
    profile.clanJoinTime = DateUtil.now();
    profile.clanPos = ClanPos.MEMBER;
    clanData.update();
    this.notify('CLAN_APPLY_JOIN', clanId);
    this.getService(ClanBattleService).getTipInfo();
  }

  private setClanInfo({ openClan, ...record }: Answers[51607]) {
    const isAwaited = openClan && this.answered('getClanInfo');
    const { clanData, featureData, profile, promptData } = GameData;
    clanData.setClan(record);
    if (profile.clanId <= 0) {
      profile.clanId = record.id;
      if (profile.isSelf(record.leaderName, record.leaderId)) profile.clanPos = ClanPos.LEADER;
      profile.update();
    }
    featureData.openFeatureList();
    this.notify('CLAN_CHANGED');
    if (openClan) {
      promptData.removePrompt(APPROVED_PROMPT);
      if (isAwaited) ClanCmd.start();
    } else this.onApproved();
  }

  private onApproved() {
    GameData.promptData.addPrompt(APPROVED_PROMPT, () => this.handlerClanApprove());
    if (this.approvedBy) this.tellSoon(this.approvedBy);
    this.approvedBy = 0;
  }

  private setClanExit(record: ClanBossRecord) {
    this.answered('exitClan');
    this.getService(ClanBossService).leaveClan();
    this.initClanUser(record);
    this.notify('CLAN_MANAGE_CLOSE');
    this.notify('CLOSE_CLAN');
  }

  private setClanKick(record: ClanBossRecord) {
    if (SceneTypeTemplate.sceneTypeClanScene(GameData.profile.sceneType)) {
      this.getService(PveService).enterPveScene();
    }
    this.initClanUser(record);
    TipsView.showAlert('你被踢出了仙盟');
    this.notify('CLAN_KICKED');
  }

  private setClanDismiss({ profileId, clanId, commonDataVO }: Answers[51610]) {
    const { clanData, profile } = GameData;
    if (profileId === profile.id) {
      const { clan } = clanData;
      this.answered('dismissClan');
      this.initClanUser(commonDataVO);
      if (clan) this.notify('CLOSE_CLAN');
      TipsView.showAlert('仙盟解散成功');
    }
    clanData.total = Math.max(0, clanData.total - 1);
    clanData.setClanList(clanData.clanList.filter(({ id }) => id !== clanId));
    clanData.update();
  }

  /** The player has no clan any more. The record tells what is left of his fights against its boss. */
  private initClanUser(record?: ClanBossRecord) {
    const { clanData, clanLotteryData, profile, pveData } = GameData;
    const commonData = { ...NO_FIGHTS, ...record };
    profile.setData({ clanId: 0, clanPos: ClanPos.MEMBER, clanLastExitTime: DateUtil.now(), commonData });
    clanData.setData({ clan: null, applyNum: 0 });
    clanLotteryData.forgetRecords();
    pveData.getScene(GUARD_SCENE)?.setPlayerList([], profile.id);
    profile.update();
    this.notify('CLAN_CHANGED');
    this.getService(ClanBattleService).checkBattleRed();
  }
}

function tellResult(result: number): void {
  const [text, constant] = RESULTS[result] ?? RESULTS[APPLIED];
  TipsView.showAlert(GameResource.fill(text, constant && ConstantTemplate.getIntValue(constant)));
}
