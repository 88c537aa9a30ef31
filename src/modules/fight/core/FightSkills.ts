import { ClientConfig } from '@/conf/ClientConfig';
import { Point, Sprite } from '@/engine';
import { FightSkill } from '@/model/meta/FightSkill';
import { FightSkillButtonView, FightTeamSkillButtonView } from './FightSkillButtonView';
import type { FightSkillView } from './FightSkillView';
import { FightTimeline } from './FightTimeline';

/** The protagonist's skills, and those of the team. */
export const OPERATOR_MAJOR = 1;
export const OPERATOR_TEAM = 2;

const SLOTS = 5;
const SLOT_STEP = 94;
const SLOT_HEIGHT = 90;
const MARGIN = 6;
const BOTTOM = 40;

/** The skills among which the player chooses when the fight waits for him. */
export abstract class FightSkills extends FightTimeline {
  /** Places of the team skills, above the ball of qi: x, and height above the lower edge. */
  static readonly TEAM_SKILL_POS = [new Point(14, 236), new Point(94, 236), new Point(174, 236)];

  /** Whose skills were chosen from last. */
  operatorType = OPERATOR_MAJOR;
  /** Holds the protagonist's skills; made when they are first shown. */
  majorSelectView: Sprite | null = null;
  majorSkillList: FightSkillButtonView[] = [];
  readonly teamSkillList = FightSkills.TEAM_SKILL_POS.map(() => this.addChild(new FightTeamSkillButtonView()));

  /** Offers what the protagonist can do now. */
  layoutSkillList(layout = false): void {
    const { record } = this;
    const major = record.attacker.getMajorWarrior();
    const own = fillUp(major?.normalSkillList ?? [], SLOTS, OPERATOR_MAJOR, record.autoFight);
    const team = record.checkHejiSkill() ? (major?.hejiSkillList ?? []) : [];
    const shared = fillUp(team, this.teamSkillList.length, OPERATOR_TEAM, record.autoFight);

    if (this.majorSkillList.length !== own.length) this.makeSlots(own.length);
    own.forEach((skill, i) => {
      this.majorSkillList[i]!.dataSource = skill;
    });
    this.teamSkillList.forEach((button, i) => {
      button.dataSource = shared[i]!;
      const { x, y } = FightSkills.TEAM_SKILL_POS[i]!;
      button.pos(x, ClientConfig.height - y);
    });
    if (!layout || !this.majorSelectView) return;
    const width = own.length * SLOT_STEP - 2;
    this.majorSelectView.pos(ClientConfig.width - width - MARGIN, ClientConfig.height - BOTTOM - SLOT_HEIGHT);
  }

  /** The first team skill that is ready. */
  getHejiSkillListItem(): FightSkillView | null {
    return this.firstView(this.teamSkillList, (skill) => skill.isActive());
  }

  getMajorSkillListItem(majorSkillId: number): FightSkillView | null {
    return this.firstView(
      this.majorSkillList,
      (skill) => skill.getTemplate()?.majorSkillId === majorSkillId && skill.isActive(),
    );
  }

  /** Where a new skill goes. */
  getEmptySkillItem(): FightSkillView | null {
    return this.firstView(this.majorSkillList, ({ skillId }) => skillId <= 0);
  }

  getMajorSkillByTemplateId(): FightSkillView | null {
    const count = this.record.attacker.getMajorWarrior()?.skillList.length ?? 0;
    return this.firstView(this.majorSkillList.slice(0, count), (skill) => skill.isActive());
  }

  protected get skillViews(): FightSkillView[] {
    return [...this.majorSkillList, ...this.teamSkillList].map((button) => button.getContent());
  }

  private firstView(
    buttons: (FightSkillButtonView | FightTeamSkillButtonView)[],
    fits: (skill: FightSkill) => boolean,
  ): FightSkillView | null {
    if (!this.record.attacker.getMajorWarrior()) return null;
    return buttons.find(({ dataSource }) => dataSource && fits(dataSource))?.getContent() ?? null;
  }

  private makeSlots(count: number): void {
    for (const button of this.majorSkillList) button.destroy();
    this.majorSelectView ??= this.addChild(new Sprite());
    this.majorSkillList = Array.from({ length: count }, (_, i) => {
      const button = this.majorSelectView!.addChild(new FightSkillButtonView());
      return button.pos(i * SLOT_STEP, -5) as FightSkillButtonView;
    });
  }
}

/** Empty places show how many skills there could be. */
function fillUp(skills: readonly FightSkill[], count: number, type: number, autoFight: boolean): FightSkill[] {
  const list = [...skills];
  while (list.length < count) list.push(Object.assign(new FightSkill(), { pos: list.length + 1 }));
  for (const skill of list) Object.assign(skill, { type, autoFight });
  return list;
}
