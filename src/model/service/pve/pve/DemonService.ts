import { Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import { GameData } from '@/model/meta/GameData';
import type { DemonBoss, DemonBossRecord } from '@/model/meta/pve/DemonBoss';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { FightService } from '@/model/service/pve/fight/FightService';

const CHALLENGES = 2091;
const CHALLENGE_FIGHT = 17;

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
  }
  interface Notifications {
    DEMON_BOSS_UPDATE: undefined;
    /** The template of the demon. */
    DEMON_CHALLENGE: number;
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
    this.onNotify('DEMON_CHALLENGE', ({ data }) => this.challenge(data));
  }

  /** Sends the hero over the world map to the demon. The fight begins when he is there. */
  challenge(templateId: number): void {
    if (!this.checkChallenges()) return;
    const quests = this.getService(QuestsService);
    quests.stopPath();
    quests.startPath('demon', [templateId]);
  }

  attack(templateId: number): void {
    if (!this.checkChallenges()) return;
    this.getService(FightService).startFight(new FightParamsContext(CHALLENGE_FIGHT, { templateId }));
  }

  private checkChallenges(): boolean {
    const hasSome = GameData.profile.getCd(CHALLENGES).getValue() > 0;
    if (!hasSome) TipsView.showAlert('挑戰次數不足！');
    return hasSome;
  }

  private setPlayerAttack({ bossTemplateId, loseBoss, loseBossTime }: AttackAnswer) {
    this.notify('WORLD_SCENE_VIEW_DEMON', bossTemplateId);
    Object.assign(GameData.demonData, { loseBoss, loseBossTime });
  }

  private setBossUpdate(record: DemonBossRecord) {
    const wasAlive = GameData.demonData.getBoss(record.templateId)?.isAlive();
    const boss = refill(record);
    if (!wasAlive || boss?.isAlive()) return;
    forgetEntry(record);
    this.notify('WORLD_SCENE_VIEW_DEMON', record.templateId);
    this.notify('DEMON_BOSS_UPDATE');
  }

  private setBossRefresh(records: DemonBossRecord[]) {
    for (const record of records) {
      refill(record);
      forgetEntry(record);
    }
    this.notify('DEMON_BOSS_UPDATE');
  }
}

function refill(record: DemonBossRecord): DemonBoss | null {
  const boss = GameData.demonData.getBoss(record.templateId);
  boss?.setData(record);
  boss?.update();
  return boss;
}

function forgetEntry({ templateId }: DemonBossRecord) {
  const { activityData } = GameData.profile;
  activityData.demonEnterList = activityData.demonEnterList.filter((id) => id !== templateId);
}
