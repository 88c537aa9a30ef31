import { Sprite } from '@/engine';
import type { FightSkill } from '@/model/meta/fight/FightSkill';
import { FightSkillView } from './FightSkillView';

const PRESSED = 0.9;

/** A place for a skill that gives way under the finger. */
class SkillButton extends Sprite {
  protected readonly skillView: FightSkillView;

  constructor(width: number, height: number, cellSize: number, contentSize: number) {
    super();
    this.size(width, height);
    this.skillView = this.addChild(new FightSkillView(cellSize, contentSize));
    this.skillView.pivot(cellSize / 2, cellSize / 2).pos(width / 2, height / 2);
    this.on('mousedown', this, () => this.skillView.scale(PRESSED));
    for (const event of ['mouseup', 'mouseout']) this.on(event, this, () => this.skillView.scale(1));
  }

  getContent(): FightSkillView {
    return this.skillView;
  }

  override get dataSource(): FightSkill | null {
    return this.skillView.fightSkill;
  }

  override set dataSource(skill: FightSkill | null) {
    this.skillView.dataSource = skill;
  }
}

/** One of the protagonist's own skills. */
export class FightSkillButtonView extends SkillButton {
  constructor() {
    super(90, 100, 90, 80);
  }
}

/** One of the skills in which others join him. */
export class FightTeamSkillButtonView extends SkillButton {
  constructor() {
    super(74, 74, 74, 64);
  }
}
