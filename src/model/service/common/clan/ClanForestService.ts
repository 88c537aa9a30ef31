import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, Service } from '@/core/mvc';
import { AlertContext, AlertView, AwardResultView, TipsView } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import {
  type ClanForest,
  type ClanForestRankPlayer,
  type ClanForestRecord,
  type ForestPointRecord,
  type ForestRecord,
  forestOf,
} from '@/model/meta/clan/ClanForest';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { RoleRecord } from '@/model/meta/pve/PveScene';
import { PveSceneContext } from '@/model/meta/pve/PveSceneContext';
import { afterBanner } from '@/model/service/common/quests/stage';
import { FightService } from '@/model/service/pve/fight/FightService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { ClanForestSceneCmd } from '@/modules/clan/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { HOUR } from '@/utils/spans';

/** Constants: how many forests a clan opens in a week, and how many hours somebody waits who comes from another clan. */
const [OPENINGS, JOIN_HOURS] = [1813, 1821];
const IN_FOREST = 5;
const ENDED = 1;
const FOREST_FIGHT = 23;
const SEEN_TODAY = `TIPTIME_CLAN_FOREST_RED${FeatureId.CLAN_FOREST}`;
const LEAVES_AFTER = 10;

/** What each change of the forest tells all members. */
interface ForestNews {
  rankPlayerList: ClanForestRankPlayer[];
  /** Left out where it comes with the clan. */
  forestScore?: number;
}

declare module '@/core/mvc' {
  interface Answers {
    51911: ForestRecord & { freeNum?: number; forestNum?: number }; // a forest is open, or its run has ended
    51912: ForestNews & { pointVOList: ForestPointRecord[]; playerList: RoleRecord[] }; // the player has come in
    51913: ForestNews & { pointVO: ForestPointRecord; playerId: number }; // somebody has fought
    51914: { profileId?: number; profileName: string }; // he has killed the boss
    51915: ForestRecord | null; // the forest closes, and stands like that from now on
    51916: number; // the box that the player has opened
    51917: ClanForestRecord[] | null;
    51918: ForestPointRecord[]; // the small monsters have left
  }
  interface Notifications {
    CLAN_FOREST_FIGHT: { playerId: number; templateId: number };
    CLAN_FOREST_RECORD_UPDATE: undefined;
    /** The popup of a monster has closed. */
    CLAN_FOREST_REFRESH_BOX: undefined;
  }
}

/** The forests that a clan clears: its members walk there together, fight, and win a beast from the boss. */
export class ClanForestService extends Service {
  override onRegister(): void {
    super.onRegister();
    this.onRpc(51911, this.setClanForest);
    this.onRpc(51912, this.setEnterScene);
    this.onRpc(51913, this.setClanForestPoint);
    this.onRpc(51914, this.setClanForestKillBossSucc);
    this.onRpc(51915, this.setClanForestClose);
    this.onRpc(51916, this.setForestAward);
    this.onRpc(51917, this.setForestRecord);
    this.onRpc(51918, this.setBossStage);
    this.onNotify('CLAN_CHANGED', this.checkClanForestTips);
  }

  override onInitialize(): void {
    super.onInitialize();
    GameData.profile.getCd(CounterId.CLAN_FOREST).onUpdate(this, this.checkClanForestTips);
    DateUtil.onWeek(this, this.renewOpenings);
    this.checkClanForestTips();
  }

  checkClanForestTips(): void {
    CallLater.add(this, this.doCheckClanForestTips);
  }

  /** The player has seen today that a forest could be opened. */
  setForestSeen(): void {
    GameData.setLocalTipTime(SEEN_TODAY);
    this.checkClanForestTips();
  }

  enterForest(): void {
    const { forest } = this;
    const wait = joinWait();
    if (!forest?.isOpen()) TipsView.showAlert('秘境未開啟，請找長老開啟秘境');
    else if (forest.forestStatus === ENDED) TipsView.showAlert('本次秘境已結束，請找長老開啟秘境');
    else if (wait > 0) {
      const rest = DateUtil.formatTime(wait, '{hh}:{mm}:{ss}');
      const text = '<#g>{0}後<#n>才可挑戰守護獸<br>重新加入仙盟<#g>{1}小時<#n>後才能挑戰';
      const news = GameResource.fill(text, rest, ConstantTemplate.getIntValue(JOIN_HOURS));
      AlertView.alert(
        Object.assign(new AlertContext(news, null, null, 'center'), { leading: 16, contentFontSize: 28 }),
      );
    } else this.rpcOnce('clanRO', 'enterForest');
  }

  /** Opens a forest. Whoever may not do that sees no button for it. */
  refreshForest(templateId: number): void {
    const { clan, isOfficer } = GameData.clanData;
    const template = GameConfig.getClanForestTemplate(templateId);
    if (!clan || !template || this.forest?.isOpen()) return;
    const { clanLevel, openCommon } = template;
    const isFree = clan.freeNum > 0;
    if (clan.level < clanLevel) TipsView.showAlert(GameResource.fill('仙盟等級達到{0}級開啟', clanLevel));
    else if (!isFree && clan.forestNum >= ConstantTemplate.getIntValue(OPENINGS))
      TipsView.showAlert('本週刷新次數已達上限');
    else if (isOfficer && (isFree || !openCommon || GameUtil.checkItemConsume(openCommon, true, true)))
      this.rpcOnce('clanRO', 'refreshForest', [templateId], null);
  }

  /** What speaks against a fight with this monster; '' when nothing does. */
  getForestHindrance(templateId: number): string {
    const point = this.forest?.getPoint(templateId);
    if (!point || point.hide()) return '據點已被擊殺！';
    if (point.getTemplate().boss && !this.forest!.checkBossStatus()) return '當前為小怪階段，暫時無法攻擊BOSS';
    return '';
  }

  attackForest(templateId: number): void {
    const { fightData, profile } = GameData;
    const hindrance =
      this.getForestHindrance(templateId) ||
      (profile.getCd(CounterId.CLAN_FOREST).getValue() <= 0 && '挑戰次數不足請明日再來') ||
      (fightData.fight && '當前有戰鬥正在進行');
    if (hindrance) TipsView.showAlert(hindrance);
    else if (!fightData.isLock()) {
      fightData.lock();
      this.getService(FightService).startFight(new FightParamsContext(FOREST_FIGHT, { templateId }));
    }
  }

  receiveForestAward(id: number): void {
    this.rpcOnce('clanRO', 'receiveForestAward', [id]);
  }

  getForestRecord(): void {
    this.rpc('clanRO', 'getForestRecord');
  }

  /** Leads out of the forest, to its tab. */
  enterPveScene(): void {
    this.getService(PveService).enterPveScene(0, FeatureId.CLAN_FOREST, true);
  }

  private get forest(): ClanForest | null {
    const { clan } = GameData.clanData;
    return clan && forestOf(clan);
  }

  private get isInForest(): boolean {
    return GameData.profile.sceneType === IN_FOREST;
  }

  /** The server counts anew with each week, and tells of it only at the next opening. */
  private renewOpenings() {
    const { clan } = GameData.clanData;
    if (!clan) return;
    clan.forestNum = 0;
    this.checkClanForestTips();
  }

  private setClanForest({ freeNum = 0, forestNum = 0, ...record }: Answers[51911]) {
    const { clan } = GameData.clanData;
    this.answered('refreshForest');
    if (!clan) return;
    clan.freeNum = freeNum;
    clan.forestNum = forestNum;
    forestOf(clan).change(record);
    this.checkClanForestTips();
  }

  private setEnterScene({ pointVOList, playerList, ...news }: Answers[51912]) {
    const { forest } = this;
    const { profile, pveData } = GameData;
    this.answered('enterForest');
    forest?.setPointList(pointVOList);
    const scene = forest?.getScene();
    if (!forest || !scene) return;
    this.takeNews(news);
    profile.sceneType = IN_FOREST;
    scene.npcStatus = forest.npcStatus;
    scene.initPoints();
    scene.setPlayerList(playerList, profile.id);
    this.notify('PVE_SCENE_LEFT');
    pveData.currScene = scene;
    ClanForestSceneCmd.start(new PveSceneContext());
  }

  private setClanForestPoint({ pointVO, playerId, ...news }: Answers[51913]) {
    this.forest?.setPoint(pointVO);
    this.takeNews(news);
    this.notify('CLAN_FOREST_FIGHT', { playerId, templateId: pointVO.templateId });
    this.checkClanForestTips();
  }

  private setBossStage(points: Answers[51918]) {
    const { forest } = this;
    forest?.setPointList(points);
    forest?.getScene()?.updateNpcStatus(forest.npcStatus);
    forest?.update();
  }

  /** Whoever has killed it is led out when he has seen his result. The others hear of it once they have ended what they do. */
  private setClanForestKillBossSucc({ profileId, profileName }: Answers[51914]) {
    const { forest } = this;
    if (!forest) return;
    forest.clear();
    forest.update();
    if (GameData.profile.isSelf(profileName, profileId)) return;
    afterBanner('forestEnd', () => this.alertFinishView(profileName));
    this.checkClanForestTips();
  }

  private alertFinishView(killer: string) {
    if (!this.isInForest) return;
    const text = '妖獸BOSS已被<#o>{0}<#n>擊敗，點擊確定後退出當前場景。';
    const news = AlertContext.onlyWay(GameResource.fill(text, TextUtil.escape(killer)), () => {
      if (this.isInForest) this.enterPveScene();
    });
    AlertView.alert(Object.assign(news, { countDown: LEAVES_AFTER }));
  }

  private setClanForestClose(record: Answers[51915]) {
    this.forest?.clear();
    this.forest?.change(record);
    if (this.isInForest) this.enterPveScene();
    this.checkClanForestTips();
  }

  private setForestAward(id: number) {
    const { simpleData } = GameData.profile;
    const box = GameConfig.getClanForestScoreTemplate(id);
    this.answered('receiveForestAward', id);
    simpleData.clanForestAwards = [...simpleData.clanForestAwards, id];
    this.forest?.update();
    this.checkClanForestTips();
    if (box) AwardResultView.alert({ awardList: AwardItem.generate(box.awardItems) });
  }

  private setForestRecord(records: Answers[51917]) {
    if (this.forest) this.forest.recordList = records ?? [];
    this.notify('CLAN_FOREST_RECORD_UPDATE');
  }

  private takeNews({ rankPlayerList, forestScore }: ForestNews) {
    const { forest } = this;
    if (!forest) return;
    forest.rankList = rankPlayerList ?? [];
    forest.forestScore = forestScore ?? forest.forestScore;
    forest.update();
  }

  private doCheckClanForestTips() {
    const { clanData, featureData, profile } = GameData;
    const { clan } = clanData;
    const { forest } = this;
    if (!featureData.isFeatureOpen(FeatureId.CLAN_FOREST)) return;
    let count = 0;
    let mark = 0;
    if (forest?.isOpen()) {
      // Nobody gets into one that has ended, not even to its boxes.
      if (forest.forestStatus !== ENDED && joinWait() <= 0) {
        const hasBox = forest.getBoxes().some((box) => forest.getBoxState(box) === 'due');
        count = Number(profile.getCd(CounterId.CLAN_FOREST).getValue() > 0) + Number(hasBox);
      }
    } else if (clan && clanData.isOfficer) {
      const isAffordable = () =>
        clan.forestNum < ConstantTemplate.getIntValue(OPENINGS) &&
        GameConfig.getSheetList('clanForest', 'id').some(
          ({ openCommon }) => !openCommon || GameUtil.checkItemConsume(openCommon),
        );
      if (clan.freeNum > 0) count = 1;
      else if (isAffordable()) {
        if (GameData.checkLocalTipTime(SEEN_TODAY)) count = 1;
        else mark = 1;
      }
    }
    featureData.getFeature(FeatureId.CLAN_FOREST).selfTipNum = featureData.getFeature(FeatureId.CLAN_GUARD).selfTipNum =
      mark;
    featureData.getFeature(FeatureId.CLAN_FOREST).setTipNum(count);
  }
}

/** Whoever has left a clan before may not fight for the new one at once: the ms until he may. */
function joinWait(): number {
  const { clanLastExitTime, clanJoinTime } = GameData.profile;
  if (clanLastExitTime <= 0) return 0;
  return clanJoinTime + ConstantTemplate.getIntValue(JOIN_HOURS) * HOUR - DateUtil.now();
}
