/*
 * Keeps the flags on the gu, and the tip numbers of three features, in step with the data they
 * depend on. A change in a watched item pack, cooldown or feature calls a check, which hands the
 * matching `doCheck` method to `GameUtil.addCallLater`. That method sets a flag on each gu of a
 * list and passes a count to the feature. Subscriptions made on initializing are taken back on
 * uninitializing.
 */
import { GameData } from '@/model/meta/GameData';
import { Gu } from '@/model/meta/gu/Gu';
import type { Updater } from '@/model/meta/Updater';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { GameUtil } from '@/utils/GameUtil';
import { GuMother } from './GuMother';

const [LIST, STAR, WASH] = [10021701, 1002170102, 1002170103];
const WASHES = 2157;
const [CURRENCIES, PROPS, CARDS] = [1, 2, 8];

/** The red dots of the gu. */
export abstract class GuTips extends GuMother {
  override onInitialize() {
    super.onInitialize();
    for (const [data, check] of this.getWatched()) data.onUpdate(this, check);
    GameData.featureData.on('FEATURE_UPDATE', this, this.checkGuActivateTip);
    this.checkGuTip();
  }

  override onUninitialize() {
    super.onUninitialize();
    // The list is built anew here, but the checks are methods of the prototype, so these are the
    // same functions that `onUpdate` was given.
    for (const [data, check] of this.getWatched()) data.offUpdate(this, check);
    GameData.featureData.off('FEATURE_UPDATE', this, this.checkGuActivateTip);
  }

  /** All of them, and those of the heroes who could be served. */
  checkGuTip(): void {
    this.checkCards();
    this.checkGuWashTip();
    this.getService(WarriorService).checkGuEquipTip();
  }

  checkGuActivateTip(): void {
    GameUtil.addCallLater(this, this.doCheckGuActivateTip);
  }

  checkGuStarTip(): void {
    GameUtil.addCallLater(this, this.doCheckGuStarTip);
  }

  checkGuWashTip(): void {
    GameUtil.addCallLater(this, this.doCheckGuWashTip);
  }

  private getWatched(): [data: Updater, check: () => void][] {
    const pack = (index: number) => GameData.itemData.getItemPack(index);
    return [
      [pack(CARDS), this.checkCards],
      [pack(CURRENCIES), this.checkPrices],
      [pack(PROPS), this.checkGuWashTip],
      [GameData.profile.getCd(WASHES), this.checkGuWashTip],
    ];
  }

  private checkCards() {
    this.checkGuActivateTip();
    this.checkGuStarTip();
  }

  private checkPrices() {
    this.checkGuStarTip();
    this.checkGuWashTip();
  }

  private doCheckGuActivateTip() {
    const { featureData, guData } = GameData;
    // While the feature is closed, the flags stay as they were too, not just the number.
    if (!featureData.isFeatureOpen(LIST)) return;
    featureData.getFeature(LIST).setTipNum(mark(guData.guList, Gu.FLAG_ACTIVE, (gu) => gu.canActivate()));
  }

  private doCheckGuStarTip() {
    const { featureData, guData } = GameData;
    featureData.getFeature(STAR).setTipNum(mark(guData.recruitedList, Gu.FLAG_STAR, (gu) => gu.canUpgradeStar()));
  }

  /** At most two: one for washing, one for talents. */
  private doCheckGuWashTip() {
    const { featureData, guData, profile } = GameData;
    const isLeft = profile.getCd(WASHES).getValue() > 0;
    const kinds = [
      mark(guData.recruitedList, Gu.FLAG_WASH, (gu) => isLeft && !gu.washAllOrange),
      mark(guData.recruitedList, Gu.FLAG_TALENT, (gu) => gu.canUpgradeTalent()),
    ];
    // Counts kinds, not gu: five that can be washed and none with a talent to raise give 1.
    featureData.getFeature(WASH).setTipNum(kinds.filter(Boolean).length);
  }
}

/** Gives the flag to those of whom it holds, takes it from the others, and tells how many have it. */
function mark(gus: readonly Gu[], flag: number, holds: (gu: Gu) => boolean): number {
  // Setting the flag to false matters as much as setting it to true, or a gu that no longer
  // qualifies would still be counted.
  for (const gu of gus) gu.setFlag(flag, holds(gu));
  return gus.filter((gu) => gu.hasFlag(flag)).length;
}
