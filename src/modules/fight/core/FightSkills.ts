import { ClientConfig } from '@/conf/ClientConfig';
import { Point, Sprite } from '@/engine';
import { FightSkill } from '@/model/meta/fight/FightSkill';
import { FightOperatorInfoView } from './FightOperatorInfoView';
import { FightSkillButtonView, FightTeamSkillButtonView } from './FightSkillButtonView';
import type { FightSkillView } from './FightSkillView';
import type { FightView } from './FightView';

/** The protagonist's skills, and those of the team. */
export const OPERATOR_MAJOR = 1;
export const OPERATOR_TEAM = 2;

const SLOTS = 5;
const SLOT_STEP = 94;
const SLOT_HEIGHT = 90;
const MARGIN = 6;
const BOTTOM = 40;
/** Between the team skills and the other buttons. */
const TABS = { x: 262, bottom: 196 };
/** The group that isn't chosen steps back, but can still be pressed. */
const BEHIND = 0.7;

/** The skills among which the player chooses when the fight waits for him. */
export class FightSkills extends Sprite {
  /** Places of the team skills, above the ball of qi: x, and height above the lower edge. */
  static readonly TEAM_SKILL_POS = [new Point(4, 226), new Point(81, 238), new Point(158, 226)];

  /** The group of skills that is chosen. */
  operatorType = OPERATOR_MAJOR;
  /** Holds the protagonist's skills; made when they are first shown. */
  majorSelectView: Sprite | null = null;
  majorSkillList: FightSkillButtonView[] = [];
  readonly teamSkillList = FightSkills.TEAM_SKILL_POS.map(() => this.addChild(new FightTeamSkillButtonView()));
  readonly operatorInfoView = this.addChild(new FightOperatorInfoView([OPERATOR_TEAM, OPERATOR_MAJOR]));

  constructor(private readonly fight: FightView) {
    super();
  }

  /** Shows them, or hides them where nothing is to be chosen. */
  show(shows: boolean, layout = false): void {
    if (!shows) {
      if (this.majorSelectView) this.majorSelectView.visible = false;
      return;
    }
    this.majorSelectView ??= this.addChild(new Sprite());
    this.majorSelectView.visible = true;
    this.layoutSkillList(layout);
  }

  /** Offers what the protagonist can do now. */
  layoutSkillList(layout = false): void {
    const { record } = this.fight;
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
    this.checkOperator();
    if (!layout || !this.majorSelectView) return;
    const width = own.length * SLOT_STEP - 2;
    this.majorSelectView.pos(ClientConfig.width - width - MARGIN, ClientConfig.height - BOTTOM - SLOT_HEIGHT);
  }

  /** Tabs are for who chooses by hand, and has both kinds of skills to choose from. */
  checkOperator(): void {
    const { operatorInfoView: tabs } = this;
    const { record } = this.fight;
    const isTeam = this.operatorType === OPERATOR_TEAM;
    const isReady = !!this.getHejiSkillListItem();
    tabs.visible = record.checkHejiSkill() && !record.autoFight && !record.replay && !record.quickEndMode;
    tabs.pos(TABS.x, ClientConfig.height - TABS.bottom);
    tabs.select(this.operatorType);
    tabs.setActive(OPERATOR_TEAM, isReady && !isTeam);
    for (const button of this.teamSkillList) button.alpha = tabs.visible && !isTeam && !isReady ? BEHIND : 1;
    for (const button of this.majorSkillList) button.alpha = tabs.visible && isTeam ? BEHIND : 1;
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

  get skillViews(): FightSkillView[] {
    return [...this.majorSkillList, ...this.teamSkillList].map((button) => button.getContent());
  }

  private firstView(
    buttons: (FightSkillButtonView | FightTeamSkillButtonView)[],
    fits: (skill: FightSkill) => boolean,
  ): FightSkillView | null {
    if (!this.fight.record.attacker.getMajorWarrior()) return null;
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
