import { CommonHeadView, ListCell, writeIn } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { Button, Dispatcher, Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { ApexPlace } from '@/model/meta/tournament/ApexTeam';

const [WIDTH, HEIGHT] = [222, 92];
const HEAD = 80;
const BUTTON = { x: 88, y: 46, width: 124, height: 40 };

/** Somebody of the team. Its captain may be asked for his place ("E_ACCUSE"), and gives it to another ("E_APPOINT"). */
export class ApexFormationMemberView extends ListCell<ApexPlace> {
  private readonly head = this.addChild(new CommonHeadView(HEAD, 58));
  private readonly nameBox = this.addChild(new Sprite().pos(88, 8).size(124, 32));
  private readonly button = this.addChild(new Button(skinUrl('buttonSmallSecondary')));

  constructor() {
    super();
    const { button, head } = this;
    this.size(WIDTH, HEIGHT);
    head.pos(4, 6);
    Object.assign(button, { sizeGrid: skinGrid('buttonSmallSecondary'), labelFont: 'title', labelSize: 20 });
    button.size(BUTTON.width, BUTTON.height).pos(BUTTON.x, BUTTON.y);
    button.on('click', this, this.onClick);
  }

  protected draw({ team, member }: ApexPlace): void {
    const { head, button, graphics } = this;
    graphics.clear();
    this.visible = !!member;
    if (!member) return;
    const isSelf = member.profileId === GameData.profile.id;
    const leads = team.leads(member);
    TextureUtil.drawSkin(graphics, 'veil', 0, 0, WIDTH, HEIGHT);
    head.setData(member.bodyAssets, member.avatar, member.avatarBox);
    writeIn(this.nameBox, TextUtil.escape(member.name), { size: 22, on: 'dark' });
    // The captain appoints the others; they may only ask him.
    button.visible = team.isLed ? !leads : leads;
    button.label = team.isLed ? '任命隊長' : '申請隊長';
    if (button.visible) return;
    const { x, y, height } = BUTTON;
    graphics.fillText(leads ? '隊長' : isSelf ? '我' : '隊員', x, y + height / 2 - 4, {
      font: 'body',
      size: 20,
      valign: 'middle',
      color: leads ? onDark.number : onDark.soft,
    });
  }

  private onClick(): void {
    const { dataSource: place } = this;
    if (place) Dispatcher.dispatch(this, place.team.isLed ? 'E_APPOINT' : 'E_ACCUSE', place.member);
  }
}
