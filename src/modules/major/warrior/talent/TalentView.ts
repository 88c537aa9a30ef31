import { RevelCorner, TalentSkillView, TooltipProxy } from '@/component';
import type { Named } from '@/component/layout';
import { CURRENCIES, PROPS } from '@/conf/goods';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { TalentSkill } from '@/model/meta/warrior/TalentSkill';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { GameResource } from '@/utils/GameResource';
import type { GuideClient } from '@/view/GuideClient';
import { isOnPath } from '../lessons';
import { WarriorBaseView } from '../WarriorBaseView';
import { TalentBottomView } from './TalentBottomView';
import { TalentTotalTooltip } from './TalentTotalTooltip';
import type layout from './TalentView.layout';

const REVEL_STAGE = 1001;
/** From the stage's sides: the arrows keep clear of the talents. */
const ARROW_INSET = 140;

const GUIDE_TALENT = 11305;
const [GUIDE_PATH, GUIDE_PATH_END] = [1015001, 1015005];

export interface TalentView extends Named<typeof layout> {}

/** A hero with his four talents, and the experience that leads to the next talent level. */
export class TalentView extends WarriorBaseView implements GuideClient {
  readonly bottomView = new TalentBottomView();
  private readonly talentSkillItemList = Array.from({ length: TalentSkill.COUNT }, () => new TalentSkillView());
  private total: TooltipProxy | null = null;

  constructor(warrior: Warrior) {
    super(warrior, 'TalentView');
  }

  /** The talents share the height of the picture. */
  layout(): void {
    const { talentSkillItemList: cells, skillBox } = this;
    cells.forEach((cell, i) => {
      cell.y = Math.round((skillBox.height * (i + 0.5)) / cells.length - cell.height / 2);
    });
  }

  getGuideList(): number[] {
    return [GUIDE_TALENT, GUIDE_PATH_END];
  }

  getGuideTarget(id: number): Sprite | null {
    const { warrior, bottomView } = this;
    if (!this.visible || !warrior.hasFlag(Warrior.FLAG_TALENT_UPGRADE)) return null;
    if (id === GUIDE_PATH_END && !(isOnPath(GUIDE_PATH) && warrior.isMajor())) return null;
    return [bottomView.activeBtn, bottomView.upgradeBtn, bottomView.autoBtn].find(({ visible }) => visible) ?? null;
  }

  getGuideRect(): null {
    return null;
  }

  protected createParts(): void {
    const { showcase } = this;
    this.middelBg.addChild(this.bottomView);
    this.skillBox.addChildren(...this.talentSkillItemList);
    this.bg.addChild(new RevelCorner([REVEL_STAGE])).pos(116, 36);
    showcase.leftBtn.x = ARROW_INSET + 16;
    showcase.rightBtn.right = ARROW_INSET;
    this.total = new TooltipProxy(this.totalTalentView, null, TalentTotalTooltip);
    for (const pack of GameData.itemData.getItemPacks([CURRENCIES, PROPS])) pack.onUpdate(this, this.onUpdate);
  }

  protected draw(): void {
    const { warrior } = this;
    const talents = warrior.getForm().getTalentList();
    this.talentSkillItemList.forEach((cell, pos) => {
      cell.setSkill(talents[pos] ?? null);
    });
    this.totalTalentView.label = GameResource.fill('{0}級', warrior.getTalentLevel());
    this.total!.toolTipData = warrior;
    this.bottomView.setWarriorData(warrior);
  }
}
