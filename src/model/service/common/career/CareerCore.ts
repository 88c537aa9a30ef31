import { Service } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import type { CareerRecord } from '@/model/meta/career/CareerData';
import type { CareerInfo, LevelAward, RecordLog } from '@/model/meta/career/CareerInfo';
import { GameData } from '@/model/meta/GameData';

/** A player who holds records has another name now. */
interface Renamed {
  profileId: number;
  name: string;
}

declare module '@/core/mvc' {
  interface Answers {
    1631: CareerRecord;
  }
  interface Notifications {
    /** The award of a photo was shown: the albums lie free again. */
    CAREER_RECORD_REFRESH: undefined;
  }
}

/** The rules that all careers share. Each career stands on them in a file of its own. */
export abstract class CareerCore extends Service {
  private readonly levelChecks: Record<number, () => void> = {};

  override onRegister() {
    super.onRegister();
    this.onRpc(1631, this.setCareerUpdate);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.featureData.on('FEATURE_UPDATE', this, this.onFeatureUpdate);
  }

  override onUninitialize() {
    super.onUninitialize();
    GameData.featureData.off('FEATURE_UPDATE', this, this.onFeatureUpdate);
  }

  /** A career may have opened. */
  protected onFeatureUpdate(): void {
    for (const check of Object.values(this.levelChecks)) check.call(this);
  }

  /** Looks at the level awards whenever the player has gained experience in the career. */
  protected onCareerUpdate(type: number, check: () => void): void {
    this.levelChecks[type] = check;
  }

  private setCareerUpdate(record: CareerRecord) {
    const career = GameData.careerData.careerMap[record.templateId];
    if (!career) return;
    career.setData(record);
    career.update();
    this.levelChecks[record.templateId]?.call(this);
  }

  protected setLevelAwards(
    type: number,
    info: CareerInfo,
    levels: readonly Pick<LevelAward, 'level' | 'awards'>[],
  ): void {
    const own = GameData.careerData.getCareerByType(type)!.level;
    info.levelAwardList = levels.map(({ level, awards }) => {
      return { level, awards, available: level <= own, received: info.levelAwardReceiveds.includes(level) };
    });
  }

  /** 1 while any of them can be taken. */
  protected countLevelAwards(info: CareerInfo): number {
    info.hasLevelAward = info.levelAwardList.some(({ available, received }) => available && !received);
    return Number(info.hasLevelAward);
  }

  /** 1 while a photo of these kinds can be activated. */
  protected countPhotos({ counts, activated }: CareerInfo, kinds: readonly { id: number }[]): number {
    return Number(kinds.some(({ id }) => counts[id] > 0 && !activated.includes(id)));
  }

  protected showPhotoAward(award: Goods | null): void {
    const updateRecordList = () => this.notify('CAREER_RECORD_REFRESH');
    if (award) AwardResultView.alert({ awardList: [award] }, updateRecordList);
    else updateRecordList();
  }

  protected renameHolder(logs: readonly RecordLog[], { profileId, name }: Renamed): void {
    for (const log of logs) {
      if (log.profileId === profileId) log.profileName = name;
      if (log.lastProfileId === profileId) log.lastProfileName = name;
    }
  }
}

export type { Renamed };
