import { Ease, List, Tween, View } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { TabArrow } from '../feature/TabArrow';
import { ListProxy } from '../list/ListProxy';
import { EquipViewSkill } from './EquipViewSkill';
import type { SkillSource, SkillView } from './SkillView';

const CELL = 90;
/** Pictures are smaller than their cells, which may lie over each other. */
const [CLOSEST, GAP] = [-8, 12];
/** For the sign at each end of those that don't fit. */
const SIGN = 22;
const FADE_MS = 300;

/** So many stand side by side in a width. */
const fittingIn = (width: number) => Math.floor((width - CLOSEST) / (CELL + CLOSEST));

/** Skills side by side in the middle of a width, closer together when they are many. More than fit there scroll, between arrows. */
export class SkillStrip extends View {
  readonly skillList = this.addChild(new List());
  private readonly arrows: TabArrow[];

  constructor(width: number, Cell: new () => SkillView = EquipViewSkill) {
    super();
    this.size(width, CELL);
    Object.assign(this.skillList, { repeatY: 1, height: CELL, centerX: 0, hScrollBarSkin: '' });
    this.skillList.itemRender = Cell;
    new ListProxy(this.skillList);
    this.arrows = (['left', 'right'] as const).map((side) => {
      const arrow = this.addChild(new TabArrow(this.skillList, side));
      return Object.assign(arrow, { name: side === 'left' ? 'previousSkills' : 'nextSkills' });
    });
  }

  setData(skills: readonly SkillSource[]): void {
    const { skillList, width } = this;
    const room = skills.length > fittingIn(width) ? width - 2 * SIGN : width;
    const seen = Math.min(skills.length, fittingIn(room));
    const gap = Math.min(GAP, Math.floor((room - seen * CELL) / Math.max(1, seen - 1)));
    skillList.spaceX = gap;
    skillList.width = Math.max(0, seen * (CELL + gap) - gap);
    skillList.array = [...skills];
    for (const arrow of this.arrows) arrow.refresh();
  }

  /** For the skills of another hero. */
  fadeIn(): void {
    this.skillList.scrollTo(0);
    this.alpha = 0;
    Tween.to(this, { alpha: 1 }, SpeedUtil.transformTime(FADE_MS), Ease.sineInOut, null, 0, true);
  }
}
