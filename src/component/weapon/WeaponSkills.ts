import { skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import type { WeaponTemplate } from '@/conf/weapon/WeaponTemplate';
import { drawPicture, Sprite } from '@/engine';
import { writeIn } from '../control/writeIn';
import { SkillView } from '../warrior/SkillView';

const ICON = 60;
const LINE = 70;
const STAR = 24;

class SkillLine extends Sprite {
  private readonly icon = this.addChild(new SkillView(ICON, ICON - 4));
  private readonly nameBox = this.addChild(new Sprite()).pos(ICON + 14, 2);
  private readonly textBox = this.addChild(new Sprite()).pos(ICON + 14, 33);
  private readonly starView = this.addChild(new Sprite());

  constructor(width: number) {
    super();
    this.size(width, LINE);
    this.nameBox.size(width - ICON - 14 - 90, 30);
    this.textBox.size(width - ICON - 14, 28);
    this.starView.pos(width - 76 - STAR, 2).size(72, 30);
  }

  setData(skill: SkillTemplate, isLocked: boolean): void {
    const { icon, nameBox, textBox, starView } = this;
    icon.dataSource = skill;
    icon.gray = isLocked;
    writeIn(nameBox, skill.name, { font: 'title', size: 24, color: isLocked ? onPaper.soft : onPaper.text });
    writeIn(textBox, skill.getDesc(skill.level), { size: 20, color: isLocked ? onPaper.soft : onPaper.good });
    writeIn(starView, String(skill.star), { align: 'right', bold: true, color: onPaper.number });
    const url = skinUrl(isLocked ? 'starOff' : 'star');
    drawPicture(starView.graphics, url, starView.width + 4, 3, STAR, STAR);
  }
}

/** What a weapon can do, with the stars at which it learns it. */
export class WeaponSkills extends Sprite {
  private lines: SkillLine[] = [];

  constructor(width: number) {
    super();
    this.size(width, 3 * LINE);
  }

  setData(weapon: WeaponTemplate | null | undefined, star: number): void {
    const skills = weapon?.getSkillTemplateList() ?? [];
    for (const line of this.lines.splice(skills.length)) line.destroy();
    while (this.lines.length < skills.length) {
      this.lines.push(this.addChild(new SkillLine(this.width)).pos(0, this.lines.length * LINE));
    }
    for (const [i, skill] of skills.entries()) this.lines[i].setData(skill, skill.star > star);
  }
}
