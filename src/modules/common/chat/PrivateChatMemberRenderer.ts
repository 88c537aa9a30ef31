import { TextureUtil } from '@/component/layout/TextureUtil';
import { CommonHeadView } from '@/component/warrior/CommonHeadView';
import { order } from '@/core/mvc';
import { Button, Dispatcher, drawPicture, type PointerEvt, Sprite } from '@/engine';
import { PrivateChatMember } from '@/model/meta/social/PrivateChatMember';
import { GameResource } from '@/utils/GameResource';

const WIDTH = 132;
const HEIGHT = 146;
const GROUND_WIDTH = 124;
const HEAD = 88;
const LONGEST_NAME = 6;

/** A partner in the strip of private conversations. */
export class PrivateChatMemberRenderer extends Sprite {
  static readonly MEMBER_SELECTED = 'MEMBER_SELECTED';
  static readonly MEMBER_DELETE = 'MEMBER_DELETE';

  private readonly head = this.addChild(new CommonHeadView(HEAD, 66)).pos(66 - HEAD / 2, 64 - HEAD / 2);
  private readonly marks = this.addChild(new Sprite());
  private readonly deleteBtn = this.addChild(new Button('ui/custom/button_bg_close_small.png'));

  constructor(readonly member: PrivateChatMember) {
    super();
    this.size(WIDTH, HEIGHT);
    this.deleteBtn.size(36, 36).pos(96, 0).name = 'deleteBtn';
    this.head.mouseEnabled = true;
    this.on('click', this, this.onClick);
    member.onFlagChange(this, this.draw);
    member.onUpdate(this, this.draw);
    this.draw();
  }

  /** The first tap on a head opens the conversation, the next one tells who that is. */
  private onClick({ target }: PointerEvt): void {
    const { member } = this;
    if (this.deleteBtn.contains(target)) Dispatcher.dispatch(this, PrivateChatMemberRenderer.MEMBER_DELETE, member);
    else if (target === this.head && member.hasFlag(PrivateChatMember.SELECTED)) {
      order('OPEN_PROFILE_PREVIEW', member.memberId);
    } else Dispatcher.dispatch(this, PrivateChatMemberRenderer.MEMBER_SELECTED, member);
  }

  private draw(): void {
    const { graphics, member } = this;
    const isSelected = member.hasFlag(PrivateChatMember.SELECTED);
    const x = (WIDTH - GROUND_WIDTH) / 2;
    graphics.clear();
    if (isSelected) drawPicture(graphics, 'ui/chat/private_tab_on_bg.png', x, 4);
    else drawPicture(graphics, 'ui/chat/private_tab_off_bg.png', x, 6);
    graphics.fillText(GameResource.getShortStr(member.name, LONGEST_NAME), 66, 125, {
      font: 'body',
      size: 18,
      bold: true,
      align: 'center',
      valign: 'middle',
      color: isSelected ? '#5a3b2C' : '#2F6E52',
    });
    this.head.setData(member.bodyAssets, member.avatar, member.avatarBox);

    const marks = this.marks.graphics;
    marks.clear();
    const sex = member.sex === PrivateChatMember.MALE ? 'ui/chat/chat_male.png' : 'ui/chat/chat_female.png';
    drawPicture(marks, sex, 84, 84, 30, 30);
    if (member.unReadCount > 0) TextureUtil.drawTipAlert(marks, 90, 40);
  }
}
