import {
  describeWarrior,
  ExpBar,
  FeatureButton,
  ListEntrance,
  Showcase,
  type ShowcaseData,
  TooltipProxy,
  WarriorAttrTipsView,
} from '@/component';
import type { Named } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { CounterId } from '@/conf/profile/CounterId';
import { Dispatcher, type Rect, type Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ResonateData } from '@/model/meta/warrior/ResonateData';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { MajorInfoAttItemView } from './MajorInfoAttItemView';
import type layout from './MajorInfoView.layout';
import { TitlePlate } from './TitlePlate';

export const [ELVES, CAREERS] = [19001, 100306];

const STEP = 100;
const CREEL = 20;

const isOpen = (featureId: number) => GameData.featureData.isFeatureOpen(featureId);

/** Each step points at the button of a feature, when there is something to do there. */
const GUIDES: [id: number, featureId: number, isDue: () => boolean][] = [
  [15303, ELVES, () => GameData.elfData.hasElf() && GameData.elfData.getPositionPos() > 0],
  [
    15203,
    ELVES,
    () => isOpen(FeatureId.ELF_TREASURE) && GameData.profile.getCd(CounterId.ELF_TREASURE_HUNTS).getValue() > 0,
  ],
  [15803, FeatureId.ARTIFACTS, () => isOpen(FeatureId.ARTIFACTS) && !!GameData.artifactData.getCanActivateSuitPart()],
  [15603, FeatureId.ARTIFACTS, () => isOpen(FeatureId.ARTIFACTS)],
  [15703, FeatureId.ARTIFACTS, () => isOpen(FeatureId.ARTIFACTS) && GameData.artifactData.getCanEquipCategory() > 0],
  [17102, CAREERS, () => isOpen(10030601)],
  [17302, CAREERS, () => isOpen(10030602)],
  [17202, CAREERS, () => isOpen(FeatureId.FISHER) && GameData.itemData.getItemPack(CREEL).itemCount > 0],
  [24003, FeatureId.RESONANCE, () => GameData.resonateData.isWaiting(ResonateData.TIP_FORMATION)],
  [23003, FeatureId.RESONANCE, () => GameData.resonateData.isWaiting(ResonateData.TIP_LEVEL)],
  [22003, FeatureId.RESONANCE, () => isOpen(FeatureId.RESONANCE_ARENA)],
];

/** Leads to a feature that belongs to the protagonist. Raises "FEATURE_SELECTED" with it. */
class EntryButton extends FeatureButton {
  constructor(featureId: number) {
    super(GameData.featureData.getFeature(featureId), 'round');
  }

  protected override onTap(): void {
    Dispatcher.dispatch(this, 'FEATURE_SELECTED', this.feature);
  }
}

export interface MajorInfoView extends Named<typeof layout> {}

/** The protagonist with his power and attributes, and the ways to all else that is his. */
export class MajorInfoView extends AbstractFullPopup implements GuideClient {
  readonly warrior = GameData.warriorData.getMajorWarrior();
  readonly titleBtn = new EntryButton(FeatureId.TITLES);
  readonly apparelBtn = new EntryButton(FeatureId.APPAREL);
  readonly elfBtn = new EntryButton(ELVES);
  readonly artifactBtn = new EntryButton(FeatureId.ARTIFACTS);
  readonly careerBtn = new EntryButton(CAREERS);
  readonly resonateBtn = new EntryButton(FeatureId.RESONANCE);

  private readonly showcase = new Showcase({ describe, offsetType: 'majorInfo' });
  private readonly titlePlate = new TitlePlate();
  private readonly expBar = new ExpBar({ need: expToLeave, width: 628, label: '等級 {0}' });

  override createChildren(): void {
    super.createChildren();
    const { attList, warrior } = this;
    this.roleView.addChild(this.showcase).setData([warrior]);
    this.wornBox.addChild(this.titlePlate);
    this.expBox.addChild(this.expBar);
    this.ownBox.addChildren(...this.ownButtons);
    this.stackBox.addChildren(...this.stackedButtons);
    attList.itemRender = MajorInfoAttItemView;
    new ListEntrance(attList, 'slide', { cycle: PropertyConstants.MAJOR_FIGHT_PROP_LIST.length });
    new TooltipProxy(this.infoBtn, warrior, WarriorAttrTipsView);
    warrior.onUpdate(this, this.draw);
    GameData.profile.onUpdate(this, this.draw);
    GameData.featureData.on('FEATURE_UPDATE', this, this.drawFeatureList);
    this.draw();
  }

  draw(): void {
    const { level, exp } = this.warrior;
    this.showcase.redraw();
    this.titlePlate.showWorn();
    this.expBar.show(level, exp);
    this.attList.array = [...PropertyConstants.MAJOR_FIGHT_PROP_LIST];
    this.drawFeatureList();
  }

  getGuideList(): number[] {
    return GUIDES.map(([id]) => id);
  }

  getGuideTarget(guideId: number): Sprite | null {
    const [, featureId, isDue] = GUIDES.find(([id]) => id === guideId) ?? [];
    if (!this.visible || !isDue?.()) return null;
    return this.stackedButtons.find(({ feature }) => feature.id === featureId) ?? null;
  }

  getGuideRect(): Rect | null {
    return null;
  }

  private get ownButtons(): EntryButton[] {
    return [this.titleBtn, this.apparelBtn];
  }

  /** From the bottom up. */
  private get stackedButtons(): EntryButton[] {
    return [this.elfBtn, this.artifactBtn, this.careerBtn, this.resonateBtn];
  }

  /** A feature that is closed takes no place. */
  private drawFeatureList(): void {
    const open = (buttons: EntryButton[]) => {
      for (const button of buttons) button.visible = button.feature.open;
      return buttons.filter(({ visible }) => visible);
    };
    for (const [i, button] of open(this.ownButtons).entries()) button.y = i * STEP;
    for (const [i, button] of open(this.stackedButtons).entries()) button.y = -(i + 1) * STEP;
  }
}

/** He bears the player's name, and wears his apparel. */
function describe(warrior: Warrior): ShowcaseData {
  const { profile } = GameData;
  const shown = describeWarrior(warrior);
  const figure = { assets: profile.getBodyAssets(), weapon: profile.getWeaponAssets() };
  return { ...shown, name: profile.name || shown.name, figure };
}

function expToLeave(level: number): number | undefined {
  const template = GameConfig.getWarriorLevelTemplate(level);
  return template?.getNextTemplate() ? template.getRealExp(true) : undefined;
}
