import { CostRow, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import type { MajorSkillTemplate } from '@/conf/warrior/MajorSkillTemplate';
import type { Rect, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { MajorSkill } from '@/model/meta/warrior/MajorSkill';
import { AbstractPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { showProficiency, writeDesc } from '../skillParts';
import { MajorSkillInfo } from './MajorSkillInfo';
import type layout from './MajorSkillInfoView.layout';

export const GUIDE_RAISE = 12005;

/** With the skill alone, and what its next level and its price add. */
const HEIGHT = { bare: 440, growth: 170, price: 270 };

export interface MajorSkillInfoView extends Named<typeof layout> {}

/** A skill, and what it takes to learn it or to raise it. */
export class MajorSkillInfoView extends AbstractPopup implements GuideClient {
  private readonly info = new MajorSkillInfo();
  private readonly costs = new CostRow({ width: 528 });

  constructor(readonly skill: MajorSkill) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.infoBox.addChild(this.info);
    this.costBox.addChild(this.costs);
    this.skill.onUpdate(this, this.draw);
    this.skill.onFlagChange(this, this.draw);
    GameData.warriorData.getMajorWarrior().onUpdate(this, this.draw);
    this.draw();
  }

  getGuideList(): number[] {
    return [GUIDE_RAISE];
  }

  getGuideTarget(): Sprite | null {
    return this.skill.isMayLearn() ? ([this.learnBtn, this.upgradeBtn].find(({ visible }) => visible) ?? null) : null;
  }

  getGuideRect(): Rect | null {
    return null;
  }

  private draw(): void {
    const { skill, growthBox, priceBox, learnBtn, upgradeBtn } = this;
    const next = skill.getNextLevelTemplate();
    // What rises with his stars is raised where the stars are.
    const byStar = skill.getMajorSkillTemplate().upByStarUp && !skill.isMayLearn();
    this.info.setData(skill);
    growthBox.visible = !!next && skill.isLearn();
    priceBox.visible = !!next?.consume.length;
    learnBtn.visible = !!next && !byStar && !skill.isLearn();
    upgradeBtn.visible = !!next && !byStar && skill.isLearn();
    for (const button of [learnBtn, upgradeBtn]) showRedDot(button, skill.isMayLearn());
    this.topLabel.text = !next ? '已升至滿級' : byStar ? `主角升至${next.starLimit}星時提升` : '';
    if (next) this.drawNext(next);
    this.height = HEIGHT.bare + (growthBox.visible ? HEIGHT.growth : 0) + (priceBox.visible ? HEIGHT.price : 0);
  }

  private drawNext({ level, levelLimit, starLimit, consume }: MajorSkillTemplate): void {
    const { skill } = this;
    const limit = (text: string, has: number, needs: number) =>
      needs ? `${text}<#${has < needs ? 'r' : 'g'}>(${has}/${needs})<#n>` : '';
    const limits = [
      limit('主角等級', GameData.profile.level, levelLimit),
      limit('主角星級', GameData.warriorData.getMajorWarrior().getStar(), starLimit),
    ];
    showProficiency(this.expBar, skill);
    this.expBar.visible = this.expLabel.visible = !!skill.needExp;
    writeDesc(this.nextTxt, skill.getTemplate().getDesc(level));
    this.needLabel.text = skill.isLearn() ? '升級條件' : '學習條件';
    writeIn(this.limitTxt, limits.filter(Boolean).join('　　'), { align: 'center' });
    this.costs.setData(consume);
  }
}
