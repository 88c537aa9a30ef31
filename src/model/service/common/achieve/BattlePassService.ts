/*
 * Holds the bounty pass in step with the server: it claims level awards, buys levels and counts
 * the dots of two features. Whole records go through change into battlePassData, while an answer
 * about taken awards is merged list by list. Both paths end in changed, which refreshes the data
 * and asks for the count, and a notice then tells the screens what happened. The count itself is
 * handed to CallLater and reads the data as they are by then.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultView, type Goods, TipsView } from '@/core/ui';
import type { BattlePassData } from '@/model/meta/achieve/BattlePassData';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Fields } from '@/model/meta/Updater';
import { CallLater } from '@/utils/CallLater';

type PassRecord = Fields<BattlePassData>;

declare module '@/core/mvc' {
  interface Answers {
    50171: PassRecord;
    50172: { baseReceives?: number[]; highReceives?: number[]; awards: Goods[] };
    50173: PassRecord; // levels were bought
    50174: PassRecord; // the top tier was bought
  }
  interface Notifications {
    BATTLE_PASS_BUY_HIGH: undefined;
    BATTLE_PASS_LEVEL_BUY_SUCC: undefined;
    BATTLE_PASS_REFRESH: undefined;
    BATTLE_PASS_REFRESH_QUESTS_TIP: undefined;
  }
}

/** The bounty pass: its awards, the levels that can be bought, and the red dots of its tabs. */
export class BattlePassService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(50171, this.setPass);
    this.onRpc(50172, this.setReceived);
    this.onRpc(50173, this.setLevelsBought);
    this.onRpc(50174, this.setHighBought);
    // The count covers quests as well, so a change among them has to renew it.
    this.onNotify('BATTLE_PASS_QUESTS_UPDATE', this.checkTip);
  }

  override onInitialize() {
    super.onInitialize();
    this.checkTip();
  }

  /** Takes all that waits at a level. */
  receiveLevelAward(level: number): void {
    const { battlePassData: pass } = GameData;
    const template = pass.levelList.find((one) => one.level === level);
    // A level that is not in the list, or has nothing due, sends no call.
    if (template && pass.isDue(template)) this.rpcOnce('battlePassRO', 'receiveLevelAward', [level]);
  }

  /** Says so when there is no level left. */
  checkLevelsLeft(): boolean {
    const hasLevels = GameData.battlePassData.levelsLeft > 0;
    if (!hasLevels) TipsView.showAlert('懸賞令已滿級');
    return hasLevels;
  }

  buyLevel(count: number): void {
    const price = GameData.battlePassData.getLevelPrice(count);
    // The levels are checked first, so a full pass shows its own alert and the price is not
    // checked against what the player has.
    if (!this.checkLevelsLeft() || !GameUtil.checkItemConsume(price, true, true)) return;
    this.rpcOnce('battlePassRO', 'buyLevel', [count], null);
  }

  private setPass(record: PassRecord) {
    this.change(record);
    this.notify('BATTLE_PASS_REFRESH');
  }

  private setReceived({ awards, ...received }: Answers[50172]) {
    const { battlePassData: pass } = GameData;
    const { baseReceives, highReceives } = pass;
    // The answer lists all levels taken so far, so the new ones are those not held yet: [1] held
    // and [1, 2] answered leave 2. This must happen before the lists are replaced below.
    const taken = [
      ...(received.baseReceives ?? []).filter((level) => !baseReceives.includes(level)),
      ...(received.highReceives ?? []).filter((level) => !highReceives.includes(level)),
    ];
    // The claims were sent level by level, so each is marked by its own level.
    for (const level of taken) this.answered('receiveLevelAward', level);
    // A tier that the answer leaves out, or sends as null, keeps the list it had.
    pass.baseReceives = received.baseReceives ?? baseReceives;
    pass.highReceives = received.highReceives ?? highReceives;
    this.changed();
    AwardResultView.alert({ awardList: AwardItem.generate(awards, true) });
  }

  private setLevelsBought(record: PassRecord) {
    this.answered('buyLevel');
    this.change(record);
    this.notify('BATTLE_PASS_LEVEL_BUY_SUCC');
  }

  private setHighBought(record: PassRecord) {
    // No call is marked as answered here, since this class sends none for the top tier.
    this.change(record);
    this.notify('BATTLE_PASS_BUY_HIGH');
  }

  private change(record: PassRecord) {
    GameData.battlePassData.setData(record);
    this.changed();
  }

  private changed() {
    // The data are refreshed on every path, so callers only add their own notice.
    GameData.battlePassData.update();
    this.checkTip();
  }

  private checkTip() {
    CallLater.add(this, this.doCheckTip);
  }

  private doCheckTip() {
    const { battlePassData: pass, featureData, questsData } = GameData;
    const quests = questsData.getQuestsByType(QuestsTemplate.TYPE_BATTLE_PASS);
    // The plus gives 1 as soon as one level is due, however many there are.
    featureData.getFeature(FeatureId.BATTLE_PASS_AWARDS).setTipNum(+pass.levelList.some((level) => pass.isDue(level)));
    featureData.getFeature(FeatureId.BATTLE_PASS_QUESTS).setTipNum(+quests.some((one) => one.isCompassable()));
    // Sent after both numbers are set, so that listeners read the new ones.
    this.notify('BATTLE_PASS_REFRESH_QUESTS_TIP');
  }
}
