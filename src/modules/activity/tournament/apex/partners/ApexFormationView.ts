import { List } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { PartnerFormationView } from '../../partner/PartnerFormationView';
import { ApexFormationMemberView } from './ApexFormationMemberView';

const MEMBERS = { x: 14, y: 96, width: 692, height: 92, gap: 13 };

/** Lines up the partners of a team, whose members stand above the field. */
export class ApexFormationView extends PartnerFormationView {
  readonly memberList = new List();

  override createChildren(): void {
    super.createChildren();
    const { x, y, width, height, gap } = MEMBERS;
    const { memberList } = this;
    this.addChild(Object.assign(memberList, { x, y, width, height, repeatY: 1, spaceX: gap }));
    memberList.itemRender = ApexFormationMemberView;
    follow(this, GameData.apexData.myTeam, this.drawMemberList);
    follow(this, this.data, this.followCaptain);
    this.drawMemberList();
  }

  /** Only the captain lines up. For everybody else in the team, he has perhaps done so anew. */
  private followCaptain(): void {
    if (!GameData.apexData.myTeam?.isLed) this.takeSaved();
  }

  drawMemberList(): void {
    this.memberList.array = GameData.apexData.myTeam?.getPlayList() ?? [];
  }
}
