import { cellOf } from '@/component';
import type { Named } from '@/component/layout';
import type { Rect, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { MajorSkill } from '@/model/meta/warrior/MajorSkill';
import { AbstractPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import type layout from './MajorSkillReplaceView.layout';
import { type MajorSkillReplaceItem, MajorSkillReplaceViewItem } from './MajorSkillReplaceViewItem';

export const GUIDE_WEAR = 11905;

export interface MajorSkillReplaceView extends Named<typeof layout> {}

/** The skills that the protagonist could wear in one position. */
export class MajorSkillReplaceView extends AbstractPopup implements GuideClient {
  constructor(
    readonly type: number,
    readonly skillPos: number,
    readonly skill: MajorSkill | null,
  ) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { skill: equipSkill, skillPos: pos } = this;
    // The one that is worn there, then those that lie idle.
    const rank = (skill: MajorSkill) => (skill === equipSkill ? -1 : skill.pos);
    const skills = GameData.majorSkillData.getSkillListByType(this.type).filter((skill) => skill.isLearn());
    this.nothingView.visible = !skills.length;
    this.skillList.itemRender = MajorSkillReplaceViewItem;
    this.skillList.array = skills
      .sort((a, b) => rank(a) - rank(b))
      .map((skill): MajorSkillReplaceItem => ({ equipSkill, pos, skill }));
  }

  getGuideList(): number[] {
    return [GUIDE_WEAR];
  }

  getGuideTarget(): Sprite | null {
    return cellOf(this.skillList, MajorSkillReplaceViewItem, ({ skill }) => !skill.pos)?.button ?? null;
  }

  getGuideRect(): Rect | null {
    return null;
  }
}
