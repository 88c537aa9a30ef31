import { MiniChatView } from '@/component/chat/MiniChatView';
import type { Named } from '@/component/layout';
import { shorten } from '@/component/list/lines';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Clan } from '@/model/meta/clan/Clan';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { ClanLandscape } from './ClanLandscape';
import type layout from './NewClanView.layout';

/** Of the leader's name, up to the board's rim. */
const LEADER_ROOM = 124;
const CHAT = { x: 66, y: 10, width: 494, height: 44 };

export interface NewClanView extends Named<typeof layout> {}

/** A member's home: the clan's buildings among the clouds, and a board with its name. */
export class NewClanView extends AbstractFullPopup {
  readonly bgPanel = new ClanLandscape();

  override createChildren(): void {
    super.createChildren();
    this.landBox.addChild(this.bgPanel);
    this.chatBox.addChild(new MiniChatView(CHAT.width, CHAT.height)).pos(CHAT.x, CHAT.y);
  }

  override layout(): void {
    super.layout();
    this.bgPanel.layout(this.width, this.height);
  }

  setData(clan: Clan): void {
    const draw = () => {
      this.badgeImg.skin = AssetsUtil.getClanBadgeUrl(clan.badgeId);
      this.nameLabel.text = clan.name;
      this.leaderLabel.text = GameResource.fill('盟主：{0}', shorten(clan.leaderName, LEADER_ROOM, 19, 'body'));
      this.levelLabel.text = GameResource.fill('等級：{0}', clan.level);
    };
    follow(this, clan, draw);
    draw();
  }
}
