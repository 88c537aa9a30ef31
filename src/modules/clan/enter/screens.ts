import { GameData } from '@/model/meta/GameData';
import { guarded, popup, registerScreens } from '@/view';
import { ClanBadgeCmd, ClanCreateCmd, ClanListCmd } from '../commands';
import { ClanBadgeView } from './ClanBadgeView';
import { ClanBadgeViewMediator } from './ClanBadgeViewMediator';
import { ClanCreateView } from './ClanCreateView';
import { ClanCreateViewMediator } from './ClanCreateViewMediator';
import { ClanListView } from './ClanListView';
import { ClanListViewMediator } from './ClanListViewMediator';

registerScreens([
  guarded(
    (_, open) => !GameData.clanData.clan && open(),
    popup(ClanListCmd, ClanListViewMediator, () => new ClanListView()),
  ),
  popup(ClanCreateCmd, ClanCreateViewMediator, () => new ClanCreateView(true)),
  popup(ClanBadgeCmd, ClanBadgeViewMediator, ({ badgeId }) => new ClanBadgeView(badgeId)),
]);
