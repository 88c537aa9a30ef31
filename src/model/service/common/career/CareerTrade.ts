import { Service } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import type { CareerInfo, LevelAward } from '@/model/meta/career/CareerInfo';
import { GameData } from '@/model/meta/GameData';

/** A player who holds records has another name now. */
export interface Renamed {
  profileId: number;
  name: string;
}

declare module '@/core/mvc' {
  interface Notifications {
    /** The award of a photo was shown: the albums lie free again. */
    CAREER_RECORD_REFRESH: undefined;
  }
}

/** What a fisher, a hunter and a farmer have alike: awards of levels, an album of photos, and the server's records. */
export abstract class CareerTrade extends Service {
  protected abstract readonly type: number;
  protected abstract readonly info: CareerInfo;

  override onRegister() {
    super.onRegister();
    this.onNotify('CAREER_UPDATE', ({ data }) => data.templateId === this.type && this.updateLevelAward());
  }

  override onInitialize() {
    super.onInitialize();
    GameData.featureData.on('FEATURE_UPDATE', this, this.onFeatureUpdate);
  }

  protected abstract updateLevelAward(): void;

  /** The career may have opened. */
  protected onFeatureUpdate(): void {
    this.updateLevelAward();
  }

  protected setLevelAwards(levels: readonly Pick<LevelAward, 'level' | 'awards'>[]): void {
    const own = GameData.careerData.getCareerByType(this.type)!.level;
    this.info.levelAwardList = levels
      .filter(({ awards }) => awards.length)
      .map(({ level, awards }) => {
        return { level, awards, available: level <= own, received: this.info.levelAwardReceiveds.includes(level) };
      });
  }

  /** 1 while any of them can be taken. */
  protected countLevelAwards(): number {
    this.info.hasLevelAward = this.info.levelAwardList.some(({ available, received }) => available && !received);
    return Number(this.info.hasLevelAward);
  }

  /** 1 while a photo of these kinds can be activated. */
  protected countPhotos(kinds: readonly { id: number }[]): number {
    const { counts, activated } = this.info;
    return Number(kinds.some(({ id }) => counts[id] > 0 && !activated.includes(id)));
  }

  protected showPhotoAward(award: Goods | null): void {
    const updateRecordList = () => this.notify('CAREER_RECORD_REFRESH');
    if (award) AwardResultView.alert({ awardList: [award] }, updateRecordList);
    else updateRecordList();
  }

  protected renameHolder({ profileId, name }: Renamed): void {
    for (const log of this.info.recordLogs) {
      if (log.profileId === profileId) log.profileName = name;
      if (log.lastProfileId === profileId) log.lastProfileName = name;
    }
  }
}
