import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { type Answers, Service } from '@/core/mvc';
import type { Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { FOSTER_VALUES, Warrior } from '@/model/meta/warrior/Warrior';
import { DeliveryGiftService } from '@/model/service/common/shop/DeliveryGiftService';
import { WarriorFosterResultCmd } from '@/modules/major/commands';
import { CallLater } from '@/utils/CallLater';
import { markHeroes, watchGoods } from './heroDots';

/** Below that level of a hero, cultivation shows no red dot. */
const FOSTER_TIP_LEVEL = 3803;
/** A hero's numbers wait for the effect that brings them, but no longer. */
const EFFECT_WITHIN_MS = 5000;

declare module '@/core/mvc' {
  interface Answers {
    /** `fosterType`: the value that rose, 1 to 5. `crit`: how many times over, or 0. */
    2840: { warriorId: number; fosterType: number; fosterValue: number; crit: number };
    2841: { warriorId: number; fosterLevel: number; fosterUpgradeNum?: number };
  }
  interface Notifications {
    WARRIOR_FOSTER_RESULT: Answers[2840];
    WARRIOR_FOSTER_UPGRADE: Answers[2841];
  }
}

/** Cultivation: five values of a hero, and the layers that they break through to. */
export class FosterService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(2840, this.setFosterResult);
    this.onRpc(2841, this.setFosterUpgrade);
    this.onNotify('WARRIOR_CHANGED', this.checkWarriorFoster);
    this.onNotify('FORMATION_DEFAULT_CHANGE', this.checkWarriorFoster);
  }

  override onInitialize() {
    super.onInitialize();
    watchGoods(this, this.checkWarriorFoster);
    GameData.featureData.on('FEATURE_UPDATE', this, this.checkWarriorFoster);
    this.checkWarriorFoster();
  }

  /** Raises one of the five values. False when there is none to raise, or the cost is short. */
  foster(warrior: Warrior): boolean {
    const next = nextFosterOf(warrior);
    if (!next || warrior.isFosterAllMax() || !canPay(next.fosterConsume, true)) return false;
    this.rpcStep('warriorRO', 'foster', [warrior.templateId]);
    return true;
  }

  /** Breaks through to the next layer. */
  fosterUpgrade(warrior: Warrior): void {
    const next = nextFosterOf(warrior);
    if (!next || warrior.level < next.levelLimit || !canPay(next.upgradeConsume, true)) return;
    this.rpcStep('warriorRO', 'fosterUpgrade', [warrior.templateId]);
  }

  private setFosterResult(result: Answers[2840]) {
    this.answered('foster', result.warriorId);
    const warrior = GameData.warriorData.getWarrior(result.warriorId);
    const value = FOSTER_VALUES[result.fosterType - 1];
    if (!warrior || !value) return;
    warrior[value.field] += result.fosterValue;
    updateWithEffect(warrior);
    this.notify('WARRIOR_FOSTER_RESULT', result);
    this.checkWarriorFoster();
  }

  private setFosterUpgrade(answer: Answers[2841]) {
    this.answered('fosterUpgrade', answer.warriorId);
    const { warriorData } = GameData;
    const warrior = warriorData.getWarrior(answer.warriorId);
    if (!warrior) return;
    warrior.fosterLevel = answer.fosterLevel;
    warrior.fosterUpgradeNum = answer.fosterUpgradeNum ?? 0;
    for (const { field } of FOSTER_VALUES) warrior[field] = 0;
    updateWithEffect(warrior);
    warriorData.fosterUpgrade = true;
    this.notify('WARRIOR_FOSTER_UPGRADE', answer);
    // The player has left before the answer came: no effect will end in the result.
    if (warriorData.fosterShown !== warrior) WarriorFosterResultCmd.start(warrior);
    this.getService(DeliveryGiftService).checkDeliveryGift();
    this.checkWarriorFoster();
  }

  checkWarriorFoster(): void {
    CallLater.add(this, this.doCheckWarriorFoster);
  }

  private doCheckWarriorFoster() {
    const isOpen = GameData.featureData.isFeatureOpen(FeatureId.WARRIOR_FOSTER);
    const count = markHeroes(Warrior.FLAG_FOSTER, (warrior) => isOpen && canFoster(warrior));
    GameData.featureData.getFeature(FeatureId.WARRIOR_FOSTER).setTipNum(count);
  }
}

/** `tells`: what is short is named, and its sources open. */
function canPay(costs: Goods | readonly Goods[] | null, tells = false): boolean {
  return !!costs && GameUtil.checkItemConsumeList([costs].flat(), tells, tells);
}

/** Null at the top, and for a hero in a slot, whose cultivation isn't his own. */
const nextFosterOf = (warrior: Warrior) => (warrior.troughPosId > 0 ? null : warrior.getNextFosterTemplate());

function canFoster(warrior: Warrior): boolean {
  const next = nextFosterOf(warrior);
  if (!next || warrior.level < ConstantTemplate.getIntValue(FOSTER_TIP_LEVEL)) return false;
  if (!warrior.isFosterAllMax()) return canPay(next.fosterConsume);
  return warrior.level >= next.levelLimit && canPay(next.upgradeConsume);
}

/** While his cultivation is on show, that screen releases the update. */
function updateWithEffect(warrior: Warrior) {
  if (GameData.warriorData.fosterShown === warrior) warrior.lockUpdate(EFFECT_WITHIN_MS);
  warrior.update();
}
