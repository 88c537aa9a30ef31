import { LocalFormation } from '@/component/formation/LocalFormation';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { FormationTypeTemplate } from '@/conf/fight/fight';
import { GameConfig } from '@/conf/GameConfig';
import type { FightTeam } from '@/model/meta/fight/FightTeam';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { isSameLineup, type Placed } from '@/model/meta/fight/PreinstallFormation';
import { teamsText } from '@/model/meta/fight/teamsText';
import { GameData } from '@/model/meta/GameData';
import { ArenaFormationGroup } from '../ArenaFormationGroup';
import { ArenaFormationWarrior } from '../ArenaFormationWarrior';
import { TeamsStrip } from '../TeamsStrip';
import { TeamsTitle } from './TeamsTitle';

/** The field leaves room for the strip. */
const BESIDE_STRIP = 300;
const STRIP = { x: 564, y: 96 };

/** Edits the teams that the player keeps, each as a copy. One is shown at a time; all are saved together. */
export abstract class TeamsFormationView extends LocalFormation {
  fightTeam: FightTeam | null = null;
  formationGroupList: ArenaFormationGroup[] = [];
  /** The team that shows, from 0. */
  selectIndex = 0;
  readonly strip: TeamsStrip;
  protected override fieldX = BESIDE_STRIP;
  /** The copies of the teams that the player has looked at, by their places. */
  private tempGroupMap: Record<number, FightWarrior[]> = {};

  constructor(
    readonly formationType: number,
    hasOrder: boolean,
  ) {
    super();
    this.strip = new TeamsStrip(hasOrder);
    this.showElf = GameData.featureData.isFeatureOpen(FeatureId.ELF_FORMATION);
  }

  /** Any copy differs from what the server keeps. */
  get isUnsaved(): boolean {
    return this.formationGroupList.some(({ formation }, i) => !isSameLineup(formation.warriorList, this.teamAt(i)));
  }

  get hasEmptyTeam(): boolean {
    return this.formationGroupList.some((_, i) => !this.teamAt(i).length);
  }

  override createChildren(): void {
    super.createChildren();
    this.addChildren(new TeamsTitle(this.getFormationTypeTemplate()?.name ?? ''), this.strip.pos(STRIP.x, STRIP.y));
    this.strip.visible = false;
    ArenaFormationWarrior.fill(this.warriorListView, (templateId) => this.getTeamOf(templateId));
  }

  /** Takes the teams as the server keeps them. Copies that the player has edited stay. */
  setData(fightTeam: FightTeam): void {
    this.fightTeam = fightTeam;
    this.formationGroupList = ArenaFormationGroup.listOf(fightTeam.formationList);
    this.strip.setData(this.formationGroupList);
    this.strip.visible = true;
    this.selectFormationGroup(this.selectIndex);
  }

  /** What was edited is saved, or belongs to an order that has changed. */
  dropCopies(): void {
    this.tempGroupMap = {};
  }

  selectFormationGroup(index: number): void {
    const { formationGroupList: groups } = this;
    if (!ArenaFormationGroup.select(groups, index)) return;
    this.selectIndex = index;
    this.tempGroupMap[index] ??= this.copyOf(groups[index].formation.warriorList);
    this.setTempWarriorList(this.tempGroupMap[index]);
  }

  /** Puts another line-up into the team that shows. Its heroes leave the teams in which they stood. */
  replaceTeam(list: readonly Placed[]): void {
    const { tempGroupMap, selectIndex } = this;
    for (const i of this.formationGroupList.keys()) {
      const stays = ({ templateId }: Placed) => !list.some((one) => one.templateId === templateId);
      if (!this.teamAt(i).every(stays)) tempGroupMap[i] = this.copyOf(this.teamAt(i).filter(stays));
    }
    tempGroupMap[selectIndex] = this.copyOf(list);
    this.setTempWarriorList(tempGroupMap[selectIndex]);
  }

  /** The number of the team that a hero stands in, 0: none. */
  getTeamOf(templateId: number): number {
    const holds = (i: number) => this.teamAt(i).some((entry) => entry.templateId === templateId);
    return this.formationGroupList.findIndex((_, i) => holds(i)) + 1;
  }

  override checkWarriorInPos(templateId: number): boolean {
    return this.getTeamOf(templateId) > 0;
  }

  getFormationListStr(): string {
    return teamsText(this.formationGroupList.map((_, i) => this.teamAt(i)));
  }

  /** Nobody can join the team any more. */
  isMaxWarrior(): boolean {
    const placed = this.tempWarriorList.length;
    return placed >= this.getMaxNum() || !this.getSources().length;
  }

  override checkWarriorList(update = false): void {
    super.checkWarriorList(update);
    this.autoFormationBtn.label = this.isMaxWarrior() ? '一鍵下陣' : '一鍵上陣';
  }

  getFormationTypeTemplate(): FormationTypeTemplate | null {
    return GameConfig.getFormationTypeTemplate(this.formationType);
  }

  /** As the player has left it, or as it was saved. */
  private teamAt(index: number): readonly Placed[] {
    return this.tempGroupMap[index] ?? this.formationGroupList[index].formation.warriorList;
  }
}
