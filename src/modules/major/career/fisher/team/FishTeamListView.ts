/*
 * Shows the contest's teams in a list, or a note while there are none. The mediator hands over the
 * contest once; after that the view redraws itself from it.
 */
import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import type { ContestData } from '@/model/meta/career/ContestData';
import { follow } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import type layout from './FishTeamListView.layout';
import { FishTeamListViewItem } from './FishTeamListViewItem';

export interface FishTeamListView extends Named<typeof layout> {}

/** The teams that gather for the contest. */
export class FishTeamListView extends AbstractPopup {
  private contest: ContestData | null = null;

  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    // The row class has to be known before draw fills the list.
    this.teamList.itemRender = FishTeamListViewItem;
    new ListEntrance(this.teamList, 'rise');
  }

  setData(contest: ContestData): void {
    this.contest = contest;
    // Two sources lead to the same draw: changes of the contest itself and its event for the list
    // of teams.
    follow(this, contest, this.draw);
    contest.on('TEAM_LIST_UPDATE', this, this.draw);
    this.draw();
  }

  private draw(): void {
    const teams = this.contest?.teamList ?? [];
    // The list gets an array of its own, so it never shares the contest's.
    this.teamList.array = [...teams];
    this.nothingView.visible = !teams.length;
  }
}
