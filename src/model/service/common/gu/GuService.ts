import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { Gu, type GuNews } from '@/model/meta/gu/Gu';
import type { GuMergeResult } from '@/model/meta/gu/GuMerge';
import type { Updater } from '@/model/meta/Updater';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { afterBanner } from '@/model/service/common/quests/stage';
import { countIfOpen, markHeroes } from '@/model/service/common/warrior/heroDots';
import { GuActivateCmd, GuMergeResultCmd, GuMutateCmd, GuStarUpgradeCmd, GuTalentCmd } from '@/modules/major/commands';
import { CallLater } from '@/utils/CallLater';

const [CURRENCIES, PROPS, CARDS] = [1, 2, 8];

declare module '@/core/mvc' {
  interface Answers {
    1483: GuNews; // the gu has mutated
    1484: GuNews; // the talent of the gu has broken through
    1485: GuNews; // the gu was activated
    1486: GuNews; // the gu has gained a star
    1487: { linkList: GuNews[]; breakList?: GuNews[] | null };
    1488: GuNews; // an attribute was locked or unlocked
    1489: GuNews; // what a wash has offered was taken or let go
    1490: Goods[]; // what three cards have become
    1491: GuNews; // what a wash offers
    1512: GuNews[]; // the gu that serve fewer heroes now
    1527: GuMergeResult[];
  }
  interface Notifications {
    GU_MERGE_ALL_SUCC: GuMergeResult[];
    GU_MERGE_SUCC: Goods[];
    GU_WASHED: Gu;
    /** What a wash has offered was answered. True: it has brought the last attributes into the orange band. */
    GU_WASH_SAVED: { gu: Gu; reached: boolean };
  }
}

/** Spirit gu: how they grow, whom they serve, and what their cards are melted into. */
export class GuService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(1483, this.setMutateSucc);
    this.onRpc(1484, this.setUpdateTalentLevel);
    this.onRpc(1485, this.setActive);
    this.onRpc(1486, this.setUpgradeStar);
    this.onRpc(1487, this.setLinkWarrior);
    this.onRpc(1488, this.setLock);
    this.onRpc(1489, this.setSave);
    this.onRpc(1490, this.setMergeSucc);
    this.onRpc(1491, this.setWash);
    this.onRpc(1512, this.setBreakWarrior);
    this.onRpc(1527, this.setAllMerge);
    this.onNotify('WARRIOR_CHANGED', this.checkGuEquipTip);
    this.onNotify('FORMATION_DEFAULT_CHANGE', this.checkGuEquipTip);
  }

  override onInitialize() {
    super.onInitialize();
    const { guData, warriorData } = GameData;
    guData.init();
    for (const { gear } of warriorData.recruitedList) for (const slot of gear.guList) slot.gu = null;
    for (const gu of guData.recruitedList) fillSlots(gu);
    // After a reconnect, pages of theirs may be open.
    for (const gu of guData.guList) gu.update();
    guData.update();
    for (const [data, check] of this.getWatched()) data.onUpdate(this, check);
    GameData.featureData.on('FEATURE_UPDATE', this, this.checkGuActivateTip);
    this.checkGuTip();
  }

  active({ templateId }: Gu): void {
    this.rpcOnce('guRO', 'active', [templateId]);
  }

  upgradeStar({ templateId }: Gu): void {
    this.rpcStep('guRO', 'upgradeStar', [templateId]);
  }

  private setActive(record: GuNews) {
    this.answered('active', record.templateId);
    const gu = this.change(record);
    if (gu) GuActivateCmd.start(gu.templateId, null, false);
  }

  private setUpgradeStar(record: GuNews) {
    const oldStar = GameData.guData.guMap[record.templateId]?.star ?? 0;
    this.answered('upgradeStar', record.templateId);
    const gu = this.change(record);
    if (gu) GuStarUpgradeCmd.start({ gu, oldStar, newStar: gu.star });
  }

  wash({ templateId }: Gu): void {
    this.rpcStep('guRO', 'wash', [templateId]);
  }

  /** Locks an attribute, or unlocks it. */
  lockAttr({ templateId }: Gu, type: number): void {
    this.rpcOnce('guRO', 'lockAttr', [templateId, type], `${templateId} ${type}`);
  }

  /** Takes what the last wash offers, or lets it go. Nobody decides on an offer that he hasn't seen. */
  saveWash({ templateId }: Gu, keep: boolean): void {
    if (!this.isAsked('wash', templateId)) this.rpcOnce('guRO', 'saveWash', [templateId, keep]);
  }

  upgradeTalent({ templateId }: Gu): void {
    this.rpcStep('guRO', 'upgradeTalent', [templateId]);
  }

  private setWash(record: GuNews) {
    this.answered('wash', record.templateId);
    const gu = this.change(record);
    if (!gu) return;
    gu.showOrigin = false;
    this.notify('GU_WASHED', gu);
  }

  private setLock(record: GuNews) {
    this.answered('lockAttr');
    this.change(record);
  }

  private setSave(record: GuNews) {
    const wasOrange = GameData.guData.guMap[record.templateId]?.washAllOrange;
    this.answered('saveWash', record.templateId);
    const gu = this.change(record);
    if (gu) this.notify('GU_WASH_SAVED', { gu, reached: !wasOrange && gu.washAllOrange });
  }

  private setMutateSucc(record: GuNews) {
    const gu = this.change(record);
    if (gu) afterBanner(gu, () => GuMutateCmd.start(gu));
  }

  private setUpdateTalentLevel(record: GuNews) {
    this.answered('upgradeTalent', record.templateId);
    const gu = this.change(record);
    if (gu) GuTalentCmd.start(gu);
  }

  /** Takes the gu's new state. Null for a gu that the sheets don't know. */
  private change(record: GuNews): Gu | null {
    const { guData } = GameData;
    const gu = guData.guMap[record.templateId];
    if (!gu) return null;
    gu.change(record);
    guData.update();
    this.checkGuTip();
    return gu;
  }

  linkWarrior(warriorId: number, guIds: number[], pos: number): void {
    this.rpcLast('guRO', 'linkWarrior', [warriorId, guIds, pos]);
  }

  breakWarrior(warriorId: number, guIds: number[], pos: number): void {
    this.rpcLast('guRO', 'breakWarrior', [warriorId, guIds, pos]);
  }

  private setLinkWarrior({ linkList = [], breakList }: Answers[1487]) {
    this.takeLinks(breakList ?? []);
    for (const record of linkList) {
      const gu = GameData.guData.guMap[record.templateId];
      if (!gu) continue;
      gu.setData(record);
      fillSlots(gu);
      gu.update();
    }
    this.endLinks();
  }

  private setBreakWarrior(records: GuNews[]) {
    this.takeLinks(records);
    this.endLinks();
  }

  private endLinks() {
    this.answeredWish(['linkWarrior', 'breakWarrior'], ([warriorId, guIds, pos], method) => {
      const slot = slotOf(warriorId as number, pos as number);
      return (guIds as number[]).every((id) => slot?.gu?.templateId === id) === (method === 'linkWarrior');
    });
    GameData.guData.update();
    this.checkGuEquipTip();
  }

  /** The slots of heroes whom these serve no more are empty then. */
  private takeLinks(records: GuNews[]) {
    for (const record of records) {
      const gu = GameData.guData.guMap[record.templateId];
      if (!gu) continue;
      const before = gu.linkWarriorInfo;
      gu.setData(record);
      for (const [id, pos] of Object.entries(before)) {
        const slot = gu.linkWarriorInfo[Number(id)] !== pos && slotOf(Number(id), pos);
        if (!slot) continue;
        slot.gu = null;
        slot.update();
      }
      gu.update();
    }
  }

  /** Melts three cards into one. */
  merge(itemIds: number[]): void {
    this.rpcOnce('guRO', 'merge', [itemIds], null);
  }

  allMerge(itemIds: number[]): void {
    this.rpcOnce('guRO', 'allMerge', [itemIds], null);
  }

  private setMergeSucc(awards: Goods[]) {
    this.answered('merge');
    if (GameData.guData.furnaceShown) this.notify('GU_MERGE_SUCC', awards);
    else AwardResultView.alert({ awardList: AwardItem.generate(awards), notMerge: true });
  }

  private setAllMerge(results: GuMergeResult[]) {
    this.answered('allMerge');
    this.notify('GU_MERGE_ALL_SUCC', results);
    GuMergeResultCmd.start(results);
  }

  /** All of them, and those of the heroes who could be served. */
  checkGuTip(): void {
    this.checkCards();
    this.checkGuWashTip();
    this.checkGuEquipTip();
  }

  checkGuActivateTip(): void {
    CallLater.add(this, this.doCheckGuActivateTip);
  }

  checkGuStarTip(): void {
    CallLater.add(this, this.doCheckGuStarTip);
  }

  checkGuWashTip(): void {
    CallLater.add(this, this.doCheckGuWashTip);
  }

  /** Marks the heroes whom a gu could serve. */
  checkGuEquipTip(): void {
    CallLater.add(this, this.doCheckGuEquipTip);
  }

  private getWatched(): [data: Updater, check: () => void][] {
    const pack = (index: number) => GameData.itemData.getItemPack(index);
    return [
      [pack(CARDS), this.checkCards],
      [pack(CURRENCIES), this.checkPrices],
      [pack(PROPS), this.checkGuWashTip],
      [GameData.profile.getCd(CounterId.GU_WASHES), this.checkGuWashTip],
    ];
  }

  private checkCards() {
    this.checkGuEquipTip();
    this.checkGuActivateTip();
    this.checkGuStarTip();
  }

  private checkPrices() {
    this.checkGuStarTip();
    this.checkGuWashTip();
  }

  private doCheckGuActivateTip() {
    const { featureData, guData } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.GU_LIST)) return;
    featureData.getFeature(FeatureId.GU_LIST).setTipNum(mark(guData.guList, Gu.FLAG_ACTIVE, (gu) => gu.canActivate()));
  }

  private doCheckGuStarTip() {
    const { featureData, guData } = GameData;
    featureData
      .getFeature(FeatureId.GU_STAR)
      .setTipNum(mark(guData.recruitedList, Gu.FLAG_STAR, (gu) => gu.canUpgradeStar()));
  }

  private doCheckGuEquipTip() {
    countIfOpen(FeatureId.GU_EQUIP, () => markHeroes(Warrior.FLAG_GU, (warrior) => warrior.gear.hasCanEquipGuPos()));
  }

  /** At most two: one for washing, one for talents. */
  private doCheckGuWashTip() {
    const { featureData, guData, profile } = GameData;
    const isLeft = profile.getCd(CounterId.GU_WASHES).getValue() > 0;
    const kinds = [
      mark(guData.recruitedList, Gu.FLAG_WASH, (gu) => isLeft && !gu.washAllOrange),
      mark(guData.recruitedList, Gu.FLAG_TALENT, (gu) => gu.canUpgradeTalent()),
    ];
    featureData.getFeature(FeatureId.GU_WASH).setTipNum(kinds.filter(Boolean).length);
  }
}

const slotOf = (warriorId: number, pos: number) => GameData.warriorData.getWarrior(warriorId)?.gear.guMap[pos];

/** Puts a gu into the slots in which it serves. */
function fillSlots(gu: Gu): void {
  for (const [id, pos] of Object.entries(gu.linkWarriorInfo)) {
    const slot = slotOf(Number(id), pos);
    if (!slot) continue;
    // Whoever served there has given way.
    if (slot.gu && slot.gu !== gu) delete slot.gu.linkWarriorInfo[Number(id)];
    slot.gu = gu;
    slot.update();
  }
}

/** Gives the flag to those of whom it holds, takes it from the others, and tells how many have it. */
function mark(gus: readonly Gu[], flag: number, holds: (gu: Gu) => boolean): number {
  for (const gu of gus) gu.setFlag(flag, holds(gu));
  return gus.filter((gu) => gu.hasFlag(flag)).length;
}
