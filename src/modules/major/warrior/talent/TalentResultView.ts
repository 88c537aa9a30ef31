import { AttrRows, Rays, ResultPopup, TalentSkillView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import type { Sprite } from '@/engine';
import type { TalentSkill } from '@/model/meta/warrior/TalentSkill';
import { risenLines } from '../risenLines';
import type layout from './TalentResultView.layout';
import { TALENT_ATTRIBUTES } from './talentSteps';

export interface TalentResultView extends Named<typeof layout> {}

/** The talent that a new level has raised. It shrinks into the button that sums all of them up. */
export class TalentResultView extends ResultPopup {
  constructor(
    readonly talentSkill: TalentSkill,
    totalButton: Sprite,
  ) {
    super({ title: talentSkill.getLevel() > 1 ? '天賦升級' : '天賦啟動', count: 'atOnce', leave: totalButton });
  }

  override createChildren(): void {
    super.createChildren();
    const { talentSkill } = this;
    const { warrior } = talentSkill;
    const level = warrior.getTalentLevel();
    const at = (one: number) => GameConfig.getWarriorTalentTemplate(warrior.getFormTemplate().type, one);
    this.raysBox.addChild(new Rays(280));
    this.skillBox.addChild(new TalentSkillView()).setSkill(talentSkill);
    writeIn(this.descBox, talentSkill.getTemplate().getDesc(talentSkill.getLevel()), { align: 'center', size: 26 });
    this.content
      .addChild(new AttrRows())
      .pos(56, 316)
      .setData([
        { name: '天賦', value: `${level - 1}級`, next: `${level}級` },
        ...risenLines(TALENT_ATTRIBUTES, at(level - 1), at(level)),
      ]);
  }
}
