import { BubbleView, CommonHeadView, ListCell } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark } from '@/component/layout/tokens';
import { fitName } from '@/component/list/lines';
import { ChatType } from '@/conf/ChatConstants';
import { Button, Dispatcher, drawPicture, Sprite } from '@/engine';
import type { ChatMsg } from '@/model/meta/social/ChatMsg';
import { ChatUtil } from '@/model/meta/social/ChatUtil';
import type { TeamMember } from '@/model/meta/trial/Team';
import { GameResource } from '@/utils/GameResource';
import { drawTeamBadge } from '../TeamPointJoinViewItem';

export const HEAD = { width: 244, height: 74 };
const PORTRAIT = { x: 2, y: 1, size: 72 };
const TEXT_X = 80;
/** The middles of both lines, within the plate's golden rim. */
const [NAME_Y, POWER_Y] = [22, 46];
const KICK = { x: 194, y: 4, width: 34, height: 30 };
const LONGEST = 19;
/** The longest takes two lines, which are no higher than a head and end before the field. */
const BUBBLE = { width: 184, size: 18 };
const MSG_MS = 4000;
const MIDDLE = { valign: 'middle' } as const;

/**
 * Somebody of the team beside the field, with what he says. A tap on a free place raises "E_ADD" with this head, one on the
 * leader's button "E_KICKOUT" with the member.
 */
export class TeamPointFormationMember extends ListCell<TeamMember> {
  private readonly head = this.addChild(new CommonHeadView(PORTRAIT.size, 52));
  private readonly topView = this.addChild(new Sprite());
  private readonly kickBtn = this.addChild(new Button(skinUrl('buttonSmallSecondary')));
  private readonly bubble = this.addChild(new BubbleView(BUBBLE.width, BUBBLE.size));

  constructor() {
    super();
    const { head, kickBtn, bubble } = this;
    this.size(HEAD.width, HEAD.height);
    head.pos(PORTRAIT.x, PORTRAIT.y);
    Object.assign(kickBtn, {
      sizeGrid: skinGrid('buttonSmallSecondary')!,
      width: KICK.width + 14,
      height: KICK.height + 10,
    });
    Object.assign(kickBtn, { name: 'kickBtn', label: '離', labelSize: 18, labelFont: 'title', labelColors: gold[100] });
    kickBtn.pos(KICK.x - 12, KICK.y - 6);
    kickBtn.on('click', this, (e: { stopPropagation(): void }) => {
      e.stopPropagation();
      Dispatcher.dispatch(this, 'E_KICKOUT', this.dataSource);
    });
    bubble.mouseEnabled = false;
    // Over his own name: the field beside him belongs to the cells.
    bubble.pos(TEXT_X - 4, HEAD.height / 2);
    this.on('click', this, () => {
      if (this.dataSource && this.dataSource.id <= 0) Dispatcher.dispatch(this, 'E_ADD', this);
    });
  }

  protected draw(member: TeamMember): void {
    const { graphics, head, topView, kickBtn } = this;
    const { id, name, fc, level, leader, ready, bodyAssets, avatar, avatarBox, team } = member;
    const isFree = id <= 0;
    graphics.clear();
    topView.graphics.clear();
    drawPicture(graphics, skinUrl('board'), 0, 0, HEAD.width, HEAD.height, { grid: skinGrid('board') });
    head.visible = !isFree;
    kickBtn.visible = !isFree && !leader && team.isLed;
    // His words go with whoever stood here.
    if (this.name !== `member${id}`) this.clearBubble();
    this.name = `member${id}`;
    if (isFree) {
      TextureUtil.drawSkin(graphics, 'plus', 22, 22);
      const style = { ...MIDDLE, font: 'title', size: 21, color: onDark.number } as const;
      graphics.fillText('點擊召集隊友', TEXT_X - 8, HEAD.height / 2, style);
      return;
    }
    head.setData(bodyAssets, avatar, avatarBox);
    const room = (kickBtn.visible ? KICK.x : HEAD.width) - TEXT_X - 6;
    const title = fitName(name, room, 20);
    graphics.fillText(title.text, TEXT_X, NAME_Y, { ...MIDDLE, font: 'title', size: title.size, color: onDark.text });
    const power = GameResource.fill('戰力{0}', GameResource.getLongNumber(fc));
    graphics.fillText(power, TEXT_X, POWER_Y, { ...MIDDLE, font: 'body', size: 16, color: onDark.soft });
    const [word, color] = leader ? ['隊長', onDark.number] : ready ? ['已準備', onDark.good] : ['佈陣中', onDark.warn];
    const small = { ...MIDDLE, font: 'body', size: 16 } as const;
    topView.graphics.fillText(word, HEAD.width - 18, POWER_Y, { ...small, align: 'right', color });
    TextureUtil.drawSkin(topView.graphics, 'levelTag', 16, 50, 44, 22);
    topView.graphics.fillText(String(level), 38, 61, { ...small, align: 'center', color: gold[100] });
    drawTeamBadge(topView, member.badge, { x: 20, y: 10, width: 40, height: 21 });
  }

  /** Shows what he has said for a while. */
  addTeamMsg({ fromId, type, content: whole }: ChatMsg): void {
    if (fromId !== this.dataSource?.id) return;
    const part = type === ChatType.TEXT ? ChatUtil.cut(whole, (text) => text.length <= LONGEST) : whole;
    const content = part === whole ? whole : `${part}…`;
    // Beside him: above, it would hide the name of whoever stands there.
    this.bubble.draw(ChatUtil.toMarkup({ type, content }, BUBBLE.size), 'right');
    this.timerOnce(MSG_MS, this, this.clearBubble);
  }

  clearBubble(): void {
    this.clearTimer(this, this.clearBubble);
    this.bubble.clear();
  }
}
