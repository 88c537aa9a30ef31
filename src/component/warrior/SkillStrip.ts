import { Ease, List, Tween, View } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { ListProxy } from '../list/ListProxy';
import { EquipViewSkill } from './EquipViewSkill';
import type { SkillSource, SkillView } from './SkillView';

const CELL = 90;
const GAP = 12;
const FADE_MS = 300;

/** Skills side by side in the middle of a width, closer together when they are many. More than fit there scroll. */
export class SkillStrip extends View {
  readonly skillList = this.addChild(new List());

  constructor(width: number, Cell: new () => SkillView = EquipViewSkill) {
    super();
    this.size(width, CELL);
    Object.assign(this.skillList, { repeatY: 1, height: CELL, centerX: 0, hScrollBarSkin: '' });
    this.skillList.itemRender = Cell;
    new ListProxy(this.skillList);
  }

  setData(skills: readonly SkillSource[]): void {
    const { skillList, width } = this;
    const fitting = Math.floor(width / CELL);
    // Of more than that, the last in sight is cut in half: one sees that they go on.
    const seen = skills.length > fitting ? fitting - 0.5 : skills.length;
    const gap = Math.min(GAP, Math.floor((width - seen * CELL) / Math.max(1, Math.ceil(seen) - 1)));
    skillList.spaceX = gap;
    skillList.width = Math.max(0, Math.min(width, skills.length * (CELL + gap) - gap));
    skillList.array = [...skills];
  }

  /** For the skills of another hero. */
  fadeIn(): void {
    this.skillList.scrollTo(0);
    this.alpha = 0;
    Tween.to(this, { alpha: 1 }, SpeedUtil.transformTime(FADE_MS), Ease.sineInOut, null, 0, true);
  }
}
