import { bannerUrl, LEGEND_LIGHTS, RESULT_SCENE, restOfKit } from '@/conf/addresses';
import type { ArtifactSuitTemplate } from '@/conf/artifact/artifact';
import type { PreyTemplate } from '@/conf/career/PreyTemplate';
import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { GameConfig } from '@/conf/GameConfig';
import type { GuMuSoulStageTemplate } from '@/conf/gu/gu';
import type { AwardItem } from '@/conf/item/AwardItem';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { Command, Facade } from '@/core/mvc';
import { AwardResultView, TipsView } from '@/core/ui';
import { type Callback, runCallback } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Apparel } from '@/model/meta/artifact/Apparel';
import type { ArtifactContext } from '@/model/meta/artifact/ArtifactContext';
import type { FarmLand } from '@/model/meta/career/FarmLand';
import type { FishCatch } from '@/model/meta/career/FishCatch';
import type { FishGround } from '@/model/meta/career/FishGround';
import type { HuntGround } from '@/model/meta/career/HuntGround';
import type { Recycled } from '@/model/meta/devil/CollectionData';
import type { CollectionItem } from '@/model/meta/devil/CollectionItem';
import type { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import type { ElfContext } from '@/model/meta/elf/ElfContext';
import type { ElfPosition } from '@/model/meta/elf/ElfPosition';
import type { ElfTreasureContext, ElfTreasureEggContext } from '@/model/meta/elf/ElfTreasureContext';
import type { FavorInfoContext } from '@/model/meta/favor/FavorInfoContext';
import type { ShareNode } from '@/model/meta/favor/ShareNode';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { EquipChainContext } from '@/model/meta/gear/EquipChainContext';
import type { EquipExploreContext } from '@/model/meta/gear/EquipExploreContext';
import type { SoulEquip } from '@/model/meta/gear/SoulEquip';
import type { SoulEquipCell } from '@/model/meta/gear/SoulEquipCell';
import type { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import type { Gu } from '@/model/meta/gu/Gu';
import type { GuContext } from '@/model/meta/gu/GuContext';
import type { GuInfoContext } from '@/model/meta/gu/GuInfoContext';
import type { GuMergeChoice, GuMergeResult } from '@/model/meta/gu/GuMerge';
import type { GuMuInfo } from '@/model/meta/gu/GuMuInfo';
import type { GuRumor } from '@/model/meta/gu/GuRumor';
import type { GuStarUpgradeContext } from '@/model/meta/gu/GuStarUpgradeContext';
import type { WarriorGu } from '@/model/meta/gu/WarriorGu';
import type { Item } from '@/model/meta/item/Item';
import type { DemonBoss } from '@/model/meta/pve/DemonBoss';
import type { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import type { TabContext } from '@/model/meta/TabContext';
import { UIStatus } from '@/model/meta/UIStatus';
import type { AwakenSkill } from '@/model/meta/warrior/AwakenSkill';
import type { MajorSkill } from '@/model/meta/warrior/MajorSkill';
import type { MajorSkillSlot } from '@/model/meta/warrior/MajorSkillSlot';
import type { ResonateState } from '@/model/meta/warrior/ResonateState';
import type { ResonateTrough } from '@/model/meta/warrior/ResonateTrough';
import type { StarUpContext } from '@/model/meta/warrior/StarUpContext';
import type { TeamSkill } from '@/model/meta/warrior/TeamSkill';
import type { TeamSkillContext } from '@/model/meta/warrior/TeamSkillContext';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import type { WarriorChain } from '@/model/meta/warrior/WarriorChain';
import type { WarriorContext } from '@/model/meta/warrior/WarriorContext';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import type { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import type { WarriorPhotoInfoContext } from '@/model/meta/warrior/WarriorPhotoInfoContext';
import type { ForgedWeapon, WeaponRise } from '@/model/meta/weapon/contexts';
import type { WeaponPhoto } from '@/model/meta/weapon/WeaponPhoto';
import { GameResource } from '@/utils/GameResource';
import { WORLD_MAP } from '../pve/commands';

export interface RecruitContext {
  warriorId: number;
  handler?: Callback;
  boneMode: boolean;
  formId: number;
  showReset: boolean;
}

/** What a result on the whole stage rises before, and the light over its title. */
const STAGE = [...Object.values(RESULT_SCENE), 'ui/customother/title_mask.png'];
export const iconsOf = (skills: readonly SkillTemplate[] = []) =>
  skills.map(({ icon }) => AssetsUtil.getSkillUrl(icon));

/** Screens of the heroes and what makes them stronger. */
abstract class MajorCommand<C = undefined> extends Command<C> {
  static override readonly module = 'major';
}

/** A look's two lights, to choose from. */
export class ApparelChangeLightCmd extends MajorCommand<Apparel> {}
/** The protagonist's looks, with that one in the centre. */
export class ApparelCmd extends MajorCommand<Apparel | undefined> {}
/** Advances a look. */
export class ApparelLightCmd extends MajorCommand<Apparel> {}
/** What a suit gives for so many of its parts. */
export class ArtifactActivateCmd extends MajorCommand<ArtifactSuitTemplate> {}
/** The protagonist's artifacts, on the tab that is given. */
export class ArtifactChildCmd extends MajorCommand<ArtifactContext> {}
/** Artifacts for the place of a category. */
export class ArtifactReplaceCmd extends MajorCommand<number> {}
export class AwakenMaxCmd extends MajorCommand<WarriorFormState> {}
export class AwakenSkillUpgradeCmd extends MajorCommand<AwakenSkill> {}
/** What a form has gained, with him on the whole stage. */
abstract class FormResultCmd extends MajorCommand<StarUpContext> {
  override alsoShown(): string[] {
    return [AssetsUtil.getPersonUrl(this.context.newWarrior.getForm().template.actualAssets), ...STAGE];
  }
}
/** A form has reached a stage of its awakening. */
export class AwakenUpgradeCmd extends FormResultCmd {
  override notOpened() {
    Facade.notify('AWAKEN_UPGRADE_VIEW_CLOSE', this.context.newWarrior.getForm());
  }
}
/** The careers, each with the way into its own frame. */
export class CareerCmd extends MajorCommand {}
export class CareerShopCmd extends MajorCommand<ShopGroupContext> {}
/** An antique that has just joined the collection. */
export class CollectionActiveCmd extends MajorCommand<CollectionItem> {
  override notOpened() {
    TipsView.showAlert(GameResource.fill('{0}已收入館藏', this.context.getTemplate().name));
  }
}
/** The antiques, on the tab that is given. */
export class CollectionCmd extends MajorCommand<Feature | undefined> {}
/** The levels of the collection and their awards. */
export class CollectionExpCmd extends MajorCommand {}
/** What a recycling has made, and what it has left. */
export class CollectionRecycleResultCmd extends MajorCommand<Recycled> {}
export class CollectionStarCmd extends MajorCommand<CollectionItem> {}
/** Adds a star to an antique. `recruitExp`: what the collection has gained since the player opened it. */
export class CollectionStarUpgradeCmd extends MajorCommand<{ antique: CollectionItem; recruitExp: number }> {}
/** What a demon gives to the first who beats it, and to the others. */
export class DemonBossAwardCmd extends MajorCommand<DemonBoss> {}
/** A demon, with both ways to fight it. */
export class DemonDetailCmd extends MajorCommand<DemonBoss> {}
/** The day's award of the mirages. */
export class DevilMirageAwardReceiveCmd extends MajorCommand {}
/** The devil stones, on the tab that is given, with the slot that it should show. */
export class DevilMirageCmd extends MajorCommand<TabContext<WarriorDevilStone | undefined> | undefined> {}
/** A deeper mirage has opened: its type. */
export class DevilMirageHighOpenCmd extends MajorCommand<number> {}
/** Stones for a slot. */
export class DevilStoneReplaceCmd extends MajorCommand<WarriorDevilStone> {}
/** Stones for the forge. */
export class DevilStoneSelectCmd extends MajorCommand {}
/** The spirit that has broken through to a star. */
export class ElfAwakenResultCmd extends MajorCommand<Item> {}
/** The order in which the spirits act. */
export class ElfChangePositionCmd extends MajorCommand {}
export class ElfCmd extends MajorCommand<ElfContext | undefined> {}
/** The spirits on their positions. True: with the way to more of them. */
export class ElfFormationPopupCmd extends MajorCommand<boolean | undefined> {}
/** A kind of spirit, by its template. */
export class ElfPhotoInfoCmd extends MajorCommand<number> {}
/** Who could stand on a position. */
export class ElfReplaceCmd extends MajorCommand<ElfPosition> {}
export class ElfResetCmd extends MajorCommand<Item> {}
/** What raised spirits give back when they go into another. */
export class ElfStarUpAlertCmd extends MajorCommand<{ itemArray: AwardItem[]; yesHandle: Callback }> {}
export class ElfTreasureEggCmd extends MajorCommand<ElfTreasureEggContext> {
  override notOpened() {
    Facade.notify('ELF_TREASURE_NOT_OPENED', this.context.itemVO);
  }
}
/** The quests that unlock advanced tracking, and the news that they are done. */
export class ElfTreasureLevelCmd extends MajorCommand {}
export class ElfTreasureLevelResultCmd extends MajorCommand {}
/** The cards at the end of a tracking quest. */
export class ElfTreasureResultCmd extends MajorCommand<ElfTreasureContext> {
  /** No card is dealt before its back is here. */
  override initRes() {
    return ['elf_card_back.png', 'elf_card_face.png'].map((name) => AssetsUtil.getUIBgUrl(name));
  }

  override notOpened() {
    Facade.notify('ELF_TREASURE_NOT_OPENED', this.context.receiveItem);
  }
}
export class EquipChainCmd extends MajorCommand<EquipChainContext> {}
export class EquipDetailCmd extends MajorCommand<WarriorEquip> {}
/** Where materials are found, on the world map. */
export class EquipExploreCmd extends MajorCommand<EquipExploreContext | undefined> {
  override initRes() {
    return [AssetsUtil.getMapInfoUrl(WORLD_MAP), AssetsUtil.getMapThumbUrl(WORLD_MAP)];
  }
}
/** What an exploration has brought, by the place. */
export class EquipExploreResultCmd extends MajorCommand<number> {}
export class EquipExploreResultBuyCmd extends MajorCommand {}
export class EquipReplaceCmd extends MajorCommand<WarriorEquip> {}
/** A hero's equipment has reached a level that offers skills. */
export class EquipResultUpCmd extends MajorCommand<WarriorChain> {
  /** The news of the new combat power waits for this screen. */
  override notOpened() {
    Facade.notify('EQUIP_CHAIN_RESULT_CLOSE');
  }
}
export class EquipStrengthenCmd extends MajorCommand<WarriorEquip> {}
/** The partners as friends; with the feature of the credit, that opens over them. */
export class FavorCmd extends MajorCommand<Feature | undefined> {}
/** The player's credit with all partners, and its awards. */
export class FavorCreditCmd extends MajorCommand {}
export class FavorInfoCmd extends MajorCommand<FavorInfoContext> {}
/** Where the card of a hero comes from whom the player hasn't met, by its item. */
export class FavorPathCmd extends MajorCommand<number> {}
/** What has happened on the player's farm. */
export class FarmLogCmd extends MajorCommand {}
/** A plant of the album, by its crop. */
export class FarmPlantPhotoDetailCmd extends MajorCommand<ItemTemplate> {}
export class FarmSellCmd extends MajorCommand {}
export class FarmerCmd extends MajorCommand<Feature | undefined> {}
export class FarmerLevelAwardCmd extends MajorCommand {}
/** A plot that can be unlocked. */
export class FarmerUnlockCmd extends MajorCommand<FarmLand> {}
/** A catch in the contest. */
export class FishContestAwardCmd extends MajorCommand<FishCatch> {
  override notOpened() {
    runCallback(this.context.handler);
  }
}
export class FishContestBagCmd extends MajorCommand {}
/** What a round of the contest has brought. Runs the callback when the news of it has gone. */
export class FishContestFinishCmd extends MajorCommand<Callback> {
  override notOpened() {
    runCallback(this.context);
  }
}
/** What the contest's water holds. */
export class FishContestPhotoCmd extends MajorCommand<FishGround> {}
/** A catch that is the first of its kind, or the heaviest. */
export class FishBigAwardCmd extends MajorCommand<FishCatch> {
  override notOpened() {
    runCallback(this.context.handler);
  }
}
/** A fish of the album, by its item. */
export class FishDetailCmd extends MajorCommand<ItemTemplate> {}
export class FisherCmd extends MajorCommand<Feature | undefined> {}
export class FisherGroundPhotoCmd extends MajorCommand<FishGround> {}
export class FisherLevelAwardCmd extends MajorCommand {}
export class FishGameCmd extends MajorCommand<FishGround> {}
/** Friends to invite into the player's fishing team, and those who invite him. */
export class FishInviteFriendCmd extends MajorCommand {}
export class FishInviteListCmd extends MajorCommand {}
/** The basket. Who tells by the context that his line is out isn't led away from it. */
export class FishPopupBagCmd extends MajorCommand<(() => boolean) | undefined> {}
export class FishSellCmd extends MajorCommand {}
/** The teams of the fishing contest. */
export class FishTeamListCmd extends MajorCommand {}
/** Presents a gu that has just been activated, and runs the callback when that has closed. */
export class GuActivateCmd extends MajorCommand<{ guId: number; handler: Callback; boneMode: boolean }> {
  override take(guId: number, handler: Callback, boneMode: boolean) {
    this.context = { guId, handler, boneMode };
  }

  override notOpened() {
    Facade.notify('GU_ACTIVATE_CLOSE', this.context.guId);
    runCallback(this.context.handler);
  }
}
/** The gu, on the tab that is given. */
export class GuCmd extends MajorCommand<GuContext | undefined> {}
/** The pages of a gu that the player has. */
export class GuInfoCmd extends MajorCommand<GuInfoContext> {}
/** What the cards of each quality have become. */
export class GuMergeResultCmd extends MajorCommand<GuMergeResult[]> {
  override notOpened() {
    AwardResultView.alert({ awardList: this.context.flatMap(({ awardList }) => awardList), notMerge: true });
  }
}
/** The cards that could go into the furnace. */
export class GuMergeSelectCmd extends MajorCommand<GuMergeChoice> {}
/** Any number of cards for the furnace. */
export class GuMergeSelectAllCmd extends MajorCommand {}
/** A gu that has just mutated. */
export class GuMuBornAcceptCmd extends MajorCommand<GuMuInfo> {}

/** What a breeding can bring at that level. */
export class GuMuBornAwardPreCmd extends MajorCommand<number> {}

export class GuMuBornInfoCmd extends MajorCommand {}

export class GuMuFriendCmd extends MajorCommand {}

export class GuMuInvitedCmd extends MajorCommand {}

/** With the id of the mood. */
export class GuMuMoodCmd extends MajorCommand<number> {}

export class GuMuRenameCmd extends MajorCommand {}

export class GuMuSoulLevelUpCmd extends MajorCommand<{
  oldTem: GuMuSoulStageTemplate;
  newTem: GuMuSoulStageTemplate;
}> {}

export class GuMuSoulUpgradeCmd extends MajorCommand {}

export class GuMutateCmd extends MajorCommand<Gu> {}
/** A gu whose card the player lacks. */
export class GuPreviewCmd extends MajorCommand<Gu> {}
/** Which gu could serve a hero in that slot. */
export class GuReplaceCmd extends MajorCommand<WarriorGu> {}
export class GuStarUpgradeCmd extends MajorCommand<GuStarUpgradeContext> {
  override notOpened() {
    TipsView.showAlert(`${this.context.gu.getTemplate().name}升至${this.context.newStar}星`);
  }
}
/** A gu whose talent has broken through. */
export class GuTalentCmd extends MajorCommand<Gu> {}
/** What a rumour brings, once its teller has spoken. */
export class GuRumorAlertCmd extends MajorCommand<GuRumor> {}

export class GuRumorCmd extends MajorCommand {}
/** What a hunt has brought, once the server has settled it. Runs the callback when the news of it has gone. */
export class HunterAwardCmd extends MajorCommand<Callback> {
  override notOpened() {
    runCallback(this.context);
  }
}
export class HunterCmd extends MajorCommand<Feature | undefined> {}
/** What lives in a hunting ground, by its template. */
export class HunterGroundInfoCmd extends MajorCommand<number> {}
export class HunterLevelAwardCmd extends MajorCommand {}
export class HunterGameCmd extends MajorCommand<HuntGround> {}
/** What the contest's hunting ground holds. */
export class HuntContestPhotoCmd extends MajorCommand<HuntGround> {}
/** A prey of the album. */
export class HuntPreyDetailCmd extends MajorCommand<PreyTemplate> {}
/** The protagonist's screen, on its first tab unless another is named. */
export class MajorCmd extends MajorCommand<TabContext | undefined> {}
export class MajorSkillInfoCmd extends MajorCommand<MajorSkill> {}
export class MajorSkillInfoEquipCmd extends MajorCommand<MajorSkill> {}
/** The server has taught the protagonist a skill. */
export class MajorSkillLearnCmd extends MajorCommand<MajorSkill> {
  override notOpened() {
    TipsView.showAlert(`習得技能${this.context.getTemplate().name}`);
  }
}
export class MajorSkillReplaceCmd extends MajorCommand<Pick<MajorSkillSlot, 'type' | 'pos' | 'skill'>> {}
/** The protagonist has reached another level. */
export class MajorUpgradeCmd extends MajorCommand<WarriorContext> {
  /** While they are on their way he can still do what he likes. */
  override initRes() {
    return [restOfKit, 'ui/customother/light_three.png'];
  }

  override notOpened() {
    TipsView.showAlert(`主角升至${this.context.newLevel}級`);
    const { uiStatus, warriorData } = GameData;
    uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_LEVEL_UP);
    warriorData.showLevelUpgrade = false;
    // Another level-up has waited for this one.
    if (warriorData.majorUpgradeContext) Facade.notify('CLOSE_AWARD_VIEW');
    if (this.context.handler) runCallback(this.context.handler);
    else Facade.notify('LEVEL_UP_UNSEEN');
  }
}
/** The partners, on the tab that is given. A link of the mirage hands over its argument. */
export class PartnerCmd extends MajorCommand<Feature | number | undefined> {}
/** The resonance, on its first tab unless another is named. */
export class ResonateCmd extends MajorCommand<Feature | undefined> {}
export class ResonateFormationCmd extends MajorCommand<ResonateState> {}
/** Who guards a point of the resonance arena, by its id. */
export class ResonateTeamCmd extends MajorCommand<number> {}
export class ResonateTroughClearCmd extends MajorCommand<ResonateTrough> {}
/** Who could stand in a free slot of the platform. */
export class ResonateTroughSelectCmd extends MajorCommand<ResonateTrough> {}
/** The level that the resonance has reached. */
export class ResonateUpgradeCmd extends MajorCommand<number> {}
/** Sharing the game, on the tab that is given. */
export class ShareCmd extends MajorCommand<Feature | undefined> {}
/** Offers the first share and its gift. */
export class ShareFirstCmd extends MajorCommand {}
/** Offers to share a moment of the story. */
export class ShareNodeCmd extends MajorCommand<ShareNode> {}
/** With the hero who is to wear what is chosen there. */
export class SoulEquipBagCmd extends MajorCommand<Warrior | undefined> {}
export class SoulEquipReplaceCmd extends MajorCommand<SoulEquipCell> {}
/** Raises a piece of soul equipment, on the tab that is given. */
export class SoulEquipStrengthenCmd extends MajorCommand<{ item: Item; feature: Feature | null }> {
  override take(item: Item, featureId = 0) {
    this.context = { item, feature: featureId ? GameData.featureData.getFeature(featureId) : null };
  }
}
/** What strengthening has done to a piece of soul equipment: the piece as it was, and its item now. */
export class SoulEquipStrengthenResultCmd extends MajorCommand<{ soulEquip: SoulEquip; itemId: number }> {}
/** A form has gained a star. */
export class StarUpUpgradeCmd extends FormResultCmd {
  override notOpened() {
    Facade.notify('WARRIOR_STAR_UPGRADE_VIEW_CLOSE');
  }
}
export class TeamSkillInfoCmd extends MajorCommand<TeamSkillContext> {}
export class TeamSkillNextLevelCmd extends MajorCommand<TeamSkill> {}
/** The line-up and the presets; with a type, the default of that type. */
export class UniversalFormationCmd extends MajorCommand<number | undefined> {}
/**
 * The line-ups that the player has kept, for one kind of formation. `isFight`: one of them goes into the fight that is on, for
 * one of his teams there, from 0.
 */
export class UniversalGroupListCmd extends MajorCommand<{
  formationType: number;
  isFight: boolean;
  teamIndex?: number;
}> {}
/** Gives the preset with that id another name. */
export class UniversalRenameCmd extends MajorCommand<number> {}
/** With what the reset would give back. */
export class WarriorAwakenResetCmd extends MajorCommand<{ warrior: Warrior; awardList: AwardItem[] }> {}
export class WarriorFcCmd extends MajorCommand<Warrior> {}
export class WarriorFormCmd extends MajorCommand<WarriorFormState> {}
/** A hero has broken through to another layer of cultivation. */
export class WarriorFosterResultCmd extends MajorCommand<Warrior> {
  /** The gift offers wait for this screen. */
  override notOpened() {
    GameData.warriorData.fosterUpgrade = false;
  }
}
/** The five energies of a hero; without one, the protagonist's. */
export class WarriorGasCmd extends MajorCommand<Warrior | undefined> {}
/** A breakthrough of the five energies, by the levels that are shown. */
export class WarriorGasUpgradeCmd extends MajorCommand<{ oldLevel: number; newLevel: number; attrStr: string }> {}
export class WarriorInfoCmd extends MajorCommand<WarriorInfoContext | undefined> {}
export class WarriorPhotoInfoCmd extends MajorCommand<WarriorPhotoInfoContext | undefined> {}
export class WarriorPreviewCmd extends MajorCommand<WarriorFormState> {}
export class WarriorRecruitCmd extends MajorCommand<RecruitContext> {
  override take(warriorId: number, handler?: Callback, boneMode = false, formId = 0, showReset = false) {
    this.context = { warriorId, handler, boneMode, formId, showReset };
  }

  private get form(): WarriorFormState | undefined {
    const { warriorId, formId } = this.context;
    return GameData.warriorData.formMap[formId || (GameConfig.getWarriorTemplate(warriorId)?.initForm ?? 0)];
  }

  /** He doesn't come late to his own show. */
  override initRes(): string[] {
    const { form } = this;
    if (!form) return [];
    return [AssetsUtil.getRecruitGroundUrl(form.getColor()), AssetsUtil.getPersonUrl(form.template.actualAssets)];
  }

  /** His banner, with the lights of a legend, and his skills. */
  override alsoShown(): string[] {
    const { form } = this;
    if (!form) return [];
    const lights = form.template.initGrade ? Object.values(LEGEND_LIGHTS) : [];
    return [
      ...lights.map((key) => AssetsUtil.getEffectUrl(key)),
      bannerUrl(form.getColor()),
      ...STAGE,
      ...iconsOf(form.getAllSkillList().map((skill) => skill.getTemplate())),
    ];
  }

  override notOpened() {
    const { warriorId, handler } = this.context;
    TipsView.showAlert(`獲得夥伴${GameConfig.getWarriorTemplate(warriorId)?.name ?? ''}`);
    GameData.warriorData.showRecruit = false;
    runCallback(handler);
    // As after any other award: a level-up may have waited for the show.
    Facade.notify('CLOSE_AWARD_VIEW');
  }
}
export class WarriorResetCmd extends MajorCommand<Warrior> {}
export class WarriorResetLearnCmd extends MajorCommand {}
export class WarriorTitleBoxCmd extends MajorCommand {}
/** The titles, on a group (100 combined, 200 independent) and a part (1 to 3). */
export class WarriorTitleCmd extends MajorCommand<{ titleGroup?: number; titleType?: number } | undefined> {}
/** The workshop of the weapons, on the tab of that feature. */
export class WarriorWeaponBaseCmd extends MajorCommand<Feature> {
  override take(featureId: number) {
    this.context = GameData.featureData.getFeature(featureId);
  }
}
/** An entry of the weapons' handbook. */
export class WarriorWeaponPhotoInfoCmd extends MajorCommand<WeaponPhoto> {}
/** Which weapon the hero is to wear. */
export class WarriorWeaponReplaceCmd extends MajorCommand<Warrior> {}
/** A weapon has reached a better quality. */
export class WarriorWeaponResultCmd extends MajorCommand<WeaponRise> {}
export class WarriorWeaponStarUpCmd extends MajorCommand<Item> {}
/** What the smith has made. */
export class WeaponForgeResultCmd extends MajorCommand<ForgedWeapon> {
  override alsoShown(): string[] {
    const { id } = this.context.awardItem;
    const item = GameConfig.getItemTemplate(id);
    if (!item) return [];
    const weapon = GameConfig.getWeaponTemplate(id);
    const owner = GameConfig.getWarriorFormTemplate(weapon?.formId ?? 0);
    return [
      AssetsUtil.getWeaponUrl(item.icon),
      bannerUrl(item.color),
      ...STAGE,
      ...(owner ? [AssetsUtil.getRoleHeadUrl(owner.actualAssets)] : []),
      ...iconsOf(weapon?.getSkillTemplateList()),
    ];
  }

  override notOpened() {
    Facade.notify('WEAPON_FORGE_RESULT_CLOSE', this.context);
  }
}
