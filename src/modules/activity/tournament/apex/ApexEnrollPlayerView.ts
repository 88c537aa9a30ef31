import { drawLeaderTag, RoleView } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { Button, Dispatcher, Sprite } from '@/engine';
import { RoleData } from '@/model/meta/look/RoleData';
import type { ApexPlace } from '@/model/meta/tournament/ApexTeam';

const TAG_Y = -202;
const PLUS = { size: 72, above: 96 };

/** Somebody of the player's team as he stands in the hub, or a free place: a tap there raises "ON_ADD". */
export class ApexEnrollPlayerView extends Sprite {
  private readonly figure = this.addChild(new RoleView());
  private readonly tagView = this.addChild(new Sprite());
  private readonly addBtn = this.addChild(new Button(skinUrl('plus')));

  /** `dir`: where he looks. */
  constructor(private readonly dir: number) {
    super();
    const { size, above } = PLUS;
    this.figure.showNameBottom = true;
    this.addBtn.size(size, size).pos(-size / 2, -above);
    this.addBtn.on('click', this, () => Dispatcher.dispatch(this, 'ON_ADD'));
  }

  /** Null: nobody stands there, and nobody is wanted. */
  setData(place: ApexPlace | null, isOpen: boolean): void {
    const { figure, tagView, addBtn } = this;
    const member = place?.member;
    figure.visible = !!member;
    addBtn.visible = !member && isOpen;
    tagView.graphics.clear();
    if (!member) return;
    const role = new RoleData();
    role.setData({ id: member.profileId, dir: this.dir, bodyAssets: member.bodyAssets, name: member.name });
    figure.setData(role, true, null, true);
    if (place.team.leads(member)) drawLeaderTag(tagView.graphics, 0, TAG_Y);
  }
}
