import { PeopleListView, writeIn } from '@/component';
import { Sprite } from '@/engine';
import type { Clan } from '@/model/meta/clan/Clan';
import type { ClanApply } from '@/model/meta/clan/ClanApply';
import { GameResource } from '@/utils/GameResource';
import { ClanApplyListFoot } from './ClanApplyListFoot';
import { ClanApplyListViewItem } from './ClanApplyListViewItem';

const COUNTS = { x: 36, y: 54, width: 300, height: 40 };

/** Who asks to be let in. */
export class ClanApplyListView extends PeopleListView<ClanApply> {
  readonly controls = new ClanApplyListFoot();
  private readonly membersBox = new Sprite();
  private readonly applicantsBox = new Sprite();
  private drawnHandJoin = false;

  constructor(readonly clan: Clan) {
    super({ title: '申請列表', row: ClanApplyListViewItem, empty: '暫無申請', footHeight: 230 });
  }

  override createChildren(): void {
    super.createChildren();
    const { x, y, width, height } = COUNTS;
    [this.membersBox, this.applicantsBox].forEach((box, i) => {
      this.addChild(box.size(width, height).pos(x + i * width, y));
    });
    this.listBox.top = y + height;
    this.foot.addChild(this.controls);
    this.controls.setDemand(this.clan.showApplyFc);
    this.clan.onUpdate(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { fill } = GameResource;
    const { handJoin, members, memberLimit, applyList } = this.clan;
    const { allApproveBtn, allRefuseBtn, handSelect } = this.controls;
    // What the player has ticked stays while others apply.
    if (handJoin !== this.drawnHandJoin) handSelect.selected = this.drawnHandJoin = handJoin;
    allApproveBtn.disabled = allRefuseBtn.disabled = !applyList?.length;
    writeIn(this.membersBox, fill('<#br>仙盟人數：<#n>{0}/{1}', members, memberLimit));
    writeIn(this.applicantsBox, fill('申請人數：<#g>{0}<#n>', applyList?.length ?? 0), { align: 'right' });
    if (applyList) this.setPeople(applyList);
  }
}
