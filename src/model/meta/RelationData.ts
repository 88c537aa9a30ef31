import { Updater } from './Updater';

/** Friends, followed players and the black list. */
export class RelationData extends Updater {
  friendList: any[] = [];
  attentionList: any[] = [];
  followerList: any[] = [];
  blackList: any[] = [];
  relationFriendMap: Record<number, any> = {};
  canAddAttention = false;
}
