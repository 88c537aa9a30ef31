import type { Samples } from '../../../../test/sample';
import { FriendDeleteCmd, FriendRecommendCmd, RelationFriendCmd } from '../commands';

export default {
  friends: { open: RelationFriendCmd },
  followers: { switches: [['被人關注', '12']], open: () => RelationFriendCmd.start(2) },
  blackList: { open: () => RelationFriendCmd.start(3) },
  nobody: { account: 'new', open: RelationFriendCmd },
  delete: { open: FriendDeleteCmd },
  recommend: { open: FriendRecommendCmd },
} satisfies Samples;
