import { FeatureId } from '@/conf/feature/FeatureId';
import { JADE } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { Service } from '@/core/mvc';
import { CdBuyCountView, TipsView } from '@/core/ui';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Cd } from '@/model/meta/profile/Cd';
import type { DemonBoss, DemonBossRecord } from '@/model/meta/pve/DemonBoss';
import type { Updater } from '@/model/meta/Updater';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { alertBuyLimit } from '@/model/service/pve/trial/buyLimitAlert';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

const [CHALLENGE_FIGHT, FORCED_FIGHT] = [17, 18];
const ARTIFACTS = 14;
export const GUIDE_FORCE = 15606;

interface AttackAnswer {
  bossTemplateId: number;
  loseBoss: number;
  loseBossTime: number;
}

declare module '@/core/mvc' {
  interface Answers {
    2154: AttackAnswer;
    2156: DemonBossRecord;
    2158: DemonBossRecord[];
    2161: null; // forced attacks were bought when none was left
    2162: null; // further ones were bought
  }
  interface Notifications {
    DEMON_BOSS_UPDATE: undefined;
    /** The template of the demon. */
    WORLD_SCENE_VIEW_DEMON: number;
  }
}

/** The demons of the world map: they fall, come back, and can be challenged a few times a day. */
export class DemonService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(2154, this.setPlayerAttack);
    this.onRpc(2156, this.setBossUpdate);
    this.onRpc(2158, this.setBossRefresh);
    this.onRpc(2161, this.setBuyAlert);
    this.onRpc(2162, this.setBuySucc);
  }

  override onInitialize() {
    super.onInitialize();
    for (const data of this.getWatched()) data.onUpdate(this, this.checkDemonBossTip);
    DateUtil.onDaily(this, this.checkDemonBossTip);
    this.checkDemonBossTip();
  }

  private getWatched(): Updater[] {
    const { profile, itemData, featureData } = GameData;
    const counters = [CounterId.DEMONS, CounterId.DEMON_FORCED_ATTACKS].map((id) => profile.getCd(id));
    return [...counters, featureData.getFeature(FeatureId.DEMONS), itemData.getItemPack(ARTIFACTS)];
  }

  /** Sends the hero over the world map to the demon. The fight begins when he is there. */
  challenge(templateId: number): void {
    const quests = this.getService(QuestsPathService);
    quests.stopPath();
    quests.startPath('demon', [templateId]);
  }

  attack(templateId: number): void {
    if (!this.checkChallenges()) return;
    this.getService(FightService).startFight(new FightParamsContext(CHALLENGE_FIGHT, { templateId }));
  }

  /** Fights it at once, wherever the hero is. Without a forced attack the player is offered some first. */
  forceAttack(templateId: number): void {
    const cd = GameData.profile.getCd(CounterId.DEMON_FORCED_ATTACKS);
    this.getService(ProfileService).finishGuide(GUIDE_FORCE);
    if (cd.getValue() <= 0) {
      GameData.demonData.forceTemplateId = templateId;
      this.buyCdCount(cd);
      return;
    }
    this.getService(FightService).startFight(new FightParamsContext(FORCED_FIGHT, { templateId }));
  }

  buyCdCount(cd: Cd): void {
    if (cd.getBuyCount() < cd.getVipBuyCount()) {
      CdBuyCountView.buy(cd, (count: number) => this.buyCdCountConfirm(cd, count));
    } else alertBuyLimit(cd);
  }

  buyCdCountConfirm(cd: Cd, count: number): void {
    if (GameUtil.checkItem(JADE, cd.getPriceByBuyCount(count), true, true)) {
      this.rpcOnce('demonRO', 'buyAttackCount', [count], null);
    }
  }

  /** Ends what the server tells about the demon only to those who look at it. */
  exitDemonChannel(bossTemplateId: number): void {
    this.rpc('demonRO', 'exitChannel', [bossTemplateId]);
  }

  /** Tells the player when he has none left today. */
  checkChallenges(): boolean {
    const hasSome = GameData.profile.getCd(CounterId.DEMONS).getValue() > 0;
    if (!hasSome) TipsView.showAlert('挑戰次數不足！');
    return hasSome;
  }

  private setPlayerAttack({ bossTemplateId, loseBoss = 0, loseBossTime = 0 }: AttackAnswer) {
    this.notify('WORLD_SCENE_VIEW_DEMON', bossTemplateId);
    Object.assign(GameData.demonData, { loseBoss, loseBossTime });
    this.checkDemonBossTip();
  }

  /** Goes on with the attack for which they were bought. */
  private setBuyAlert() {
    const { demonData } = GameData;
    const { forceTemplateId } = demonData;
    this.setBuySucc();
    demonData.forceTemplateId = 0;
    if (forceTemplateId) this.forceAttack(forceTemplateId);
  }

  private setBuySucc() {
    this.answered('buyAttackCount');
    TipsView.showAlert('購買成功');
  }

  private setBossUpdate(record: DemonBossRecord) {
    const wasAlive = GameData.demonData.getBoss(record.templateId)?.isAlive();
    const boss = refill(record);
    this.checkDemonBossTip();
    if (!wasAlive || boss?.isAlive()) return;
    forgetEntry(record);
    this.notify('WORLD_SCENE_VIEW_DEMON', record.templateId);
    this.notify('DEMON_BOSS_UPDATE');
  }

  private setBossRefresh(records: DemonBossRecord[] = []) {
    for (const record of records) {
      refill(record);
      forgetEntry(record);
    }
    this.checkDemonBossTip();
    this.notify('DEMON_BOSS_UPDATE');
  }

  checkDemonBossTip(): void {
    CallLater.add(this, this.doCheckDemonBossTip);
  }

  /** One while some demon is worth a challenge, and one for each forced attack. */
  private doCheckDemonBossTip() {
    const { featureData, profile, demonData } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.DEMONS)) return;
    const canChallenge = demonData.bossList.some((boss) => demonData.invites(boss));
    featureData
      .getFeature(FeatureId.DEMONS)
      .setTipNum(Number(canChallenge) + profile.getCd(CounterId.DEMON_FORCED_ATTACKS).getValue());
  }
}

function refill(record: DemonBossRecord): DemonBoss | null {
  const boss = GameData.demonData.getBoss(record.templateId);
  boss?.change(record);
  return boss;
}

function forgetEntry({ templateId }: DemonBossRecord) {
  const { activityData } = GameData.profile;
  activityData.demonEnterList = activityData.demonEnterList.filter((id) => id !== templateId);
}
