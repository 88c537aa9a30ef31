/*
 * Draws one skill as a card of fixed size, complete after the constructor: background, skill icon,
 * name and description. The name box and the text are inset equally on both sides, so they share
 * the card's middle at 96.
 */
import { SkillView_106_96, writeIn } from '@/component';
import { gold, onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { drawPicture, Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';

const [WIDTH, HEIGHT] = [192, 382];

/** A skill of a new chain level on its card. Its own x is the card's middle. */
export class EquipResultUpViewItem extends Sprite {
  constructor(skillId: number) {
    super();
    // With the pivot at 96, a card placed at x 134 has its left edge at 38.
    this.size(WIDTH, HEIGHT).pivotX = WIDTH / 2;
    const skill = GameConfig.getSkillTemplate(skillId);
    // An unknown skill leaves an empty card that still takes its place in the row.
    if (!skill) return;
    drawPicture(this.graphics, 'ui/bg/chain_skill_bg.png', 0, 0, WIDTH, HEIGHT);
    this.addChild(new SkillView_106_96()).pos(43, 51).dataSource = skill;
    const nameBox = this.addChild(new Sprite())
      .pos(10, 200)
      .size(WIDTH - 20, 46);
    writeIn(nameBox, skill.name, { font: 'title', size: 26, align: 'center', on: 'dark', color: gold[100] });
    const info = this.addChild(TextUtil.createHtmlDivElement(22, true, onPaper.text)).pos(18, 264);
    Object.assign(info.style, { width: WIDTH - 36, leading: 4, align: 'center' });
    // The template's own text goes first; the description for its level fills in when that is
    // empty.
    info.innerHTML = TextUtil.parse(skill.info || skill.getDesc(skill.level), null, TextUtil.colorBrightMap);
  }
}
