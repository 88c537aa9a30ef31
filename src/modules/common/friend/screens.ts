import { RelationList } from '@/model/meta/social/RelationData';
import { popup, registerScreens } from '@/view';
import { FriendDeleteCmd, FriendRecommendCmd, RelationFriendCmd } from '../commands';
import { FriendDeleteView } from './FriendDeleteView';
import { FriendDeleteViewMediator } from './FriendDeleteViewMediator';
import { FriendRecommendView } from './FriendRecommendView';
import { FriendRecommendViewMediator } from './FriendRecommendViewMediator';
import { RelationFriendView } from './RelationFriendView';
import { RelationFriendViewMediator } from './RelationFriendViewMediator';

registerScreens([
  popup(FriendDeleteCmd, FriendDeleteViewMediator, () => new FriendDeleteView(true)),
  popup(FriendRecommendCmd, FriendRecommendViewMediator, () => new FriendRecommendView(true)),
  popup(RelationFriendCmd, RelationFriendViewMediator, (tab) => new RelationFriendView(tab || RelationList.FRIENDS)),
]);
