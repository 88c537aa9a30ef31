import { guardsOf } from '@/model/meta/clan/ClanGuards';
import { page, popup, registerScreens } from '@/view';
import { ClanGuardCmd, ClanGuardPathCmd } from '../commands';
import { forMembers, ownClan } from '../members';
import { ClanGuardBagView } from './ClanGuardBagView';
import { ClanGuardBagViewMediator } from './ClanGuardBagViewMediator';
import { ClanGuardFeedView } from './ClanGuardFeedView';
import { ClanGuardFeedViewMediator } from './ClanGuardFeedViewMediator';
import { ClanGuardPathView } from './ClanGuardPathView';
import { ClanGuardPathViewMediator } from './ClanGuardPathViewMediator';
import { ClanGuardStarView } from './ClanGuardStarView';
import { ClanGuardStarViewMediator } from './ClanGuardStarViewMediator';
import { ClanGuardSwapView } from './ClanGuardSwapView';
import { ClanGuardSwapViewMediator } from './ClanGuardSwapViewMediator';
import { ClanGuardView } from './ClanGuardView';
import { ClanGuardViewMediator } from './ClanGuardViewMediator';

const guards = () => guardsOf(ownClan());

registerScreens([
  forMembers(popup(ClanGuardCmd, ClanGuardViewMediator, (feature) => new ClanGuardView(guards(), feature))),
  popup(ClanGuardPathCmd, ClanGuardPathViewMediator, (templateId) => new ClanGuardPathView(templateId)),
  page(70010401, () => new ClanGuardFeedViewMediator(new ClanGuardFeedView(guards()))),
  page(70010402, () => new ClanGuardBagViewMediator(new ClanGuardBagView(guards()))),
  page(70010403, () => new ClanGuardStarViewMediator(new ClanGuardStarView(guards()))),
  page(70010405, () => new ClanGuardSwapViewMediator(new ClanGuardSwapView(guards()))),
]);
