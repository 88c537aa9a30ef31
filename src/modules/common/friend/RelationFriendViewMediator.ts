/*
 * Runs the relation screen: it swaps the page below the tabs and sends what pages and rows raise
 * to the services or to other popups. The events are handled on the frame's view, so a change of
 * tab needs no new listeners. Each page has a mediator of its own, registered under this one while
 * its tab is chosen.
 */
import type { ButtonTabData } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { RelationList } from '@/model/meta/social/RelationData';
import { PrivateChatService } from '@/model/service/common/social/PrivateChatService';
import { RelationService } from '@/model/service/common/social/RelationService';
import { AbstractFullPopupMediator } from '@/view';
import { FriendDeleteCmd, FriendRecommendCmd } from '../commands';
import { BlackListView } from './BlackListView';
import { FollowerView } from './FollowerView';
import { FriendView } from './FriendView';
import type { RelationFriendView } from './RelationFriendView';
import { RelationListViewMediator } from './RelationListViewMediator';

/**
 * Factories, so a page is built when its tab is chosen and made afresh on each return. A tab needs
 * an entry here under its list number.
 */
const PAGES: Record<number, () => RelationListViewMediator> = {
  [RelationList.FRIENDS]: () => new RelationListViewMediator(new FriendView()),
  [RelationList.FOLLOWERS]: () => new RelationListViewMediator(new FollowerView()),
  [RelationList.BLACK]: () => new RelationListViewMediator(new BlackListView()),
};

export class RelationFriendViewMediator extends AbstractFullPopupMediator<RelationFriendView> {
  /**
   * The page that shows, kept so that select can remove it; null until the first tab is selected.
   */
  private page: RelationListViewMediator | null = null;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const service = this.getService(RelationService);
    const chat = this.getService(PrivateChatService);
    view.setData(GameData.relationData);
    // A tap on a tab takes the same way as the first selection below.
    view.on('TAB_SELECTED', null, ({ data }: ButtonTabData<number>) => this.select(data));
    view.on('FRIEND_DELETE', null, () => FriendDeleteCmd.start());
    view.on('FRIEND_RECOMMEND', null, () => FriendRecommendCmd.start());
    // Methods are passed unbound, so the service goes along as the caller to be their this.
    view.on('FAST_SEND', service, service.fastSendFriendCrystal);
    view.on('FAST_RECEIVE', service, service.fastReceiveFriendCrystal);
    // The event has no list of its own; on this screen it means the followers, in the
    // recommendation popup the recommended.
    view.on('FAST_ADD', null, () => service.fastAddAttention(RelationList.FOLLOWERS));
    view.on('CRYSTAL_SEND', service, service.sendFriendCrystal);
    view.on('CRYSTAL_RECEIVE', service, service.receiveFriendCrystal);
    view.on('FRIEND_ADD', service, service.addAttention);
    view.on('BLACK_LIST_REMOVE', service, service.removeBlackList);
    view.on('PRIVATE_CHAT', chat, chat.startPrivateChat);
    // Comes after the listeners, so the first page finds them ready.
    this.select(view.firstTab);
  }

  private select(list: number): void {
    const { tabData, infoView } = this.view;
    // Tapping the current tab keeps its page and place in the list. At the start nothing may be
    // selected, hence the optional access.
    if (tabData.selected?.data === list) return;
    tabData.selectByData(list);
    // The old page's mediator is removed before its reference is overwritten, or it could no
    // longer be reached from here.
    if (this.page) this.removeMediator(this.page);
    this.page = PAGES[list]();
    // The view is put into infoView before its mediator registers, so the page has its place in
    // the frame by then.
    infoView.addChild(this.page.view);
    this.registerMediator(this.page);
  }
}
