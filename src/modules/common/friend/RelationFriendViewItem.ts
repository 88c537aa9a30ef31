/*
 * Draws another player as a list row and turns clicks on its buttons into events with his profile
 * id. On each draw getActions chooses up to three actions, drawButtons stores and shows them, and
 * the click handlers look them up by index. Subclasses can offer other buttons by overriding
 * getActions. drawState is apart from draw, so that the list can refresh the time without
 * redrawing the row.
 */
import { CommonHeadView, presenceText, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { ListCell } from '@/component/list/ListCell';
import { fitName } from '@/component/list/lines';
import { FriendLevelTemplate } from '@/conf/social/FriendLevelTemplate';
import { Dispatcher, drawRichText, type PointerEvt } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { RelationFriend } from '@/model/meta/social/RelationFriend';
import { GameResource } from '@/utils/GameResource';
import type layout from './RelationFriendViewItem.layout';

/** Up to the first button. */
const NAME_ROOM = 292;
const NAME_SIZE = 24;
const ONLINE = { name: '#F16000', state: '#147514' };
const OFFLINE = { name: '#3A352F', state: '#81511C' };
const POINTS_STYLE = { font: 'body', size: 22, color: OFFLINE.name, valign: 'middle' } as const;

/** What a button of a row raises, with the profile id, and how it looks. */
export interface RowAction {
  event: string;
  /**
   * Part of the skin's file name: send becomes ui/relation/button_send.png.
   */
  art: string;
  disabled?: boolean;
  hasDot?: boolean;
}

/** From left to right. */
export type RowActions = [RowAction | null, RowAction | null, RowAction | null];

export interface RelationFriendViewItem extends Named<typeof layout> {}

/** Another player in a list, with what can be done with him. */
export class RelationFriendViewItem extends ListCell<RelationFriend> {
  private readonly head = new CommonHeadView(96, 68);
  /**
   * The actions now on the buttons. A cell may be given another player, so handlers read this at
   * the click instead of keeping an action of their own.
   */
  private actions: RowActions = [null, null, null];

  constructor(width?: number) {
    super();
    this.createView('RelationFriendViewItem');
    // Set after createView, so that it wins over the layout's 674. A missing width or 0 keeps that
    // one.
    if (width) this.width = width;
    this.headView.addChild(this.head);
    this.buttons.forEach((button, i) => {
      // A finger that slips on a button doesn't move the list.
      button.on('mousedown', null, (e: PointerEvt) => e.stopPropagation());
      // The action is there without a check, because a button without one is invisible and can't
      // be clicked.
      button.on('click', null, () => Dispatcher.dispatch(this, this.actions[i]!.event, this.dataSource!.profileId));
    });
  }

  /** Whether he is online, or since when he isn't. The list calls it each second. */
  drawState(): void {
    const { online, logoutTime } = this.dataSource!;
    this.stateLabel.text = presenceText(online, logoutTime);
  }

  /**
   * Chooses the buttons by the relation. A banned player gets just the removal, in the right slot.
   * Otherwise a follower who isn't followed back and has sent a crystal gives receive, friend_add
   * and private_chat.
   */
  protected getActions(relation: RelationFriend): RowActions {
    if (relation.banned) return [null, null, { event: 'BLACK_LIST_REMOVE', art: 'remove' }];
    const { commonData } = GameData.profile;
    const { sended, isFollowed } = relation;
    // Whether the button shows depends on this relation; its dot depends on whether the player can
    // still take crystals at all.
    const receive = { event: 'CRYSTAL_RECEIVE', art: 'receive', hasDot: commonData.canReceiveFriendCrystal() };
    // Disabled for two reasons that look different: already sent has its own picture, while a
    // player who can't send any more sees the usual one.
    const send = {
      event: 'CRYSTAL_SEND',
      art: sended ? 'sended' : 'send',
      disabled: sended || !commonData.canSendFriendCrystal(),
    };
    // A null keeps its slot, so the other buttons don't move when there is nothing to receive.
    return [
      relation.canReceiveFriendCrystal() ? receive : null,
      isFollowed ? send : { event: 'FRIEND_ADD', art: 'friend_add' },
      { event: 'PRIVATE_CHAT', art: 'private_chat' },
    ];
  }

  /**
   * The order has to match RowActions, as buttons and actions are paired by index.
   */
  private get buttons() {
    return [this.leftBtn, this.middleBtn, this.rightBtn];
  }

  protected override draw(relation: RelationFriend): void {
    const { head, nameLabel, levelLabel } = this;
    const colors = relation.online ? ONLINE : OFFLINE;
    head.setData(relation.bodyAssets, relation.avatar, relation.avatarBox);
    head.setPlayer(relation.profileId);
    head.gray = !relation.online;
    // The name starts at 120 and the left button at 674 - 178 - 76 = 420, so a room of 292 leaves
    // a gap of 8. Text and size belong together and are set as a pair.
    const { text, size } = fitName(relation.name, NAME_ROOM, NAME_SIZE);
    Object.assign(nameLabel, { text, fontSize: size });
    levelLabel.text = GameUtil.getShowLevel(relation.level);
    nameLabel.color = levelLabel.color = colors.name;
    this.stateLabel.color = colors.state;
    this.fcLabel.text = `戰力：${GameResource.getLongNumber(relation.fc)}`;
    // Reads dataSource and not the relation passed in, as the list's clock calls it without
    // arguments.
    this.drawState();
    this.drawFriendship(relation.friendPoint);
    this.drawButtons(relation);
  }

  /**
   * With 0 points the heart is gray and has no number, but the template's text still shows,
   * followed by (0). Where no template is found, level falls back to 0 and the text to empty.
   */
  private drawFriendship(points: number): void {
    const { level = 0, desc = '' } = FriendLevelTemplate.getLevelTemplate(points) ?? {};
    this.heartImage.skin = points ? 'ui/relation/relation_heart.png' : 'ui/relation/relation_heart_gray.png';
    this.heartLabel.text = points ? String(level) : '';
    const pattern = points ? '<#A00F00>{0}<#n><#147514>({1})<#n>' : '<#3A352F>{0}({1})<#n>';
    const { graphics } = this.pointView;
    graphics.clear();
    drawRichText(graphics, TextUtil.parse(GameResource.fill(pattern, desc, points)), 0, 0, POINTS_STYLE);
  }

  private drawButtons(relation: RelationFriend): void {
    // Stored before the buttons change, so a click finds the action that its button shows.
    this.actions = this.getActions(relation);
    this.buttons.forEach((button, i) => {
      const action = this.actions[i];
      button.visible = !!action;
      if (!action) return;
      button.skin = `ui/relation/button_${action.art}.png`;
      // Disabled state and dot are set on each draw, also to false, or they would remain from the
      // player shown before.
      button.disabled = !!action.disabled;
      showRedDot(button, !!action.hasDot, 66, 12);
    });
  }
}
