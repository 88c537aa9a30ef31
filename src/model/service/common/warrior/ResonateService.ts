/*
 * Keeps the resonance, its formations and the platform in step with the server. Public methods
 * check what the client can know and send a request; the shared GameData follows when the answer
 * reaches the handler bound to it in onRegister. An exception is lastOperateTime, which is written
 * as an upgrade is sent and holds the next one back. Handlers write the data first, then update
 * listeners and queue the red dots, which are counted later through CallLater. A hero's move into
 * or out of a slot also raises WARRIOR_CHANGED, to which this service and FosterService listen.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultContext, AwardResultView, type Goods, GuideView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { ResonateData } from '@/model/meta/warrior/ResonateData';
import { ResonatePosition } from '@/model/meta/warrior/ResonatePosition';
import { ResonateState } from '@/model/meta/warrior/ResonateState';
import type { TroughRecord } from '@/model/meta/warrior/ResonateTrough';
import { FOSTER_VALUES, Warrior, type WarriorRecord } from '@/model/meta/warrior/Warrior';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { ResonateUpgradeCmd } from '@/modules/major/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

/**
 * An update of either item has the level dot and the platform dot counted again. The formation dot
 * depends on no cost and is left out.
 */
const CURRENCIES = [10100011, 10100151];

const LEVEL_GUIDE = 23001;
const FORMATION_GUIDE = 24001;

/** Between two levels of the resonance, unless the popup of the first was closed. */
const UPGRADE_PAUSE_MS = 5000;

declare module '@/core/mvc' {
  interface Answers {
    /** Without a `warriorId` the position is empty now. */
    30060: { type: number; pos: number; formId: number; warriorId: number };
    30061: number; // the level
    44461: TroughRecord[]; // the slots that come with the platform
    44462: number; // the slot that is unlocked
    44463: number; // the slot whose wait is over
    44464: TroughRecord & { resetItemList?: Goods[] };
    44465: TroughRecord; // the slot that is empty now
    44466: WarriorRecord[]; // heroes in slots whose levels have changed
  }
  interface Notifications {
    RESONATE_CHANGE_POS: { newForm: WarriorFormState; pos: number };
  }
}

/** The resonance with its formations, and the platform that lends talent and cultivation to others. */
export class ResonateService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(30060, this.setResonateFormation);
    this.onRpc(30061, this.setResonateUpgrade);
    this.onRpc(44461, this.setResonateTroughOpen);
    this.onRpc(44462, this.setUnLockTrough);
    this.onRpc(44463, this.setFinishTroughCold);
    this.onRpc(44464, this.setAddTroughWarrior);
    this.onRpc(44465, this.setDownResonateTrough);
    this.onRpc(44466, this.setTroughWarriorUpdate);
    // A refused upgrade brings no level and no popup, so the pause is lifted here. Otherwise the
    // player would have to wait out the 5000 ms for nothing.
    this.onNotify('REQUEST_REFUSED', ({ data }) => {
      if (data.method === 'upgradeResonate') GameData.resonateData.lastOperateTime = 0;
    });
    // setAddTroughWarrior and setDownResonateTrough raise this as well, so the formation dot is
    // counted again after a move although they don't ask for it themselves.
    this.onNotify('WARRIOR_CHANGED', this.checkHeroes);
    this.onNotify('PROFILE_LEVEL_UP', this.checkResonateLevelTip);
  }

  override onInitialize() {
    super.onInitialize();
    for (const id of CURRENCIES) GameData.itemData.getDefaultItem(id).onUpdate(this, this.checkCurrencies);
    this.checkCurrencies();
    this.checkHeroes();
  }

  /**
   * The time lies in the shared GameData and not in the service. Left as it is, an upgrade sent
   * just before leaving could still block one right after the next login.
   */
  override onUninitialize() {
    super.onUninitialize();
    GameData.resonateData.lastOperateTime = 0;
  }

  resonateUpgrade(): void {
    const { resonateData } = GameData;
    const costs = resonateData.getUpgradeCosts();
    // canPay comes last because with `true` it speaks to the player, and a tap during the pause
    // should pass silently. After an upgrade at 10000, a tap at 14999 is dropped and one at 15000
    // goes on. A lastOperateTime of 0 lies so far back that it blocks nothing.
    if (!costs || DateUtil.now() - resonateData.lastOperateTime < UPGRADE_PAUSE_MS || !canPay(costs, true)) return;
    // Written on sending and not on the answer, so that a second tap is held back while the first
    // is still under way.
    resonateData.lastOperateTime = DateUtil.now();
    this.rpcStep('warriorRO', 'upgradeResonate');
    this.finishGuideOnce(LEVEL_GUIDE);
  }

  /** Form 0 empties the position. */
  changeResonateFormation(type: number, pos: number, formId: number): void {
    // Nothing moves on the client yet. The positions change in setResonateFormation, when the
    // answer is there.
    this.rpcLast('warriorRO', 'changeResonateFormation', [type, pos, formId]);
    this.finishGuideOnce(FORMATION_GUIDE);
  }

  openResonateTrough(): void {
    if (canPay(GameData.resonateTroughData.openCosts, true)) this.rpcOnce('warriorRO', 'openResonateTrough');
  }

  unlockTrough(templateId: number): void {
    const trough = GameData.resonateTroughData.getResonateTroughById(templateId);
    // An unknown id ends here too: its state is undefined, which isn't 'locked'. Past this line
    // the slot is known to exist.
    if (trough?.state !== 'locked' || !canPay(trough.getTemplate().consumeList, true)) return;
    this.rpcOnce('warriorRO', 'unlockTrough', [templateId]);
  }

  /** A wait that has ended while the player made up his mind costs nothing. */
  finishTroughCold(templateId: number): void {
    const data = GameData.resonateTroughData;
    if (data.getResonateTroughById(templateId)?.state !== 'cooling' || !canPay(data.finishColdCosts, true)) return;
    this.rpcOnce('warriorRO', 'finishTroughCold', [templateId]);
  }

  /**
   * Sends only the two ids. The hero's slot, his values and the returned goods are dealt with in
   * setAddTroughWarrior.
   */
  addTroughWarrior(templateId: number, warriorId: number): void {
    this.rpcOnce('warriorRO', 'addTroughWarrior', [templateId, warriorId]);
  }

  downResonateTrough(templateId: number): void {
    this.rpcOnce('warriorRO', 'downResonateTrough', [templateId]);
  }

  private finishGuideOnce(guide: number) {
    if (!GameData.profile.simpleData.isGuideFinish(guide)) this.getService(ProfileService).finishGuide(guide, false);
  }

  private setResonateFormation({ type, pos, formId, warriorId }: Answers[30060]) {
    // Two arrays are equal only if they are the same object, so both are compared as text: [1, 3,
    // 21301] becomes "1,3,21301". An answer that differs in one of the three numbers doesn't match
    // the wish.
    this.answeredWish('changeResonateFormation', (wish) => `${wish}` === `${[type, pos, formId]}`);
    const resonate = GameData.resonateData.getResonateByType(type);
    // Positions count from 1, the list from 0. A position outside the list gives undefined, and
    // the answer changes nothing.
    const position = resonate?.positionList[pos - 1];
    if (!position) return;
    // The old place has to be found before the new one is written; afterwards the search could
    // stop at the new one and leave the form standing twice. If the form already stands at `pos`,
    // both are the same position: it is emptied and filled again.
    const before = warriorId > 0 ? resonate.positionList.find((other) => other.formId === formId) : null;
    // It stands in one place, also when the server names only the new one.
    if (before) before.formId = 0;
    position.formId = warriorId > 0 ? formId : 0;
    resonate.update();
    before?.update();
    this.checkResonateFormationTip();
    const newForm = position.warriorForm;
    // The screen holds the position's update back until the form has flown there.
    if (newForm) this.notify('RESONATE_CHANGE_POS', { newForm, pos });
    // Has to follow the notice, since a listener can't hold back an update that has already gone
    // out.
    position.update();
  }

  private setResonateUpgrade(level: number) {
    const { profile, featureData, resonateData } = GameData;
    this.answered('upgradeResonate');
    profile.commonData.resonateLevel = level;
    // This only queues the dots, so they are counted after the rest of this handler has run.
    this.checkResonateTip();
    ResonateUpgradeCmd.start(level);
    featureData.openFeatureList();
    for (const resonate of resonateData.resonateList) resonate.update();
    resonateData.update();
  }

  private setResonateTroughOpen(troughList: TroughRecord[]) {
    this.answered('openResonateTrough');
    GameData.profile.commonData.openResonateTrough = 1;
    GameData.resonateTroughData.setData({ troughList });
    TipsView.showTextTweenEffect('active_succ');
    this.onTroughsChanged();
  }

  private setUnLockTrough(templateId: number) {
    this.answered('unlockTrough', templateId);
    this.changeTrough({ templateId, unLock: true, coldTime: 0 });
    TipsView.showTextTweenEffect('unlock_succ');
  }

  private setFinishTroughCold(templateId: number) {
    this.answered('finishTroughCold', templateId);
    this.changeTrough({ templateId, coldTime: 0 });
  }

  /**
   * The returned goods are split off, so that `record` holds just what changeTrough passes to the
   * slot. They are shown at the end, and a missing or empty list opens no popup.
   */
  private setAddTroughWarrior({ resetItemList, ...record }: Answers[44464]) {
    this.answered('addTroughWarrior', record.templateId);
    moveWarrior(record.warriorId ?? 0, record.templateId);
    this.changeTrough(record);
    TipsView.showTextTweenEffect('resonate_trough_on_form');
    // FosterService listens to this and takes the cultivation dot from the hero, since one with a
    // troughPosId above 0 has no next layer.
    this.notify('WARRIOR_CHANGED');
    if (resetItemList?.length) AwardResultView.alert(new AwardResultContext(AwardItem.generate(resetItemList)));
  }

  private setDownResonateTrough({ templateId, coldTime = 0 }: Answers[44465]) {
    this.answered('downResonateTrough', templateId);
    const trough = GameData.resonateTroughData.getResonateTroughById(templateId);
    if (!trough) return;
    // Compared before changeTrough brings the new time to the slot. An answer that leaves the
    // waiting time as it was shows no message; a missing coldTime counts as 0.
    if (coldTime !== trough.coldTime) TipsView.showTextTweenEffect('resonate_trough_down_form');
    // The levels were the platform's. What was his own he gave back when he went in.
    moveWarrior(trough.warriorId, 0, { talentLevel: 0, fosterLevel: 0 });
    // Comes after moveWarrior, which takes the hero from trough.warriorId. Once that is 0, nobody
    // could tell whom to release.
    this.changeTrough({ templateId, coldTime, warriorId: 0 });
    this.notify('WARRIOR_CHANGED');
  }

  /**
   * One answer can carry several heroes. Those the client doesn't know are skipped, and the
   * platform is updated once after the last of them.
   */
  private setTroughWarriorUpdate(records: WarriorRecord[]) {
    for (const record of records) {
      const warrior = GameData.warriorData.getWarrior(record.templateId);
      warrior?.change(record);
    }
    this.onTroughsChanged();
  }

  private changeTrough(record: TroughRecord) {
    const trough = GameData.resonateTroughData.getResonateTroughById(record.templateId);
    trough?.change(record);
    this.onTroughsChanged();
  }

  private onTroughsChanged() {
    GameData.resonateTroughData.update();
    this.checkResonateTroughTip();
  }

  private checkCurrencies() {
    this.checkResonateLevelTip();
    this.checkResonateTroughTip();
  }

  private checkHeroes() {
    this.checkResonateFormationTip();
    this.checkResonateTroughTip();
  }

  checkResonateTip(): void {
    this.checkResonateLevelTip();
    this.checkResonateFormationTip();
  }

  /**
   * Only queues the count, as the two methods below do. Handlers may call these in the middle of
   * their changes, because the data is read when the queue runs.
   */
  checkResonateLevelTip(): void {
    CallLater.add(this, this.doCheckResonateLevelTip);
  }

  checkResonateFormationTip(): void {
    CallLater.add(this, this.doCheckResonateFormationTip);
  }

  checkResonateTroughTip(): void {
    CallLater.add(this, this.doCheckResonateTroughTip);
  }

  private doCheckResonateLevelTip() {
    this.setResonateTip(ResonateData.TIP_LEVEL, Number(GameData.resonateData.canUpgrade()));
  }

  private doCheckResonateFormationTip() {
    // markFreePlaces also sets flags, so filter is needed to visit every resonance. A search that
    // stops at the first hit would leave old marks on the rest.
    this.setResonateTip(ResonateData.TIP_FORMATION, GameData.resonateData.resonateList.filter(markFreePlaces).length);
  }

  /**
   * Both kinds share one dot, so each keeps its own count and the sum is shown: 1 for the level
   * and 3 for formations make 4. A new count for one kind leaves the other untouched.
   */
  private setResonateTip(kind: number, count: number) {
    const { resonateTip } = GameData.resonateData;
    // The guide is checked only when a kind starts or stops having something to show: 0 to 3 does,
    // 3 to 2 doesn't. The old count is needed for that, so this stands before the assignment.
    if (!!resonateTip[kind] !== !!count) GuideView.check(false);
    resonateTip[kind] = count;
    const total = Object.values(resonateTip).reduce((sum, one) => sum + one, 0);
    GameData.featureData.getFeature(FeatureId.RESONANCE_LEVEL).setTipNum(total);
  }

  private doCheckResonateTroughTip() {
    // The dot is 1 or 0, however many reasons there are for it.
    GameData.featureData.getFeature(FeatureId.RESONANCE_TROUGH).setTipNum(Number(waitsOnPlatform()));
    // Its own dot tells whether it can be paid.
    GameData.resonateTroughData.getNextLockTrough()?.update();
  }
}

/** `tells`: what is short is named, and its sources open. */
function canPay(costs: Goods | readonly Goods[] | null, tells = false): boolean {
  // A single item and a list both end up as a flat list. Null means that there is nothing to buy,
  // for example at the end of a row of levels or slots, and so counts as not payable rather than
  // free.
  return !!costs && GameUtil.checkItemConsumeList([costs].flat(), tells, tells);
}

/** What a hero has gathered towards his next levels he gives back on the way, and his record may leave out the 0. */
function moveWarrior(
  warriorId: number,
  troughPosId: number,
  levels: Partial<Pick<Warrior, 'talentLevel' | 'fosterLevel'>> = {},
) {
  // An id without a hero, such as the 0 that stands in for a missing warriorId, changes nothing.
  const warrior = GameData.warriorData.getWarrior(warriorId);
  if (!warrior) return;
  // `levels` is spread last and may be empty. On the way in the levels are left alone here; on the
  // way out both are set to 0.
  Object.assign(warrior, { troughPosId, talentExp: 0, ...levels });
  for (const { field } of FOSTER_VALUES) warrior[field] = 0;
  warrior.update();
}

/** Marks the empty positions and the forms that could fill them, and tells whether there are both. */
function markFreePlaces(resonate: ResonateState): boolean {
  // Both sides are needed: positions [0, 0, 21301, 0, 0] wait if the resonance is open and another
  // form is free, but not if 21301 is the only form.
  const forms = resonate.getWarriorFormList();
  const free = forms.filter((form) => !form.isResonateFormation());
  const waits = resonate.isOpen() && free.length > 0 && resonate.formationPos.includes(0);
  // Every form gets the flag set or cleared, also when nothing waits, so a mark from an earlier
  // count can't remain.
  for (const form of forms) form.setFlag(Warrior.FLAG_RESONATE_AVAILABLE_POS, waits && free.includes(form));
  for (const position of resonate.positionList)
    position.setFlag(ResonatePosition.FLAG_WAITING, waits && !position.formId);
  resonate.setFlag(ResonateState.FLAG_WAITING, waits);
  return waits;
}

/**
 * Before the platform is open, only its price counts. Afterwards either reason is enough: the next
 * locked slot can be paid, or a slot is free and a hero is left to put there. A cooling slot is no
 * reason, even if ending its wait could be paid.
 */
function waitsOnPlatform(): boolean {
  const data = GameData.resonateTroughData;
  if (!data.isActivated) return canPay(data.openCosts);
  if (canPay(data.getNextLockTrough()?.getTemplate().consumeList ?? null)) return true;
  return data.troughList.some(({ state }) => state === 'free') && data.getNotFormWarriorList().length > 0;
}
