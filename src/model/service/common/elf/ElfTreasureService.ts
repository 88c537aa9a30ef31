import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, Service } from '@/core/mvc';
import { AlertContext, AlertView, type Goods, TipsView } from '@/core/ui';
import type { ElfTreasureEggContext, FoundRecord } from '@/model/meta/elf/ElfTreasureContext';
import { ElfTreasureData } from '@/model/meta/elf/ElfTreasureData';
import { QuestsElfTreasure } from '@/model/meta/elf/QuestsElfTreasure';
import { GameData } from '@/model/meta/GameData';
import type { Fields } from '@/model/meta/Updater';
import { ItemService } from '@/model/service/common/item/ItemService';
import { ItemUseService } from '@/model/service/common/item/ItemUseService';
import { afterBanner } from '@/model/service/common/quests/stage';
import { ElfTreasureEggCmd, ElfTreasureLevelResultCmd, ElfTreasureResultCmd } from '@/modules/major/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';

const { LEVEL_FEATURE, MAP_PACK } = ElfTreasureData;
const CONDITIONS_OPEN = '當前仍有未完成的升級條件';

/** Advanced tracking reminds of itself once a day, until the player has looked at it. */
export const LEVEL_SEEN = 'LOCAL_ELF_TREASURE_LEVEL_TIP';

declare module '@/core/mvc' {
  interface Answers {
    1455: Fields<QuestsElfTreasure>;
    1456: { awardList: Goods[]; finishDrama: number[]; receiveItem: FoundRecord };
    1458: ElfTreasureEggContext;
    1460: number; // how many quests were bought
    1466: number | undefined; // the level of tracking that was reached; without one, the next
    1467: null; // the conditions of the next level of tracking aren't met
    1468: null; // the server knows that the player was told of them
    1469: number[]; // the holiday has ended the quest; the dramas that count as seen
  }
  interface Notifications {
    ELF_TREASURE_LEVEL_UPDATE: undefined;
    /** The popup that was to show this can't open. */
    ELF_TREASURE_NOT_OPENED: FoundRecord;
  }
}

/** Tracking: quests that end in cards, and maps that end in eggs. */
export class ElfTreasureService extends Service {
  /** Finds that the player is still to see. The next profile holds them all, so none is left to merge then. */
  private readonly withheld = new Set<FoundRecord>();

  override onRegister() {
    super.onRegister();
    this.onRpc(1455, this.setQuestsElfTreasure);
    this.onRpc(1456, this.setReceiveElfTreasureQuestsAward);
    this.onRpc(1458, this.setReceiveElfTreasureAward);
    this.onRpc(1460, this.setBuyCountSucc);
    this.onRpc(1466, this.updateElfTreasureLevelSucc);
    this.onRpc(1467, this.updateElfTreasureLevelFail);
    this.onRpc(1468, this.finishTreasureLevelSee);
    this.onRpc(1469, this.setElfTreasureLighten);
    this.onNotify('ELF_TREASURE_LEVEL_QUESTS_UPDATE', this.checkTreasureLevelResult);
    this.onNotify('ELF_TREASURE_NOT_OPENED', ({ data }) => this.skipPopup(data));
  }

  override onInitialize() {
    super.onInitialize();
    GameData.profile.getCd(CounterId.ELF_TREASURE_HUNTS).onUpdate(this, this.onCountChange);
    DateUtil.onDaily(this, this.onCountChange);
    this.receiveIfComplete();
    this.checkQuestsElfTreasureTip();
  }

  override onUninitialize() {
    super.onUninitialize();
    this.withheld.clear();
  }

  /** Asks for the tracking quest, which the server begins if none is under way. */
  checkElfTreasureQuests(): void {
    if (GameData.featureData.isFeatureOpen(FeatureId.ELF_TREASURE)) this.rpc('elfRO', 'checkElfTreasureQuests');
  }

  receiveElfTreasureQuestsAward(): void {
    this.rpcOnce('elfRO', 'receiveElfTreasureQuestsAward', [], null);
  }

  /** False when no further map fits into the bag. The player reads so, and is then offered one to use. */
  checkMapRoom(): boolean {
    const { elfTreasureData } = GameData;
    if (elfTreasureData.hasMapRoom()) return true;
    elfTreasureData.showElfTreasureUseView = true;
    const alert = new AlertContext('背包中禦靈尋蹤圖超過上限，請使用後再繼續任務', () =>
      this.notify('ELF_TREASURE_SHOW'),
    );
    alert.onlyShowYes = alert.closeYes = alert.singleton = true;
    AlertView.alert(alert);
    return false;
  }

  /** A player who tracks gets his next quest as soon as he has a count for it. */
  private onCountChange() {
    const { elfTreasureData, questsElfTreasureData } = GameData;
    const isIdle = questsElfTreasureData.questsElfTreasure.status === QuestsElfTreasure.STATUS_RECEIVED;
    if (isIdle && elfTreasureData.getRestCount() > 0) this.checkElfTreasureQuests();
    this.checkQuestsElfTreasureTip();
  }

  private setQuestsElfTreasure(record: Answers[1455]) {
    const { questsData, questsElfTreasureData } = GameData;
    const { questsElfTreasure: tracking } = questsElfTreasureData;
    // The same quests come again and again.
    if (tracking.getQuests()) delete questsData.finished[tracking.questsId];
    tracking.change(record);
    this.receiveIfComplete();
    this.notify('QUESTS_PATH_UPDATE');
    this.checkQuestsElfTreasureTip();
    this.checkTreasureLevelResult();
  }

  private receiveIfComplete() {
    const { questsElfTreasureData: data } = GameData;
    if (!data.questsElfTreasure.isCompassable()) return;
    data.lastQuests ??= new QuestsElfTreasure();
    data.lastQuests.setData({ ...data.questsElfTreasure });
    this.receiveElfTreasureQuestsAward();
  }

  private setReceiveElfTreasureQuestsAward({ awardList, finishDrama, receiveItem }: Answers[1456]) {
    this.answered('receiveElfTreasureQuestsAward');
    this.endQuests(finishDrama);
    this.withheld.add(receiveItem);
    GameData.elfTreasureData.resultViewOpen = true;
    const cards = { receiveItem, showAwards: AwardItem.generate(awardList) };
    afterBanner(cards, () => ElfTreasureResultCmd.start(cards));
  }

  private setElfTreasureLighten(finishDrama: number[]) {
    this.endQuests(finishDrama);
    this.notify('QUESTS_PATH_UPDATE_LAST_QUEST', GameData.questsElfTreasureData.questsElfTreasure.getQuests());
  }

  /** The dramas of the quest can be played again with the next one. */
  private endQuests(finishDrama: number[] = []) {
    const { questsElfTreasureData, profile, dramaData } = GameData;
    questsElfTreasureData.questsElfTreasure.status = QuestsElfTreasure.STATUS_RECEIVED;
    questsElfTreasureData.questsElfTreasure.update();
    profile.simpleData.finishDrama = finishDrama;
    dramaData.init(finishDrama);
    this.checkQuestsElfTreasureTip();
  }

  private setBuyCountSucc() {
    TipsView.showAlert('購買成功');
  }

  /** Lets what a card or an egg held into the bag. False when it is there already. */
  takeFind(record: FoundRecord, showTips = true): boolean {
    if (!this.withheld.delete(record)) return false;
    this.getService(ItemService).setItemObtain([record], showTips);
    return true;
  }

  /** Uses the next map of the kind that was used last. */
  continueUseItem(): void {
    const { featureData, itemData, elfTreasureData } = GameData;
    const template = GameConfig.getItemTemplate(elfTreasureData.currentUseItemId);
    if (!template || !featureData.isFeatureOpen(FeatureId.ELF_TREASURE)) return;
    const pack = itemData.getItemPack(MAP_PACK);
    const [oldest] = pack.getItemListByTemplateId(template.id).sort((a, b) => a.id - b.id);
    if (!oldest) {
      TipsView.showSmallBlackAlert(GameResource.fill('<#fff799>{0}已全部使用<#n>', template.name));
      this.checkTreasureLevelResult();
      return;
    }
    const pattern = '<#fff799>自動使用{0}<#n><#ff9c27>（當前剩餘{1}張）<#n>';
    TipsView.showSmallBlackAlert(GameResource.fill(pattern, template.name, pack.getItemCount(template.id)));
    this.getService(ItemUseService).useItem(oldest, 1);
  }

  private setReceiveElfTreasureAward(egg: ElfTreasureEggContext) {
    this.withheld.add(egg.itemVO);
    GameData.elfTreasureData.eggViewOpen = true;
    afterBanner(egg, () => ElfTreasureEggCmd.start(egg));
  }

  private skipPopup(record: FoundRecord) {
    const { elfTreasureData } = GameData;
    elfTreasureData.resultViewOpen = elfTreasureData.eggViewOpen = false;
    this.takeFind(record);
  }

  updateElfTreasureLevel(): void {
    if (GameData.elfData.isTreasureLevelMet()) this.rpcOnce('elfRO', 'updateElfTreasureLevel', [], null);
    else TipsView.showAlert(CONDITIONS_OPEN);
  }

  /** Tells the player, once, that all unlock quests are done. Later, since a card or an egg may be on its way. */
  checkTreasureLevelResult(): void {
    CallLater.add(this, this.doCheckTreasureLevelResult);
  }

  private doCheckTreasureLevelResult() {
    if (this.mayAdvance()) afterBanner('treasureLevel', () => this.mayAdvance() && this.showTreasureLevelResult());
  }

  /** It is news, and no card, egg or way to the next quest comes first: their end asks again. */
  private mayAdvance(): boolean {
    const { elfData, elfTreasureData: data, featureData, questsData } = GameData;
    if (data.treasureLevelSeen || data.isAdvanced() || !featureData.isFeatureOpen(LEVEL_FEATURE)) return false;
    const awaitsCards = this.isAsked('receiveElfTreasureQuestsAward', null);
    const isBusy = awaitsCards || data.resultViewOpen || data.eggViewOpen || !!questsData.pathQuests;
    return !isBusy && elfData.getCurrTreasureLevelCount() > 0 && elfData.isTreasureLevelMet();
  }

  private showTreasureLevelResult() {
    GameData.elfTreasureData.treasureLevelSeen = true;
    this.rpc('elfRO', 'seeTreasureLevel');
    ElfTreasureLevelResultCmd.start();
  }

  private finishTreasureLevelSee() {
    GameData.elfTreasureData.treasureLevelSeen = true;
  }

  private updateElfTreasureLevelSucc(level = GameData.profile.elfTreasureLevel + 1) {
    this.answered('updateElfTreasureLevel');
    GameData.profile.elfTreasureLevel = level;
    this.checkQuestsElfTreasureTip();
    this.notify('ELF_TREASURE_LEVEL_UPDATE');
  }

  private updateElfTreasureLevelFail() {
    this.answered('updateElfTreasureLevel');
    TipsView.showAlert(CONDITIONS_OPEN);
  }

  checkQuestsElfTreasureTip(): void {
    CallLater.add(this, this.doCheckQuestsElfTreasureTip);
  }

  /** The dots of advanced tracking reach the tab by themselves: it is that feature's parent. */
  private doCheckQuestsElfTreasureTip() {
    const { elfData, elfTreasureData, featureData } = GameData;
    const isAhead = !elfTreasureData.isAdvanced();
    const reminders = [elfData.isTreasureLevelMet(), GameData.checkLocalTipTime(LEVEL_SEEN)];
    const count = elfData.checkTreasureLevelTips() + (isAhead ? reminders.filter(Boolean).length : 0);
    featureData.getFeature(LEVEL_FEATURE).setTipNum(count);
    featureData.getFeature(FeatureId.ELF_TREASURE).setTipNum(elfTreasureData.getRestCount());
  }
}
