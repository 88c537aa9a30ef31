import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { RuleId } from '@/conf/feature/RuleId';
import { CommonRuleView, TipsView } from '@/core/ui';
import { Point } from '@/engine';
import type { RaceBuff } from '@/model/meta/festival/race/PetRaceData';
import type { RacePet } from '@/model/meta/festival/race/RacePet';
import { GameData } from '@/model/meta/GameData';
import type { RoleData } from '@/model/meta/look/RoleData';
import { PetRaceService, type SkillChange } from '@/model/service/activity/festival/PetRaceService';
import { AbstractFullPopupMediator, GameApp, openPopup } from '@/view';
import { PetRaceQuestsCmd, PetRaceShopCmd } from '../../commands';
import { openRaceRecords } from './openRaceRecords';
import { PetRaceGuessView } from './PetRaceGuessView';
import { PetRaceGuessViewMediator } from './PetRaceGuessViewMediator';
import type { PetRaceSceneView } from './PetRaceSceneView';
import { PetRaceUseBuffView } from './PetRaceUseBuffView';
import { PetRaceUseBuffViewMediator } from './PetRaceUseBuffViewMediator';

export class PetRaceSceneViewMediator extends AbstractFullPopupMediator<PetRaceSceneView> {
  override closeWhenPopup = false;
  override closeWhenFullPopup = false;
  override closeExcepts = [FeatureId.FESTIVAL_HALL];
  override hideRes = true;
  private readonly race = this.getService(PetRaceService);

  override onRegister(): void {
    const { view, race } = this;
    super.onRegister();
    view.on('E_PET_RACE_OPEN_BAG', this, (id: number) => race.receiveSilk(id));
    view.on('ON_CLICK_PET_HEAD', this, (pet: RacePet) => view.followPet(pet));
    view.on('ON_CLICK_RACE_BUFF', this, this.onOpenUseBuff);
    for (const tap of ['DYNA_CLICK', 'STATUS_CLICK', 'POINT_CLICK']) view.on(tap, this, this.onOpenGuess);
    view.guessBtn.on('click', this, () => openRaceRecords(race));
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RuleId.PET_RACE));
    view.shopBtn.on('click', this, () => PetRaceShopCmd.start());
    view.questBtn.on('click', this, () => PetRaceQuestsCmd.start());
    GameData.petRaceData.openPetRaceScene = true;
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify(
      'AREA_ACTIVITY_STAGE_CHANGE',
      ({ data }) => data.id === AreaActivityId.PET_RACE && this.view.activityUpdate(),
    );
    this.onNotify('PET_RACE_SILK_BAG_REFRESH', ({ data }) => this.view.addSilkBagView(data));
    this.onNotify('PET_RACE_SILK_RECEIVE_FAIL', ({ data }) => this.view.removeBag(data.id));
    this.onNotify('PET_RACE_SILK_RECEIVE_SUCC', ({ data }) => this.setReceiveBagSucc(data));
    this.onNotify('PET_RACE_ACTION_BUFF', ({ data }) => this.actionPetBuff(data));
    this.onNotify('PET_RACE_CLOSE_SCENE', () => this.removeMediator(this));
    this.onNotify('PET_RACE_PET_UPDATE', () => this.view.initData());
  }

  override onRemove(): void {
    GameData.petRaceData.openPetRaceScene = false;
    super.onRemove();
  }

  private onOpenGuess({ id }: RoleData) {
    openPopup(PetRaceGuessViewMediator, PetRaceGuessView, id);
  }

  private onOpenUseBuff({ id }: RaceBuff) {
    if (this.view.petRaceData.betPetRaceId <= 0) TipsView.showAlert('本次未競猜，無法使用技能');
    else openPopup(PetRaceUseBuffViewMediator, PetRaceUseBuffView, id);
  }

  /** The bag flies to its skill, whose count goes up when it arrives. */
  private setReceiveBagSucc({ id, skillId }: { id: number; skillId: number }) {
    const { view } = this;
    const bag = view.bagViewMap[id];
    if (!bag || !this.race.isRacing()) return;
    const start = view.localToGlobal(new Point(bag.x + bag.width / 2, bag.y + bag.height / 2));
    view.removeBag(id);
    const { skillBg, skillList, skillCells } = view;
    const cell = skillCells.find(({ template }) => template?.id === skillId);
    const y = cell ? skillList.y + cell.y + cell.height : skillBg.height / 2;
    const end = skillBg.localToGlobal(new Point(skillBg.width / 2, y));
    const { popupLayer } = GameApp.getInstance();
    const arrive = () => cell?.template?.update();
    TipsView.showFlyEffect(start, end, arrive, popupLayer, { count: 16, burstMs: 100, flyMs: 320, delay: 300 });
  }

  private actionPetBuff({ templateId, addBuff }: SkillChange) {
    const effect = GameData.petRaceData.buffTemplateMap[addBuff?.templateId ?? 0]?.actionEffect;
    if (effect) this.view.petRoleMap[templateId]?.addEffect(effect, false);
  }
}
