import { RoleView } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { Button, Dispatcher, Sprite } from '@/engine';
import { RoleData } from '@/model/meta/look/RoleData';
import type { ApexPlace } from '@/model/meta/tournament/ApexTeam';
import { TextureUtil } from '@/utils/TextureUtil';

const TAG = { x: -31, y: -214, width: 62, height: 24 };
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
    if (!place.team.leads(member)) return;
    const { x, y, width, height } = TAG;
    TextureUtil.drawSkin(tagView.graphics, 'levelTag', x, y, width, height);
    tagView.graphics.fillText('隊長', 0, y + height / 2, {
      ...{ font: 'body', size: 18, color: onDark.number, align: 'center', valign: 'middle' },
    });
  }
}
