import { ClientConfig } from '@/conf/ClientConfig';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { WarriorFormTemplate } from '@/conf/warrior/WarriorFormTemplate';
import { type Answers, Command, isSettled, Service } from '@/core/mvc';
import { AwardResultContext, AwardResultView, type Goods, TipsView } from '@/core/ui';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { GuNews } from '@/model/meta/gu/Gu';
import { UIStatus } from '@/model/meta/UIStatus';
import { Warrior, type WarriorRecord } from '@/model/meta/warrior/Warrior';
import { WarriorContext } from '@/model/meta/warrior/WarriorContext';
import type { FormRecord, WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import type { PhotoRecord } from '@/model/meta/warrior/WarriorPhoto';
import { Weapon } from '@/model/meta/weapon/Weapon';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { isPlaying } from '@/model/service/common/quests/isPlaying';
import { afterBanner, isEngaged } from '@/model/service/common/quests/stage';
import { MajorUpgradeCmd, WarriorRecruitCmd } from '@/modules/major/commands';
import { SDKManager } from '@/platform/SDKManager';
import { CallLater } from '@/utils/CallLater';
import { GameResource } from '@/utils/GameResource';
import { countIfOpen, markHeroes, watchGoods } from './heroDots';

interface LevelAnswer {
  templateId: number;
  level: number;
  exp?: number;
  oldLevelStrengthen?: number;
  /** Ten levels were asked for, and the protagonist's level has stopped them. */
  upgradeTen?: boolean;
}

interface ResetAnswer {
  warriorVO: WarriorRecord;
  guVOs?: GuNews[];
  items: Goods[];
}

/** Below that level of the protagonist, a reset costs nothing. */
export const FREE_RESET_LEVEL = 4301;

/** How often a level-up looks whether the player is free. */
const LOOK_AGAIN_MS = 500;

/** The red dot of a handbook entry. */
const FLAG_READY = 1;

declare module '@/core/mvc' {
  interface Answers {
    2801: { warrior: WarriorRecord; show: boolean };
    2802: WarriorRecord;
    2803: WarriorRecord[];
    2804: LevelAnswer;
    2805: Goods; // the fragments that a hero who came twice has become
    2830: FormRecord;
    2831: number; // the form that its hero has taken
    2860: PhotoRecord | null;
    2880: ResetAnswer;
    2881: null; // the player has been told of resetting
  }
  interface Notifications {
    PROFILE_LEVEL_UP: undefined;
    /** Heroes have come, grown or taken another form: whoever marks what can be done with them looks again. */
    WARRIOR_CHANGED: undefined;
    WARRIOR_LEVEL_UP: [changed: boolean, upgradeTen?: boolean];
    WARRIOR_LIST_REFRESH: undefined;
    WARRIOR_PHOTO_MAX_ORDER: undefined;
    WARRIOR_PHOTO_UPDATE: undefined;
    WARRIOR_RECRUIT: undefined;
    WARRIOR_RESET: Warrior;
  }
}

/** The heroes: recruiting them, their levels and forms, the handbook, and a new beginning. */
export class WarriorService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(2801, this.setWarriorRecruit);
    this.onRpc(2802, this.setWarriorUpdate);
    this.onRpc(2803, this.setWarriorListUpdate);
    this.onRpc(2804, this.setWarriorLevelUpdate);
    this.onRpc(2805, this.setWarriorFragmentSmelt);
    this.onRpc(2830, this.setFormActive);
    this.onRpc(2831, this.setFormChange);
    this.onRpc(2860, this.setWarriorPhotoUpgrade);
    this.onRpc(2880, this.setWarriorReset);
    this.onRpc(2881, this.setWarriorResetLearn);
    this.onNotify('FORMATION_DEFAULT_CHANGE', this.checkWarriorLevelUp);
    this.onNotify('CLOSE_AWARD_VIEW', this.checkShowLevelUpgrade);
  }

  override onInitialize() {
    super.onInitialize();
    watchGoods(this, this.checkGoods);
    this.checkGoods();
    this.checkWarriorPhotoTip();
  }

  override onUninitialize() {
    super.onUninitialize();
    const { warriorData, uiStatus } = GameData;
    // A level-up that still waits goes with the player's data, and no popup will take its flag back.
    const isWaiting = warriorData.majorUpgradeContext || warriorData.showLevelUpgrade;
    if (isWaiting && !GameData.reconnect) uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_LEVEL_UP);
  }

  /** Recruits with a card. A card that has just been drawn is not in the bag yet. */
  useWarriorCard(itemId: number, show = true, count = 1, drawn = false): void {
    const args = [itemId, count, show];
    // One draw may bring the same card twice.
    if (drawn) this.rpc('warriorRO', 'useWarriorCard', args);
    else if (GameUtil.checkItem(itemId, count, true, true)) this.rpcOnce('warriorRO', 'useWarriorCard', args);
  }

  /** Recruits for as many fragments as a hero costs. */
  useWarriorFragment(templateId: number): void {
    this.rpcOnce('warriorRO', 'useWarriorFragment', [templateId]);
  }

  /** Raises a partner with the pills of the bag, as far as they and the protagonist's level allow. */
  upgradeWarriorLevel(templateId: number, levels: number): void {
    this.rpcStep('warriorRO', 'upgradeWarriorLevel', [templateId, levels]);
  }

  /** Feeds a partner one pill. */
  useExpDan(templateId: number, itemId: number): void {
    if (GameUtil.checkItem(itemId, 1, true, true)) this.rpcOnce('warriorRO', 'useExpDan', [templateId, itemId]);
  }

  /** Unlocks a form with its card, or with fragments. */
  activeForm(formId: number): void {
    const form = GameConfig.getWarriorFormTemplate(formId);
    if (!form) return;
    const { recruitNum } = form.getStarLevelTemplate();
    if (!GameUtil.checkItem(form.card, 1) && !GameUtil.checkItem(form.fragment, recruitNum, false, true)) return;
    this.rpcOnce('warriorRO', 'activeWarriorForm', [formId]);
  }

  /**
   * Uses form cards from the bag. The first one unlocks the form, on the screen of the forms; of others come fragments, and only
   * the bag tells of them.
   */
  useWarriorFormCard(itemId: number, count: number): void {
    const form = this.getForm(GameConfig.getItemTemplate(itemId)?.target);
    if (!form?.warrior.recruited) TipsView.showAlert('招募該夥伴後才可啟動夥伴形態！');
    else if (!form.actived) this.getService(FeatureService).openFeature(FeatureId.WARRIOR_FORMS, form);
    else this.rpc('warriorRO', 'useWarriorFormCard', [itemId, count]);
  }

  changeForm(formId: number): void {
    const form = this.getForm(formId);
    if (form && !isSettled(form.warrior.formId === formId)) this.rpcLast('warriorRO', 'changeWarriorForm', [formId]);
  }

  /** Unlocks an entry of the handbook, or advances it. */
  upgradeWarriorPhoto(formId: number): void {
    const photo = GameData.warriorData.getWarriorPhoto(formId);
    if (!photo?.getForm().actived) return;
    if (photo.recruited && photo.order >= photo.getForm().star) {
      const { name } = photo.getFormTemplate();
      TipsView.showAlert(GameResource.fill('{0}升至{1}星可進階', name, photo.order + 1));
      return;
    }
    this.rpcStep('warriorRO', 'upgradeWarriorPhoto', [formId]);
  }

  warriorReset(templateId: number): void {
    const { profile } = GameData;
    const resets = profile.getCd(CounterId.WARRIOR_RESETS);
    const isFree = profile.level < ConstantTemplate.getIntValue(FREE_RESET_LEVEL) || resets.getValue() > 0;
    if (!isFree && !GameUtil.checkMoney(resets.getPriceByBuyCount(1), true)) return;
    this.rpcOnce('warriorRO', 'warriorReset', [templateId]);
  }

  /** The player has read what a reset is. */
  warriorResetLearn(): void {
    this.rpc('warriorRO', 'warriorResetLearn');
  }

  /** The story waits for a level-up that has waited for a drama. False without one. */
  celebrateBefore(goOn: () => void): boolean {
    const { warriorData, uiStatus } = GameData;
    const context = warriorData.majorUpgradeContext;
    if (!context || context.handler || isPlaying() || uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_LEVEL_UP)) return false;
    context.handler = goOn;
    this.checkShowLevelUpgrade();
    return true;
  }

  /**
   * Shows the protagonist's level-up that waits, as soon as nothing else celebrates and nobody fights or talks. That of a fight
   * belongs to its end.
   */
  checkShowLevelUpgrade(): void {
    const { warriorData, itemData, uiStatus, fightData } = GameData;
    const context = warriorData.majorUpgradeContext;
    if (!context) return;
    if (!context.handler && isPlaying()) {
      clock.once(null, LOOK_AGAIN_MS, this, this.checkShowLevelUpgrade);
      return;
    }
    uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_LEVEL_UP);
    // A new hero waits for the end of a talk or a fight, which may wait for the card.
    const isRecruiting = warriorData.showRecruit && !isEngaged();
    if (isRecruiting || itemData.equipExplore.showResult || AwardResultView.isShown()) return;
    if (warriorData.showLevelUpgrade) return;
    warriorData.majorUpgradeContext = null;
    warriorData.showLevelUpgrade = true;
    const start = () => MajorUpgradeCmd.start(context);
    // The end of a fight waits for it, and the player with it. Elsewhere he may have gone on before it is here.
    if (fightData.fight) start();
    else Command.offer(start, (show) => (isPlaying() ? this.celebrateLater(context) : show()));
  }

  /** Whatever the player has begun meanwhile has the story go on when it ends. */
  private celebrateLater(context: WarriorContext) {
    const { warriorData, uiStatus } = GameData;
    context.handler = null;
    warriorData.majorUpgradeContext ??= context;
    warriorData.showLevelUpgrade = false;
    uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_LEVEL_UP);
    this.checkShowLevelUpgrade();
  }

  setWarriorUpdate(record: WarriorRecord): void {
    this.updateWarrior(record);
    this.heroesChanged();
  }

  private setWarriorListUpdate(records: WarriorRecord[]) {
    for (const record of records) this.updateWarrior(record);
    this.heroesChanged();
    this.notify('WARRIOR_LIST_REFRESH');
  }

  private updateWarrior(record: WarriorRecord) {
    const warrior = GameData.warriorData.getWarrior(record.templateId);
    warrior?.change(record);
  }

  private setWarriorRecruit({ warrior: record, show }: Answers[2801]) {
    const { warriorData } = GameData;
    const warrior = warriorData.getWarrior(record.templateId);
    this.answered('useWarriorCard', warrior?.template.card);
    this.answered('useWarriorFragment', record.templateId);
    if (!warrior) return;
    warriorData.recruit(warrior, record);
    warrior.update();
    this.notify('WARRIOR_RECRUIT');
    if (show) {
      warriorData.showRecruit = true;
      afterBanner(record, () => WarriorRecruitCmd.start(warrior.templateId, null, false, 0, true));
    }
    warriorData.update();

    this.heroesChanged();
  }

  private setWarriorLevelUpdate(answer: LevelAnswer) {
    this.answered('upgradeWarriorLevel', answer.templateId);
    this.answered('useExpDan', answer.templateId);
    const warrior = GameData.warriorData.getWarrior(answer.templateId);
    if (warrior) {
      const oldLevel = warrior.level;
      warrior.level = answer.level;
      warrior.exp = answer.exp ?? 0;
      warrior.update();
      if (warrior.isMajor()) this.onMajorLevel(warrior, oldLevel, answer.oldLevelStrengthen);
      else {
        const changed = warrior.level !== oldLevel;
        this.notify('WARRIOR_LEVEL_UP', answer.upgradeTen ? [changed, answer.upgradeTen] : [changed]);
      }
    }
    this.heroesChanged();
  }

  private onMajorLevel(major: Warrior, oldLevel: number, oldLevelStrengthen = 0) {
    const { profile, featureData, warriorData, fightData } = GameData;
    profile.level = major.level;
    if (major.level !== oldLevel) {
      featureData.openFeatureList();
      this.notify('PROFILE_LEVEL_UP');
      // After a fight, its awards bring the popup.
      if (!fightData.fight) {
        warriorData.majorUpgradeContext = new WarriorContext(oldLevel, major.level, major, oldLevelStrengthen);
        this.checkShowLevelUpgrade();
      }
      SDKManager.levelUp();
    }
    profile.event('PROFILE_LEVEL_UPDATE');
    this.getService(FeatureService).checkFeatureForeshow();
  }

  /** A hero who came a second time has become fragments. */
  private setWarriorFragmentSmelt(record: Goods) {
    const award = AwardItem.create(record);
    const form = WarriorFormTemplate.getWarriorByFragment(award.id);
    this.answered('useWarriorCard', form?.getWarriorTemplate().card);
    if (!form) return;
    const text = GameResource.fill('重複獲得{0}，轉換為{1}*{2}', form.name, award.getTemplate().name, award.num);
    TipsView.showTip(text, 0, 0, '#FFF5D4', 22);
  }

  private setFormActive(record: FormRecord) {
    this.answered('activeWarriorForm', record.templateId);
    const form = this.getForm(record.templateId);
    if (!form) return;
    form.change(record);
    this.heroesChanged();
    TipsView.showTextTweenEffect('active_succ');
    this.changeForm(form.templateId);
  }

  private setFormChange(formId: number) {
    this.answeredWish('changeWarriorForm', ([id]) => id === formId);
    const form = this.getForm(formId);
    if (!form) return;
    const { warrior } = form;
    warrior.formId = formId;
    this.unEquipWeapon(warrior);
    form.checkTalentLevel();
    warrior.update();
    if (warrior.isMajor()) GameData.pveData.currScene?.refreshOwnLook();
    this.heroesChanged();
    TipsView.showAlert('切換成功！');
  }

  /** A weapon that was made for another form goes back into the bag. */
  private unEquipWeapon(warrior: Warrior) {
    const weapon = warrior.gear.weaponItem;
    const madeFor = weapon && GameConfig.getWeaponTemplate(weapon.templateId)?.formId;
    if (!madeFor || madeFor === warrior.formId) return;
    weapon.needInstance(Weapon).warriorTemplateId = 0;
    weapon.update();
    warrior.gear.weaponItem = null;
  }

  private setWarriorPhotoUpgrade(record: PhotoRecord | null) {
    this.answered('upgradeWarriorPhoto', record?.formId);
    const photo = record && GameData.warriorData.getWarriorPhoto(record.formId);
    if (!photo) return;
    TipsView.showTextTweenEffect(photo.recruited ? 'upgrade_succ' : 'active_succ', {
      x: ClientConfig.width / 2,
      y: ClientConfig.height / 2 - 150,
    });
    for (const gain of photo.getPropValueList()) TipsView.showTip(gain, 0, 0, '#71FF45', 26);
    photo.setData(record);
    if (GameConfig.getWarriorPhotoTemplate(photo.formId, photo.order + 1)) photo.update();
    else this.notify('WARRIOR_PHOTO_MAX_ORDER');
    this.notify('WARRIOR_PHOTO_UPDATE');
    this.checkWarriorPhotoTip();
  }

  private setWarriorReset({ warriorVO, guVOs, items }: ResetAnswer) {
    this.answered('warriorReset', warriorVO.templateId);
    const { warriorData, guData } = GameData;
    const warrior = warriorData.getWarrior(warriorVO.templateId);
    if (!warrior) return;
    if (guVOs) {
      for (const record of guVOs) {
        const gu = guData.guMap[record.templateId];
        gu?.change(record);
      }
      for (const slot of warrior.gear.guList) slot.gu = null;
    }
    warrior.change({ exp: 0, ...warriorVO });
    this.notify('WARRIOR_RESET', warrior);
    AwardResultView.alert(new AwardResultContext(AwardItem.generate(items)));
    this.heroesChanged();
  }

  private setWarriorResetLearn() {
    const { simpleData } = GameData.profile;
    simpleData.showResetWarrior = true;
    simpleData.update();
  }

  private heroesChanged() {
    this.checkWarriorLevelUp();
    this.checkWarriorForm();
    this.checkWarriorPhotoTip();
    this.notify('WARRIOR_CHANGED');
  }

  private getForm(formId = 0): WarriorFormState | null {
    return GameData.warriorData.formMap[formId] ?? null;
  }

  // Red dots. Each is worked out once, after everything that happens in between

  checkWarriorLevelUp(): void {
    CallLater.add(this, this.doCheckWarriorLevelUp);
  }

  checkWarriorForm(): void {
    CallLater.add(this, this.doCheckWarriorForm);
  }

  checkWarriorPhotoTip(): void {
    CallLater.add(this, this.doCheckWarriorPhotoTip);
  }

  private checkGoods() {
    this.checkWarriorLevelUp();
    this.checkWarriorForm();
  }

  private doCheckWarriorLevelUp() {
    countIfOpen(FeatureId.WARRIOR_LEVEL, () =>
      markHeroes(Warrior.FLAG_LEVEL_UPGRADE, (warrior) => {
        warrior.checkExpDanUpgrade();
        return warrior.hasFlag(Warrior.FLAG_LEVEL_UPGRADE);
      }),
    );
  }

  /** Counts heroes outside the lineup, too, unless nobody has raised them: they don't show it. */
  private doCheckWarriorForm() {
    const { featureData, warriorData } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.WARRIOR_FORMS)) return;
    let count = 0;
    for (const warrior of warriorData.recruitedList) {
      const ready = warrior.recruited && warrior.formList.some((form) => form.canActive());
      warrior.setFlag(Warrior.FLAG_ACTIVE_FORM, ready);
      if (warrior.showsFlag(Warrior.FLAG_ACTIVE_FORM)) count++;
    }
    featureData.getFeature(FeatureId.WARRIOR_FORMS).setTipNum(count);
  }

  private doCheckWarriorPhotoTip() {
    const { featureData, warriorData } = GameData;
    let count = 0;
    for (const photo of warriorData.warriorPhotoList) {
      const { actived, star } = photo.getForm();
      const ready = actived && !photo.isFull() && (!photo.recruited || star > photo.order);
      photo.setFlag(FLAG_READY, ready);
      if (ready) count++;
    }
    featureData.getFeature(FeatureId.WARRIOR_HANDBOOK).setTipNum(count);
  }
}
