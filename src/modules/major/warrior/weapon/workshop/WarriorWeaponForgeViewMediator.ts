import { onPaper, paper } from '@/component/layout/tokens';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { Notice } from '@/core/mvc';
import { CommonRuleView, GuideView, TipsView } from '@/core/ui';
import { middleOf } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { ForgedWeapon } from '@/model/meta/weapon/contexts';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { WeaponService } from '@/model/service/common/weapon/WeaponService';
import { AbstractPopupMediator, loadScreenAhead, openPopup, PlainMediator } from '@/view';
import { WeaponForgeResultCmd } from '../../../commands';
import { BAG_LIMIT, PACK } from '../weapons';
import { forgeCost, GUIDE_FORGE, type WarriorWeaponForgeView } from './WarriorWeaponForgeView';
import { WeaponForgeLevelAwardView, WeaponForgeLevelAwardViewMediator } from './WeaponForgeLevelAwardView';
import { WeaponForgePreviewView } from './WeaponForgePreviewView';

const RULE = 7402;
const OPENED_AT = 'LOCAL_WEAPON_FORGE_TIP';
/** Of the smith's experience, behind its label. */
const BAR_MIDDLE = 305;
const GAIN = { size: 24, color: onPaper.good, borderColor: paper[50], distanceTime: 800, fadeOutDelay: 500 };

export class WarriorWeaponForgeViewMediator extends AbstractPopupMediator<WarriorWeaponForgeView> {
  /** What the effect is about. It has to be shown, whatever happens to the effect. */
  private forged: ForgedWeapon | null = null;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('TAB_SELECTED', this, ({ data }) => view.selectForgeType(data));
    view.forgeBtn.on('click', this, this.onForge);
    view.levelBtn.on('click', this, () => openPopup(WeaponForgeLevelAwardViewMediator, WeaponForgeLevelAwardView));
    view.poolBtn.on('click', this, () => openPopup(PlainMediator, WeaponForgePreviewView, view.selectType));
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    view.pathShopBtn.on('click', this, () => this.getService(FeatureService).openFeature(FeatureId.SHOPS));
    GameData.weaponData.showsForge = true;
    this.endReminder(OPENED_AT, () => this.getService(WeaponService).checkWeaponForgeTip());
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WEAPON_FORGE_SUCC', this.showResult);
    this.onNotify('WEAPON_FORGE_RESULT_CLOSE', this.refreshLevelAward);
  }

  override onRemove(): void {
    GameData.weaponData.showsForge = false;
    this.openResult();
    super.onRemove();
  }

  private onForge(): void {
    const { view } = this;
    const { commonData, simpleData } = GameData.profile;
    if (commonData.weaponForging || view.isPlayingSucc) return;
    if (!GameUtil.checkItemConsumeList([forgeCost(view.selectType)], true, true)) return;
    if (GameData.itemData.getItemPack(PACK).itemCount >= ConstantTemplate.getIntValue(BAG_LIMIT)) {
      TipsView.showAlert('神兵背包已達上限，先前往升星吧！');
      return;
    }
    this.getService(WeaponService).forge(view.selectType);
    if (!simpleData.isGuideFinish(GUIDE_FORGE)) view.gradeGuide = true;
  }

  private showResult({ data }: Notice<'WEAPON_FORGE_SUCC'>): void {
    this.forged = data;
    loadScreenAhead(Object.assign(new WeaponForgeResultCmd(), { context: data }));
    const color = GameConfig.getItemTemplate(data.awardItem.id)?.color ?? 0;
    this.view.showForged(color, () => this.openResult());
  }

  private openResult(): void {
    const { forged } = this;
    this.forged = null;
    if (forged) WeaponForgeResultCmd.start(forged);
  }

  /** What the smith has learnt flies to his level. */
  private refreshLevelAward({ data: { awardItem, type } }: Notice<'WEAPON_FORGE_RESULT_CLOSE'>): void {
    const { view } = this;
    const { levelBox, levelBtn } = view;
    const color = GameConfig.getItemTemplate(awardItem.id)?.color ?? 0;
    const exp = GameConfig.getWeaponForgeExpTemplate(type, color)?.exp ?? 0;
    const goal = middleOf(levelBtn);
    const arrive = () => {
      if (view.destroyed) return;
      if (exp) TipsView.showFadeTip(`經驗+${exp}`, BAR_MIDDLE, 0, { ...GAIN, container: levelBox });
      view.drawForgeLevel();
    };
    view.restartFrame();
    TipsView.showFlyEffect(null, goal, arrive, view, { width: 300, height: 60 });
    GuideView.check();
  }
}
