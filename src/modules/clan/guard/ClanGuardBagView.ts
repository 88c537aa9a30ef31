import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { Point } from '@/engine';
import type { ClanGuards } from '@/model/meta/clan/ClanGuards';
import { GameData } from '@/model/meta/GameData';
import { shownText } from '@/model/service/common/clan/ClanGuardService';
import { AbstractFullPopup } from '@/view';
import { ownClan } from '../members';
import type layout from './ClanGuardBagView.layout';
import { GuardGrid } from './GuardGrid';

export interface ClanGuardBagView extends Named<typeof layout> {}

/** All beasts, with a tick on those that the clan shows. */
export class ClanGuardBagView extends AbstractFullPopup {
  readonly guardList = new GuardGrid();

  constructor(private readonly guards: ClanGuards) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.gridBox.addChild(this.guardList);
    writeIn(this.tipBg, '僅展示的守護獸可提供<#o>戰力加成<#n>', { size: 19 });
    // The player's own position may have changed.
    ownClan().on('CLAN_MEMBER_LIST_UPDATE', this, this.draw);
    this.fill(true);
  }

  fill(anew = false): void {
    const { guards, guardList } = this;
    guardList.setData(guards, anew);
    guardList.grid.pick(guards.shown.map(({ id }) => id));
    this.draw();
  }

  draw(): void {
    const { isOfficer } = GameData.clanData;
    this.saveBtn.visible = isOfficer;
    this.limitLabel.visible = !isOfficer;
    writeIn(this.countBox, shownText(this.guards), { align: 'right', size: 20 });
  }

  /** Where a beast is in the grid, on the stage. */
  getItemCellPoint(id: number): Point | null {
    const cell = this.guardList.grid.findCell(({ item }) => item.id === id);
    return cell?.localToGlobal(new Point(cell.width / 2, cell.width / 2)) ?? null;
  }
}
