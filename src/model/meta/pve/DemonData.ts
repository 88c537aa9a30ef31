import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { DemonBoss, type DemonBossRecord } from './DemonBoss';

interface DemonRecord {
  bossList?: DemonBossRecord[];
  loseBoss?: number;
  loseBossTime?: number;
}

/** Demons on the world map. */
export class DemonData extends Updater {
  bossList: DemonBoss[] = [];
  /** The one to which the player last lost, and when. */
  loseBoss = 0;
  loseBossTime = 0;
  /** The one that a forced attack waits for, while the player buys some; 0: none. */
  forceTemplateId = 0;

  /** Some demon still drops a part that the player lacks. */
  get hasUnactivatedDemon(): boolean {
    return this.bossList.some((boss) => boss.getSuitPart()?.activated === false);
  }

  /** It drops a part that the player lacks, is weaker than the one that has beaten him today, and a challenge is left. */
  invites(boss: DemonBoss): boolean {
    if (!boss.isAlive() || !boss.dropsMissingPart()) return false;
    const winner = DateUtil.isToday(this.loseBossTime) ? this.getBoss(this.loseBoss) : null;
    const isWeaker = !winner || boss.getTemplate().level < winner.getTemplate().level;
    return isWeaker && GameData.profile.getCd(CounterId.DEMONS).getValue() > 0;
  }

  /** Demons that the sheet doesn't know are left out. */
  override setData({ bossList = [], ...losses }: DemonRecord): void {
    super.setData(losses);
    this.bossList = bossList
      .filter(({ templateId }) => GameConfig.getDemonTemplate(templateId))
      .map((record) => {
        const boss = this.getBoss(record.templateId) ?? new DemonBoss(record.templateId);
        boss.setData(record);
        return boss;
      });
  }

  getBoss(templateId: number): DemonBoss | null {
    return this.bossList.find((boss) => boss.templateId === templateId) ?? null;
  }
}
