import { FeatureCommonTab } from '@/component';
import type { Feature } from '@/model/meta/feature/Feature';
import { WarriorPhoto } from '@/model/meta/warrior/WarriorPhoto';

const ENTRY_TAB = 10040301;

export interface WarriorPhotoFeatureData {
  feature: Feature;
  photo: WarriorPhoto;
}

/** A tab of an entry's frame. That of the entry itself has its red dot. */
export class WarriorPhotoFeatureTab extends FeatureCommonTab<WarriorPhotoFeatureData> {
  override get feature(): Feature | null {
    return this.dataSource?.feature ?? null;
  }

  override isShowTip(): boolean {
    return this.feature?.id === ENTRY_TAB && this.dataSource!.photo.hasFlag(WarriorPhoto.FLAG_READY);
  }

  protected override subjectOf({ photo }: WarriorPhotoFeatureData): WarriorPhoto {
    return photo;
  }
}
