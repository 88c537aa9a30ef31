import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import type { ApexData } from '@/model/meta/tournament/ApexData';
import { follow } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import type layout from './ApexTeamListView.layout';
import { ApexTeamRow } from './ApexTeamRow';

const TOP = { alone: 56, below: 232 };
const BOTTOM = { buttons: 138, none: 38 };

export interface ApexTeamListView extends Named<typeof layout> {}

/** The player's own team over all others. Who has none may found one, or look one up by its number. */
export class ApexTeamListView extends AbstractPopup {
  private readonly ownRow = new ApexTeamRow();
  private apex: ApexData | null = null;

  override createChildren(): void {
    super.createChildren();
    this.ownBox.addChild(this.ownRow);
    this.teamList.itemRender = ApexTeamRow;
    new ListEntrance(this.teamList, 'rise');
  }

  setData(apex: ApexData): void {
    this.apex = apex;
    follow(this, apex, this.draw);
    this.draw();
  }

  draw(): void {
    const { apex, ownBox, listBox, createBtn, searchBtn } = this;
    if (!apex) return;
    const { myTeam, teamList } = apex;
    ownBox.visible = !!myTeam;
    this.ownRow.dataSource = myTeam;
    createBtn.visible = searchBtn.visible = !myTeam;
    listBox.top = myTeam ? TOP.below : TOP.alone;
    listBox.bottom = myTeam ? BOTTOM.none : BOTTOM.buttons;
    this.teamList.array = [...teamList];
    this.nothingView.visible = !teamList.length;
  }
}
