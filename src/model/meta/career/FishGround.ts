import type { FishGroundTemplate, FishTemplate } from '@/conf/career/career';
import { GameConfig } from '@/conf/GameConfig';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { type Fields, Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

/** A fish in the photo of its water. */
export class FishPhoto extends Flagable {
  static readonly FLAG_NEW = 1;
  /** It has been caught there. */
  static readonly FLAG_ACTIVE = 2;

  constructor(readonly templateId = 0) {
    super();
  }

  get isActive(): boolean {
    return this.hasFlag(FishPhoto.FLAG_ACTIVE);
  }

  get isSpecial(): boolean {
    return this.getTemplate().special;
  }

  getTemplate(): FishTemplate {
    return GameConfig.getFishTemplate(this.templateId)!;
  }
}

/** Water to fish in, with the photo that shows all its fish. */
export class FishGround extends Updater {
  templateId = 0;
  /** Its photo is activated. */
  actived = false;
  /** The fish that were caught here. */
  fishTypeActived: number[] = [];
  /** Until then it is 龍魚仙境. */
  advancedEndTime = 0;
  /** That has just begun, and was not announced yet. */
  showAdvance = false;
  /** A buyer waits for the answer about the last fish. */
  eventBuyFish = 0;

  #photos: Record<number, FishPhoto> | null = null;

  get fishPhotoMap(): Record<number, FishPhoto> {
    this.#photos ??= Object.fromEntries(
      this.getTemplate()
        .fishList.filter((id) => !GameConfig.getFishTemplate(id)!.hidePhoto)
        .map((id) => [id, new FishPhoto(id)]),
    );
    return this.#photos;
  }

  get fishPhotoList(): FishPhoto[] {
    return this.getTemplate().fishList.flatMap((id) => this.fishPhotoMap[id] ?? []);
  }

  get isAdvanced(): boolean {
    return this.advancedEndTime > DateUtil.now();
  }

  get hasNewPhoto(): boolean {
    return this.fishPhotoList.some((photo) => photo.hasFlag(FishPhoto.FLAG_NEW));
  }

  getTemplate(): FishGroundTemplate {
    return GameConfig.getFishGroundTemplate(this.templateId)!;
  }

  /** The scene in which it lies is open. */
  isOpened(): boolean {
    const point = GameConfig.getPvePointTemplate(this.getTemplate().pointId);
    return !!point && !!GameData.pveData.getScene(point.scene)?.open;
  }

  /** Every fish of its photo was caught here. */
  isAllActive(): boolean {
    return this.fishPhotoList.every((photo) => photo.isActive);
  }

  /** Its photo is complete, and waits to be activated. */
  canActivate(): boolean {
    return !this.actived && this.isAllActive();
  }

  override setData(record: Fields<FishGround>): void {
    super.setData(record);
    for (const photo of this.fishPhotoList) {
      photo.setFlag(FishPhoto.FLAG_ACTIVE, this.fishTypeActived.includes(photo.templateId));
    }
  }

  /** Enters a catch. False when it had been caught here before, or isn't in the photo. */
  addFish(fishId: number): boolean {
    const photo = this.fishPhotoMap[fishId];
    if (!photo || this.fishTypeActived.includes(fishId)) return false;
    photo.addFlag(FishPhoto.FLAG_NEW | FishPhoto.FLAG_ACTIVE);
    this.fishTypeActived = [...this.fishTypeActived, fishId];
    this.update();
    return true;
  }

  override dropData(): void {
    super.dropData();
    for (const photo of Object.values(this.#photos ?? {})) {
      photo.removeFlag(FishPhoto.FLAG_NEW | FishPhoto.FLAG_ACTIVE);
    }
  }
}
