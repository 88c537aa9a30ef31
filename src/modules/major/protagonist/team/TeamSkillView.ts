import { cellOf, ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import type { Rect, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Skill } from '@/model/meta/warrior/Skill';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import type layout from './TeamSkillView.layout';
import { TeamSkillViewItem } from './TeamSkillViewItem';

/** A guide's step → the skill that it has the player unlock. */
const GUIDES: Record<number, number> = { 16303: 100001, 12103: 100002 };

/** It waits to be unlocked, and can be. */
export const isDue = (skill: Skill) => !skill.isLearn() && skill.hasFlag(Skill.FLAG_READY);

export interface TeamSkillView extends Named<typeof layout> {}

/** All team skills, each on its banner. */
export class TeamSkillView extends AbstractFullPopup implements GuideClient {
  override createChildren(): void {
    super.createChildren();
    this.itemList.itemRender = TeamSkillViewItem;
    new ListEntrance(this.itemList, 'rise');
    GameData.teamSkillData.onUpdate(this, this.onUpdate);
    this.onUpdate();
  }

  onUpdate(): void {
    this.itemList.array = GameData.teamSkillData.skillList;
  }

  getGuideList(): number[] {
    return [16303, 12103];
  }

  getGuideTarget(id: number): Sprite | null {
    return cellOf(this.itemList, TeamSkillViewItem, (skill) => skill.skillId === GUIDES[id] && isDue(skill));
  }

  getGuideRect(): Rect | null {
    return null;
  }
}
