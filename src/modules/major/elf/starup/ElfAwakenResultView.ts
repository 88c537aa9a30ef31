import { AttrRows, Rays, ResultPopup, SkillView } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import type { Item } from '@/model/meta/item/Item';
import { attackWord, percent, skillOf, starsOf } from '../elfLooks';
import type layout from './ElfAwakenResultView.layout';
import { ElfStarFigure } from './ElfStarFigure';

export interface ElfAwakenResultView extends Named<typeof layout> {}

/** A spirit has broken through: its stars and its skill before and after. */
export class ElfAwakenResultView extends ResultPopup {
  constructor(private readonly item: Item) {
    super({ frame: 'card', title: '突破成功' });
  }

  override createChildren(): void {
    super.createChildren();
    const { item } = this;
    const star = item.getElfStar();
    const [before, after] = [star - 1, star].map((one) => this.describe(one));
    const rows = this.rowsBox.addChild(new AttrRows({ width: this.rowsBox.width }));
    this.figureBox.addChild(new Rays(420)).y = -110;
    this.figureBox.addChild(new ElfStarFigure()).setData(item, 0);
    rows.setData([
      { name: '星級', value: before.stars, next: after.stars },
      { name: `繼承${attackWord(item.getElfTemplate())}`, value: before.rate, next: after.rate },
      { name: '技能', value: before.skill, next: after.skill },
    ]);
    this.okBtn.on('click', this, this.close);
  }

  private describe(star: number) {
    const template = GameConfig.getElfStarTemplate(this.item.templateId, star);
    const { lit, skin } = starsOf(star);
    const skill = Object.assign(new SkillView(), { showLevel: true });
    skill.dataSource = skillOf(template);
    return { stars: { stars: lit, skin }, rate: percent(template?.majorAttRate ?? 0), skill };
  }
}
