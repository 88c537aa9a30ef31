import { page, popup, registerScreens } from '@/view';
import { ClanWelfareCmd } from '../commands';
import { forMembers, ownClan } from '../members';
import { ClanWelfareDonateView } from './ClanWelfareDonateView';
import { ClanWelfareDonateViewMediator } from './ClanWelfareDonateViewMediator';
import { ClanWelfareView } from './ClanWelfareView';
import { ClanWelfareViewMediator } from './ClanWelfareViewMediator';
import { ClanLotteryView } from './lottery/ClanLotteryView';
import { ClanLotteryViewMediator } from './lottery/ClanLotteryViewMediator';
import { ClanSkillView } from './skill/ClanSkillView';
import { ClanSkillViewMediator } from './skill/ClanSkillViewMediator';

registerScreens([
  forMembers(popup(ClanWelfareCmd, ClanWelfareViewMediator, (feature) => new ClanWelfareView(feature))),
  page(70010301, () => new ClanWelfareDonateViewMediator(new ClanWelfareDonateView(ownClan()))),
  page(70010302, () => new ClanLotteryViewMediator(new ClanLotteryView())),
  page(70010303, () => new ClanSkillViewMediator(new ClanSkillView())),
]);
