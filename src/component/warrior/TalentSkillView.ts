import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { Sprite, View } from '@/engine';
import { TalentSkill } from '@/model/meta/warrior/TalentSkill';
import { SkillView_106_96 } from './SkillView';

const [WIDTH, HEIGHT] = [118, 132];
const NAME = { y: 102, width: 104, height: 30 };
const MARK = 112;

/** One of a hero's four talents with its level and name; grey until it is gained. The one raised last wears a ring. */
export class TalentSkillView extends View {
  private readonly markView = this.addChild(new Sprite());
  private readonly skillView = this.addChild(new SkillView_106_96());
  private readonly labelView = this.addChild(new Sprite());
  private skill: TalentSkill | null = null;

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.skillView.x = (WIDTH - this.skillView.width) / 2;
  }

  setSkill(skill: TalentSkill | null): void {
    this.skill?.offUpdate(this, this.draw);
    this.skill?.offFlagChange(this, this.draw);
    this.skill = this.skillView.dataSource = skill;
    skill?.onUpdate(this, this.draw);
    skill?.onFlagChange(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { skill, skillView, labelView, markView } = this;
    const { graphics } = labelView;
    graphics.clear();
    markView.graphics.clear();
    if (!skill) return;
    const level = skill.getLevel();
    const style = { font: 'title', size: 20, color: onDark.text, align: 'center', valign: 'middle' } as const;
    skillView.gray = labelView.gray = level === 0;
    TextureUtil.drawSkin(graphics, 'plate', (WIDTH - NAME.width) / 2, NAME.y, NAME.width, NAME.height);
    graphics.fillText(skill.getTemplate().name, WIDTH / 2, NAME.y + NAME.height / 2, style);
    if (level > 0) {
      TextureUtil.drawSkin(graphics, 'levelTag', 0, 0, 44, 26);
      graphics.fillText(String(level), 22, 13, { ...style, color: onDark.number });
    }
    if (skill.hasFlag(TalentSkill.FLAG_CURRENT)) {
      TextureUtil.drawSkin(markView.graphics, 'wareLight', (WIDTH - MARK) / 2 + 4, 1, MARK - 8, MARK - 8);
    }
  }
}
