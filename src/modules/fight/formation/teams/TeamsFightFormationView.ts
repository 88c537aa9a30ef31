import { FightTitleView } from '@/component/fight/FightTitleView';
import type { FightFormation } from '@/model/meta/fight/FightFormation';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { FightFormationView } from '../FightFormationView';
import { ArenaFormationGroup } from './ArenaFormationGroup';
import { ArenaFormationWarrior } from './ArenaFormationWarrior';
import { TeamsStrip } from './TeamsStrip';

/** The farthest figure stands between the two heads, below their bars. */
const HEADROOM = 96;
const STRIP = { x: 566, y: 140 };

/** The line-up of several teams. One is arranged at a time, against the one that it will meet. */
export abstract class TeamsFightFormationView extends FightFormationView {
  formationGroupList: ArenaFormationGroup[] = [];
  /** The team that shows, from 0. */
  selectIndex = 0;
  readonly strip: TeamsStrip;
  readonly titleView: FightTitleView;
  protected override headroom = HEADROOM;

  constructor(record: FightRecord, hasOrder: boolean) {
    super(record);
    this.strip = new TeamsStrip(hasOrder);
    this.titleView = new FightTitleView(record, true);
  }

  override get attFormation(): FightFormation {
    return this.record.attackerTeam!.formationList[this.selectIndex];
  }

  override get defFormation(): FightFormation {
    return this.record.defenderTeam!.formationList[this.selectIndex];
  }

  override createChildren(): void {
    super.createChildren();
    this.addChildren(this.titleView, this.strip.pos(STRIP.x, STRIP.y));
    ArenaFormationWarrior.fill(this.warriorListView, (templateId) => this.getTeamOf(templateId));
  }

  override init(): void {
    this.setData();
  }

  /** The teams have come, or stand in another order. The same place stays selected. */
  setData(): void {
    this.formationGroupList = ArenaFormationGroup.listOf(this.record.attackerTeam!.formationList);
    this.strip.setData(this.formationGroupList);
    this.selectFormationGroup(this.selectIndex);
  }

  /** Nobody flies. */
  selectFormationGroup(index: number): void {
    if (!ArenaFormationGroup.select(this.formationGroupList, index)) return;
    this.selectIndex = index;
    this.drawDefView();
    this.drawAttView(true);
    this.selectElement();
  }

  override checkWarriorInPos(templateId: number): boolean {
    return this.getTeamOf(templateId) > 0;
  }

  override drawRefresh(): void {
    super.drawRefresh();
    this.titleView.setSides(this.attFormation, this.defFormation);
  }

  protected override getFighters(): FightWarrior[] {
    const { formationList, candidateList } = this.record.attackerTeam!;
    return [...formationList.flatMap(({ warriorList }) => warriorList), ...candidateList];
  }

  /** The number of the team that he stands in, 0: none. */
  private getTeamOf(templateId: number): number {
    const { formationList } = this.record.attackerTeam!;
    return formationList.findIndex((formation) => formation.getWarriorByTemplateId(templateId)) + 1;
  }
}
