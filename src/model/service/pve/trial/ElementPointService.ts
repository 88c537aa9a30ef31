/*
 * Sends attacks and award requests for the element tiers and writes the answers into
 * GameData.elementPointData and the profile. A guard who falls and one who flees both end up in
 * setElementTierUpdate, while taking the box of a tier moves currentTier on. Each answer also asks
 * for a recount of the red dot through checkElementPoint, which defers the work to
 * doCheckElementPoint. Feature updates and the daily timer ask for the same recount.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { ElementTierTemplate } from '@/conf/trial/trial';
import { Facade, Service } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import { GameData } from '@/model/meta/GameData';
import { ElementTierRecord } from '@/model/meta/trial/ElementTier';
import { ElementFastAttackCmd } from '@/modules/pve/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { FightService } from '../fight/FightService';

const ELEMENT_FIGHT = 34;
const SEEN = 'TIPTIME_ELEMENT_POINT';

declare module '@/core/mvc' {
  interface Answers {
    30050: number; // the tier whose award was taken
    30051: number; // the guard who has fallen
    30052: { tier: number; name: string }; // who has passed a tier first
    30053: number[]; // the tiers whose awards for everybody were taken
    30054: number; // the tier that begins anew
    30055: number; // the guard who has fled
  }
  interface Notifications {
    ELEMENT_POINT_AWARD_UPDATE: undefined;
    /** The tier that is fought has changed. */
    ELEMENT_POINT_REFRESH: undefined;
    /** The box of a tier opens. */
    ELEMENT_POINT_SHOW_AWARD: ElementTierTemplate;
  }
}

/** Tiers of five guards, an award for each tier, and one for everybody when somebody has passed it first. */
export class ElementPointService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(30050, this.setElementTierPassAwardReceive);
    this.onRpc(30051, this.setElementTierUpdate);
    this.onRpc(30052, this.setElementTierRecordUpdate);
    this.onRpc(30053, this.setElementTierRecordAwardReceive);
    this.onRpc(30054, this.setElementTierReset);
    this.onRpc(30055, this.setElementTierFastAttack);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.featureData.on('FEATURE_UPDATE', this, this.checkElementPoint);
    // Lets the dot be counted again on a new day even when no answer arrives.
    DateUtil.onDaily(this, this.checkElementPoint);
    this.checkElementPoint();
  }

  attack(pointId: number): void {
    this.getService(FightService).startFight(new FightParamsContext(ELEMENT_FIGHT, { templateId: pointId }));
  }

  /** Opens the box of a tier. */
  receivePassAward(tier: number): void {
    this.rpcOnce('pveRO', 'receiveElementTierPassAward', [tier]);
  }

  receiveElementTierAllAward(tier: number): void {
    this.rpcOnce('pveRO', 'receiveElementTierAllAward', [tier]);
  }

  checkElementPoint(): void {
    CallLater.add(this, this.doCheckElementPoint);
  }

  private setElementTierUpdate(pointId: number) {
    // A guard without a template falls back to key 0, and when the map holds no tier under the key
    // the update ends here.
    const tier = GameData.elementPointData.elementTierMap[GameConfig.getElementPointTemplate(pointId)?.tier ?? 0];
    if (!tier) return;
    // The id is added once, so a repeated answer for 7101 leaves [7101] as it is. The list is
    // replaced rather than changed in place.
    if (!tier.passPoint.includes(pointId)) tier.passPoint = [...tier.passPoint, pointId];
    this.notify('ELEMENT_POINT_REFRESH');
    this.checkElementPoint();
  }

  private setElementTierPassAwardReceive(tierId: number) {
    // Closed first, so that even an unknown tier leaves no request open.
    this.answered('receiveElementTierPassAward');
    const { elementPointData } = GameData;
    const tier = elementPointData.elementTierMap[tierId];
    if (tier) {
      tier.receivePass = true;
      // After tier 1 this becomes 2. The last tier has no next template, so currentTier stays
      // where it is.
      elementPointData.currentTier = tier.getNextTemplate()?.id ?? elementPointData.currentTier;
      // Belongs to the tier whose box was opened, not to the one that currentTier points to by
      // now.
      const template = tier.getTemplate();
      // Nobody sees the box any more.
      if (!Facade.isHeard('ELEMENT_POINT_SHOW_AWARD')) AwardResultView.alert({ awardList: template.passAwardItems });
      this.notify('ELEMENT_POINT_SHOW_AWARD', template);
    }
    this.checkElementPoint();
  }

  private setElementTierRecordUpdate(record: { tier: number; name: string }) {
    const { elementTierRecordMap: map, elementTierRecordList: list } = GameData.elementPointData;
    // A known record is updated in place, so the list and the map go on sharing one object.
    const known = map[record.tier] ?? new ElementTierRecord();
    known.setData(record);
    // Has to be asked before the map is written below; afterwards the entry would always exist and
    // a new record would never get into the list.
    if (!map[record.tier]) list.push(known);
    map[record.tier] = known;
    this.notify('ELEMENT_POINT_AWARD_UPDATE');
    this.checkElementPoint();
  }

  /**
   * The answer holds all tiers taken so far, not just the latest. With [1] in the profile and [1,
   * 2] arriving, only tier 2 is fresh and only its items are shown.
   */
  private setElementTierRecordAwardReceive(received: number[] = []) {
    this.answered('receiveElementTierAllAward');
    const { commonData } = GameData.profile;
    // Compared before the profile is overwritten on the next line, or nothing would ever be fresh.
    const fresh = received.filter((tier) => !commonData.elementTierAwards.includes(tier));
    commonData.elementTierAwards = received;
    const awardList = fresh.flatMap((tier) => GameConfig.getElementTierTemplate(tier)?.allAwardItems ?? []);
    if (awardList.length) AwardResultView.alert({ awardList });
    this.notify('ELEMENT_POINT_AWARD_UPDATE');
    this.checkElementPoint();
  }

  /** A tier that wasn't finished by midnight. */
  private setElementTierReset(tierId: number) {
    const tier = GameData.elementPointData.elementTierMap[tierId];
    // Only the fallen guards are forgotten; currentTier and receivePass keep their values.
    if (tier) tier.passPoint = [];
    this.notify('ELEMENT_POINT_REFRESH');
    this.checkElementPoint();
  }

  /** No fight follows, so nobody waits for one any more. */
  private setElementTierFastAttack(pointId: number) {
    this.getService(FightService).startFailed();
    // A guard who fled counts like one who was beaten, so the tier can be completed with him.
    this.setElementTierUpdate(pointId);
    ElementFastAttackCmd.start(pointId);
  }

  private doCheckElementPoint() {
    const { featureData, elementPointData } = GameData;
    // While the trial is closed the dot is left as it was, not set to 0.
    if (!featureData.isFeatureOpen(FeatureId.ELEMENT_TOWER)) return;
    const tier = elementPointData.getBattleElementTier();
    // The local tip and an unopened box add up, so both together give 2. Awards for everybody
    // never add to that: they only lift a count of 0 to 1, however many are waiting.
    let count = GameData.checkLocalTipTime(SEEN) ? 1 : 0;
    if (tier?.receive() && !tier.receivePass) count++;
    if (!count && elementPointData.elementTierRecordList.some((record) => record.checkAvailable())) count = 1;
    featureData.getFeature(FeatureId.ELEMENT_TOWER).setTipNum(count);
  }
}
