import { PeopleListView, type Person, writeIn } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { Button, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GuMuInfo } from '@/model/meta/gu/GuMuInfo';
import { GuMuRow } from './GuMuRow';

const HINT = { x: 36, y: 54, width: 600, height: 40 };
const CLEAR = { width: 220, height: 76 };

class GuMuFriendViewItem extends GuMuRow {
  protected override readonly events = { accept: 'GUMU_FRIEND_INVITE' };

  protected describe(info: GuMuInfo): Person {
    return { ...this.portray(info), accept: { label: '邀請' } };
  }
}

class GuMuInvitedViewItem extends GuMuRow {
  protected override readonly events = { accept: 'GUMU_INVITE_OK', refuse: 'GUMU_INVITE_NO' };

  protected describe(info: GuMuInfo): Person {
    return { ...this.portray(info), accept: { label: '同意' }, refuse: { label: '拒絕' } };
  }
}

/** A list of gu mothers, with what their levels decide. */
abstract class PartnersView extends PeopleListView<GuMuInfo> {
  override createChildren(): void {
    super.createChildren();
    const hintBox = this.addChild(new Sprite());
    hintBox.size(HINT.width, HINT.height).pos(HINT.x, HINT.y);
    writeIn(hintBox, '培育結果按2人中<#f16000>等級更高的<#n>結算', { align: 'center', size: 23 });
    this.listBox.top = HINT.y + HINT.height + 4;
    this.draw();
  }

  abstract draw(): void;
}

/** Friends to breed with. */
export class GuMuFriendView extends PartnersView {
  constructor() {
    super({ title: '邀請搭檔', row: GuMuFriendViewItem, empty: '暫無好友' });
  }

  draw(): void {
    this.setPeople(GameData.guData.friendGuList.sort(GuMuInfo.sort));
  }
}

/** Who would like to breed with the player's. */
export class GuMuInvitedView extends PartnersView {
  readonly clearBtn = new Button(skinUrl('buttonSecondary'));

  constructor() {
    super({ title: '邀請列表', row: GuMuInvitedViewItem, empty: '暫無邀請', footHeight: 96 });
  }

  override createChildren(): void {
    super.createChildren();
    const { clearBtn } = this;
    Object.assign(clearBtn, {
      label: '清空列表',
      labelFont: 'title',
      labelSize: 30,
      sizeGrid: skinGrid('buttonSecondary'),
    });
    clearBtn.size(CLEAR.width, CLEAR.height).pos((624 - CLEAR.width) / 2, 14);
    this.foot.addChild(clearBtn);
  }

  draw(): void {
    this.setPeople(GameData.guData.guMu.inviteInfos.sort(GuMuInfo.sort));
  }
}
