/*
 * Works out how many red dots the spirit features show and writes the counts to
 * GameData.featureData. The public checks only hand a private doCheck method to
 * GameUtil.addCallLater, and that method reads GameData when it runs. The formation, level and
 * star checks go through mark, which also leaves a flag on the objects it counts; the photo and
 * tracking checks set numbers alone.
 */
import { GameConfig } from '@/conf/GameConfig';
import { Service } from '@/core/mvc';
import { Elf } from '@/model/meta/elf/Elf';
import { ElfPosition } from '@/model/meta/elf/ElfPosition';
import { ElfTreasureData } from '@/model/meta/elf/ElfTreasureData';
import type { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { GameUtil } from '@/utils/GameUtil';

/**
 * Feature ids: setTipNum looks each one up in GameData.featureData to give it its count.
 */
const FORMATION = 1900101;
const UPGRADE = 1900102;
const STAR_UP = 1900103;
const PHOTO = 1900106;

/** Reminds of advanced tracking once a day, until the player has looked at it. */
const TREASURE_LEVEL_TIP = 'LOCAL_ELF_TREASURE_LEVEL_TIP';

/** The red dots of the spirits. */
export abstract class ElfTips extends Service {
  checkTip(): void {
    GameUtil.addCallLater(this, this.doCheckElfPositionTip);
    this.checkElfTip();
    this.checkElfPhotoTip();
    this.checkQuestsElfTreasureTip();
  }

  /** Those of levels and stars. */
  checkElfTip(): void {
    GameUtil.addCallLater(this, this.doCheckElfUpgradeTip);
    this.checkElfUpgradeStarTip();
  }

  checkElfUpgradeStarTip(): void {
    GameUtil.addCallLater(this, this.doCheckElfUpgradeStarTip);
  }

  checkElfPhotoTip(): void {
    GameUtil.addCallLater(this, this.doCheckElfPhotoTip);
  }

  checkQuestsElfTreasureTip(): void {
    GameUtil.addCallLater(this, this.doCheckQuestsElfTreasureTip);
  }

  /** The player has looked at advanced tracking today. */
  silenceTreasureLevelTip(): void {
    // The time is stored before the recount is queued, so the recount already finds it under the
    // same key.
    GameData.setLocalTipTime(TREASURE_LEVEL_TIP);
    this.checkQuestsElfTreasureTip();
  }

  private doCheckElfPositionTip() {
    // The flag goes on the position, not on the better elf, so three candidates for one position
    // still add 1.
    setTipNum(FORMATION, mark(GameData.elfData.positionList, ElfPosition.FLAG_BETTER, hasBetterElf));
  }

  private doCheckElfUpgradeTip() {
    setTipNum(UPGRADE, mark(GameData.elfData.getPosElfList(), Elf.FLAG_LEVEL, canUpgrade));
  }

  private doCheckElfUpgradeStarTip() {
    setTipNum(STAR_UP, mark(GameData.elfData.getBagElfList(), Elf.FLAG_STAR, canUpgradeStar));
  }

  private doCheckElfPhotoTip() {
    const { elfData } = GameData;
    // Returning here leaves the feature with the number it had; it isn't set to 0.
    if (!elfData.elfMapPhoto) return;
    const kinds = Object.keys(elfData.elfMapPhoto).map(Number);
    // The number is 1 or 0, however many photos qualify.
    setTipNum(PHOTO, Number(kinds.some((id) => GameConfig.getElfTemplate(id)?.photo && elfData.isPhotoActivate(id))));
  }

  /** The dots of advanced tracking reach the tab by themselves: it is that feature's parent. */
  private doCheckQuestsElfTreasureTip() {
    const { elfData, elfTreasureData } = GameData;
    const isAhead = !elfTreasureData.isAdvanced();
    const reminders = [elfData.isTreasureLevelMet(), GameData.checkLocalTipTime(TREASURE_LEVEL_TIP)];
    // With 2 from checkTreasureLevelTips and both reminders true, the count is 4; once tracking is
    // advanced, the reminders drop out and it is 2.
    const count = elfData.checkTreasureLevelTips() + (isAhead ? reminders.filter(Boolean).length : 0);
    setTipNum(ElfTreasureData.LEVEL_FEATURE, count);
    setTipNum(ElfTreasureData.FEATURE, elfTreasureData.getRestCount());
  }
}

function setTipNum(featureId: number, count: number): void {
  GameData.featureData.getFeature(featureId).setTipNum(count);
}

/** Gives the flag to those of whom it holds, takes it from the others, and tells how many have it. */
function mark<T extends Flagable>(all: readonly T[], flag: number, holds: (one: T) => boolean): number {
  for (const one of all) {
    if (holds(one)) one.addFlag(flag);
    else one.removeFlag(flag);
  }
  return all.filter((one) => one.hasFlag(flag)).length;
}

function hasBetterElf(position: ElfPosition): boolean {
  // A position that isn't active gets an empty list, so it yields false and mark takes its flag
  // away.
  const candidates = position.activate ? GameData.elfData.getPostionElf(position.pos) : [];
  return candidates.some((elf) => position.isBetter(elf));
}

function canUpgrade(elf: Item): boolean {
  const level = elf.getElfLevelTemplate();
  // The template is tested first, since getConsumeList can't be called without one.
  return !!level && !elf.strengthenMax && GameUtil.checkItemConsumeList(level.getConsumeList());
}

function canUpgradeStar(elf: Item): boolean {
  const { elfData } = GameData;
  const step = elf.getElfStarStep();
  // Without a star step, the same flag tells whether checkOpenAwaken holds.
  if (!step) return elf.checkOpenAwaken();
  // All three must hold: with needNum 2, a list of one elf fails even if the cost can be paid.
  return (
    GameUtil.checkItemConsumeList(step.consume) &&
    elfData.getBagElfListByRace(elf).length >= step.needNum &&
    !elfData.hasMoreStarElf(elf)
  );
}
