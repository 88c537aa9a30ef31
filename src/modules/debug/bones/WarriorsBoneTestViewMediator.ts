/*
 * Leads from the chosen form to the game's own screens. On registration it turns on the debug mode
 * of RoleBonesView and ties each button to an opener, many of which start a command with what the
 * view holds at the time of the tap. The check button opens nothing: it looks through the form
 * templates for missing placements and hands the findings back to the view. On removal the debug
 * mode goes off again.
 */
import { RoleBonesView } from '@/component/role/RoleBonesView';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { FavorInfoContext } from '@/model/meta/favor/FavorInfoContext';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { TabContext } from '@/model/meta/TabContext';
import { StarUpContext } from '@/model/meta/warrior/StarUpContext';
import { TeamSkillContext } from '@/model/meta/warrior/TeamSkillContext';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { WarriorPhotoInfoContext } from '@/model/meta/warrior/WarriorPhotoInfoContext';
import { CarrySwordCmd, FestivalCmd, type PoolChoice, WarriorLotteryEnterCmd } from '@/modules/activity/commands';
import { DialogueCmd } from '@/modules/common/commands';
import * as major from '@/modules/major/commands';
import { AbstractFullPopupMediator } from '@/view';
import type { WarriorsBoneTestView } from './WarriorsBoneTestView';

/** Kinds of screens under which figures have their places. */
const PLACES = {
  photo: '圖鑑',
  warriorForm: '形態',
  starUpgrade: '升星',
  warriorLottery: '抽卡',
  lotteryInfo: '召喚結果',
  favor: '好感',
  dialogue: '對話',
};

/**
 * Only openRelation passes a choice; without one, the feature alone decides the context.
 */
const summon = (featureId: number, choice?: PoolChoice) =>
  WarriorLotteryEnterCmd.start(new TabContext(GameData.featureData.getFeature(featureId), choice));

/** Figures can be edited wherever they show, as long as this is open. */
export class WarriorsBoneTestViewMediator extends AbstractFullPopupMediator<WarriorsBoneTestView> {
  override hideWhenPopup = true;
  /**
   * Screens are opened from here while this one stays registered. Its removal would run onRemove
   * and end the debug mode under the screen just opened.
   */
  override closeOtherPopup = false;
  override closeWhenFullPopup = false;
  override closeWhenNavigateSelect = false;

  override onRegister(): void {
    const { view } = this;
    // A static flag, so it reaches figures on other screens too; onRemove has to reset it.
    RoleBonesView.isDebugBone = true;
    for (const [button, open] of [
      [view.warriorInfoBtn, this.onWarriorInfo],
      [view.warriorPhotoInfoBtn, this.onPhoto],
      [view.warriorRecruitBtn, this.onBoneLottery],
      [view.talkBtn, this.onBoneDialogue],
      [view.teamSkillInfoBtn, () => major.TeamSkillInfoCmd.start(new TeamSkillContext(view.skill!, view.selectGroup))],
      [view.warriorFormBtn, () => major.WarriorFormCmd.start(view.warrior.formDic[view.formTemplate.id])],
      [view.apparelBtn, () => major.ApparelCmd.start()],
      [view.majorBtn, () => major.MajorCmd.start()],
      [view.lotteryBtn, () => WarriorLotteryEnterCmd.start()],
      [view.carrySwordBtn, () => CarrySwordCmd.start()],
      [view.lotteryMeetBtn, () => summon(FeatureId.SUMMON_MEET)],
      [view.favorBtn, this.openFavor],
      [view.starUpBtn, () => major.StarUpUpgradeCmd.start(new StarUpContext(view.warrior, view.warrior))],
      [view.awakenBtn, () => major.AwakenUpgradeCmd.start(new StarUpContext(view.warrior, view.warrior))],
      [view.relationBtn, this.openRelation],
      [view.giftBtn, () => FestivalCmd.start(FeatureId.FESTIVAL_WEAPON_PACKS)],
      [view.checkBtn, this.onCheck],
    ] as const) {
      // The caller is passed along, so the methods in the table need no binding. The arrow
      // functions read the view's fields at the tap and so use the form selected then, not the one
      // at registration.
      button.on('click', this, open);
    }
    super.onRegister();
  }

  override onRemove(): void {
    super.onRemove();
    RoleBonesView.isDebugBone = false;
  }

  private onWarriorInfo(): void {
    const { warrior } = this.view;
    const { recruitedList } = GameData.warriorData;
    // A hero outside recruitedList gets the preview of his form in place of the full information.
    if (recruitedList.includes(warrior)) major.WarriorInfoCmd.start(new WarriorInfoContext(warrior));
    else major.WarriorPreviewCmd.start(warrior.getForm());
  }

  private onPhoto(): void {
    // The map is keyed by form id, not by hero; a form without an entry makes the tap do nothing.
    const photo = GameData.warriorData.warriorPhotoMap[this.view.formTemplate.id];
    if (photo) major.WarriorPhotoInfoCmd.start(new WarriorPhotoInfoContext(photo));
  }

  private onBoneLottery(): void {
    const { warriorId, actualAssets } = this.view.formTemplate;
    // A form whose assets have no template counts as one without bones.
    const hasBones = !!GameConfig.getAssetsTemplate(actualAssets)?.bones;
    // Relies on every form's warriorId having a warrior template; taking apart undefined would
    // throw. The initial form goes along with the hero, whichever form is selected.
    const { initForm } = GameConfig.getWarriorTemplate(warriorId)!;
    major.WarriorRecruitCmd.start(warriorId, null, hasBones, initForm);
  }

  /** He speaks the first words of the story, whoever has them there. */
  private onBoneDialogue(): void {
    const { actualAssets } = this.view.formTemplate;
    // Takes the first dialogue with a figure on either side; those without figures could not show
    // him.
    const spoken = GameConfig.getSheetList('dialogue', 'id').find(({ detailList }) =>
      detailList.some(({ leftAssets, rightAssets }) => leftAssets || rightAssets),
    );
    if (!spoken) return;
    const speakers = spoken.detailList.flatMap(({ leftAssets, rightAssets }) => [leftAssets, rightAssets]);
    // Both sides of every line are mapped to the selected form's assets, so he appears whoever
    // speaks. A speaker who recurs ends up as one key, and as all values are equal it doesn't
    // matter which is kept.
    const assetsReplace = Object.fromEntries(speakers.map((speaker) => [speaker, actualAssets]));
    DialogueCmd.start(DialogueContext.create([spoken.id], null, { showSkip: true, assetsReplace }));
  }

  private openFavor(): void {
    const { warrior } = this.view;
    const npc = GameData.favorData.getFavorNpcByWarrior(warrior.templateId);
    // The information screen needs both an unlocked NPC and an active form. Otherwise, also when
    // no NPC is found, the path screen opens with the form's card.
    if (npc?.isUnlock && warrior.getForm().actived) major.FavorInfoCmd.start(new FavorInfoContext(npc));
    else major.FavorPathCmd.start(warrior.getForm().getCard());
  }

  private openRelation(): void {
    // Sends the hero's initial form, the same one that isShownByFriends tests before the view
    // enables the button.
    const { initForm: warriorFormId } = GameConfig.getWarriorTemplate(this.view.formTemplate.warriorId)!;
    summon(FeatureId.SUMMON_DEFAULT, { innerFeatureId: FeatureId.SUMMON_RELATION, warriorFormId });
  }

  /** Figures with joints that have no place of their own on some screen. */
  private onCheck(): void {
    // Covers every form template, including those of heroes missing from the player's data, which
    // the view's list leaves out. flatMap lets a form yield no entry or one.
    const missing = GameConfig.getSheetList('warriorForm', 'id').flatMap(({ id, name, actualAssets }) => {
      const assets = GameConfig.getAssetsTemplate(actualAssets);
      if (!assets?.bones) return [];
      // With places for all kinds but photo and favor, a form is reported as '圖鑑、好感'. Forms
      // without bones have been passed over above.
      const without = Object.entries(PLACES).filter(([type]) => !assets.bonesConfig.offsetMap[type]);
      return without.length ? [{ name: `${id} ${name}`, desc: without.map(([, screen]) => screen).join('、') }] : [];
    });
    this.view.refreshCheck(missing);
  }
}
