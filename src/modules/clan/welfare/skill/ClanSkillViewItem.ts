import { turnForever } from '@/component';
import type { Named } from '@/component/layout';
import type { ClanSkillTemplate } from '@/conf/clan/clan';
import { TipsView } from '@/core/ui';
import { Dispatcher, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type layout from './ClanSkillViewItem.layout';

const RING_MS = 9000;

export interface ClanSkillViewItem extends Named<typeof layout> {}

/** One of the six positions. A tap raises "SKILL_ITEM_CLICK" with the step that it shows. */
export class ClanSkillViewItem extends View {
  skill: ClanSkillTemplate | null = null;

  constructor() {
    super();
    this.createView('ClanSkillViewItem');
    turnForever(this.nextImg, RING_MS);
    this.on('click', null, () => Dispatcher.dispatch(this, 'SKILL_ITEM_CLICK', this.skill));
  }

  /** `isNext`: the next step is learnt here. */
  setData(skill: ClanSkillTemplate | null, isLearnt: boolean, isNext: boolean): void {
    this.skill = skill;
    this.visible = !!skill;
    if (!skill) return;
    this.iconImg.skin = AssetsUtil.getClanSkillUrl(skill.pos);
    this.iconImg.gray = !isLearnt;
    this.nextImg.visible = isNext;
    this.levelLabel.text = `${skill.level}級`;
  }

  lightUp(): void {
    TipsView.showEffect('effect_clan_skill', this, this.width / 2, this.height / 2);
  }
}
