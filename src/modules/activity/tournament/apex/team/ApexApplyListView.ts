import { PeopleListView, type Person, PersonRow, writeIn } from '@/component';
import { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { ApexApply } from '@/model/meta/tournament/ApexTeam';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { ApexApplyListFoot } from './ApexApplyListFoot';

const COUNT = { x: 336, y: 54, width: 300, height: 40 };

/** "E_APPROVE_CLICK" and "E_REFUSE_CLICK" with the application. */
class ApexApplyListViewItem extends PersonRow<ApexApply> {
  protected override readonly events = { accept: 'E_APPROVE_CLICK', refuse: 'E_REFUSE_CLICK' };

  protected describe({ profileId, profileName, level, fc, bodyAssets, avator, avatorBox }: ApexApply): Person {
    return {
      head: { profileId, bodyAssets, avatar: avator, avatarBox: avatorBox },
      name: `${profileName}${GameResource.SPACE}${level}級`,
      line: ['戰力：{0}', GameResource.getLongNumber(fc)],
      accept: { label: '同意' },
      refuse: { label: '拒絕' },
    };
  }
}

/** Who wants to come into the player's team. */
export class ApexApplyListView extends PeopleListView<ApexApply> {
  readonly controls = new ApexApplyListFoot();
  private readonly countBox = new Sprite();

  constructor() {
    super({ title: '申請列表', row: ApexApplyListViewItem, empty: '暫無申請', footHeight: 156 });
  }

  override createChildren(): void {
    super.createChildren();
    const { x, y, width, height } = COUNT;
    this.addChild(this.countBox.size(width, height).pos(x, y));
    this.listBox.top = y + height;
    this.foot.addChild(this.controls);
    follow(this, GameData.apexData.myTeam, this.draw);
    this.draw();
    this.controls.handSelect.selected = !GameData.apexData.myTeam?.handJoin;
  }

  draw(): void {
    const { myTeam } = GameData.apexData;
    if (!myTeam) return;
    const { fill } = GameResource;
    this.controls.allRefuseBtn.disabled = !myTeam.applyNum;
    writeIn(this.countBox, fill('申請人數：<#g>{0}<#n>', myTeam.applyNum), { align: 'right' });
    const limit = myTeam.getFcLimitTemp()?.name ?? '';
    writeIn(this.controls.limitBox, fill('申請戰力限制：<#g>{0}<#n>', limit), { size: 22 });
    this.setPeople(myTeam.applyList);
  }
}
