import {
  describeWeaponItem,
  type ShowcaseData,
  showRedDot,
  WeaponItemView_88_80,
  WeaponOwner,
  WeaponSkills,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import { FORGING_STONE } from '@/conf/goods';
import { type Button, Ease, Sprite, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { Weapon } from '@/model/meta/weapon/Weapon';
import { SpeedUtil } from '@/utils/SpeedUtil';
import type { GuideClient } from '@/view/GuideClient';
import { WarriorBaseView } from '../WarriorBaseView';
import type layout from './WarriorWeaponView.layout';

const [GUIDE_FORGE, GUIDE_WEAR] = [27305, 27405];
const REPLACE = { way: 600, ms: 200 };

export interface WarriorWeaponView extends Named<typeof layout> {}

/** The weapon of a hero, afloat, and the ways to others. */
export class WarriorWeaponView extends WarriorBaseView implements GuideClient {
  private readonly owner = new WeaponOwner(400);
  private readonly skills = new WeaponSkills(636);
  private readonly advice = new WeaponItemView_88_80();
  /** The old weapon is on its way out, and shows until it has gone. */
  private isLeaving = false;

  constructor(warrior: Warrior) {
    super(warrior, 'WarriorWeaponView');
  }

  /** Another weapon takes the place of the one that floats here: that leaves to the left, the new one comes from the right. */
  showReplace(): void {
    const { slider, figure } = this.showcase;
    const { x } = figure;
    const ms = SpeedUtil.transformTime(REPLACE.ms);
    slider.mouseEnabled = false;
    this.isLeaving = true;
    Tween.to(figure, { x: x - REPLACE.way }, ms, Ease.sineInOut, () => {
      this.isLeaving = false;
      this.showcase.redraw();
      figure.x = x + REPLACE.way;
      Tween.to(figure, { x }, ms, Ease.sineInOut, () => {
        slider.mouseEnabled = true;
      });
    });
  }

  getGuideList(): number[] {
    return [GUIDE_FORGE, GUIDE_WEAR];
  }

  getGuideTarget(id: number): Sprite | null {
    if (!this.visible || !GameData.featureData.isFeatureOpen(FeatureId.WARRIOR_WEAPONS)) return null;
    if (id === GUIDE_FORGE) return GameData.itemData.checkItemIsEnough(FORGING_STONE, 1) ? this.forgeBtn : null;
    const { warrior } = this;
    return warrior.isMajor() && !warrior.gear.weaponItem && warrior.gear.getWarriorReplaceWeapon() ? this.addBtn : null;
  }

  getGuideRect(): null {
    return null;
  }

  protected override describe({ gear: { weaponItem } }: Warrior): ShowcaseData {
    return describeWeaponItem(weaponItem);
  }

  protected override redraw(): void {
    if (this.isLeaving) this.draw();
    else super.redraw();
  }

  protected createParts(): void {
    this.ownerBox.addChild(this.owner);
    this.skillBox.addChild(this.skills);
    // A tap leads to the screen where it can be worn, and that describes it.
    this.adviceBox.addChild(this.advice).showToolTip = false;
    writeIn(this.adviceBox.addChild(new Sprite().size(88, 28).pos(0, 92)), '推薦', {
      on: 'picture',
      font: 'title',
      size: 21,
      align: 'center',
    });
    // The awards for forging much are taken where weapons are forged.
    this.followTips(this.forgeBtn, FeatureId.WEAPON_FORGE, FeatureId.WEAPON_FORGE_LEVELS);
    this.followTips(this.photoBtn, FeatureId.WEAPON_HANDBOOK);
  }

  protected draw(): void {
    const { warrior } = this;
    const { weaponItem: item } = warrior.gear;
    const weapon = item?.getInstance(Weapon);
    const advised = warrior.gear.getWarriorReplaceWeapon();
    const { name } = warrior.getFormTemplate();
    writeIn(this.nameBox, name, { font: 'title', size: 30, align: 'center' });
    this.owner.setData(weapon?.getWarriorFormTemplate());
    this.skills.setData(weapon?.getWeaponTemplate(), weapon?.star ?? 0);
    this.bareBox.visible = !item;
    this.bareLabel.text = `${name}尚未穿戴神兵`;
    this.adviceBox.visible = !!advised;
    this.advice.dataSource = advised;
    this.advice.hasRedPoint = !!advised;
    this.starBtn.visible = !!weapon?.getNextStep();
    showRedDot(this.starBtn, !!weapon?.checkStarUp());
    showRedDot(this.addBtn, !!advised);
    this.addBtn.label = item ? '替換' : '穿戴';
  }

  private followTips(button: Button, ...featureIds: number[]): void {
    const features = featureIds.map((id) => GameData.featureData.getFeature(id));
    const draw = () =>
      showRedDot(
        button,
        features.some(({ displayTipNum }) => displayTipNum > 0),
      );
    for (const feature of features) feature.onUpdate(this, draw);
    draw();
  }
}
