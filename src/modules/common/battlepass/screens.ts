import { OpenWeaponPassCmd } from '@/modules/activity/commands';
import { page, popup, registerScreens } from '@/view';
import { BattlePassCmd } from '../commands';
import { BattlePassAwardView } from './BattlePassAwardView';
import { BattlePassAwardViewMediator } from './BattlePassAwardViewMediator';
import { BattlePassQuestsView } from './BattlePassQuestsView';
import { BattlePassQuestsViewMediator } from './BattlePassQuestsViewMediator';
import { BattlePassView } from './BattlePassView';
import { BattlePassViewMediator } from './BattlePassViewMediator';
import type { BountyPass } from './BountyPass';
import { huntPass } from './huntPass';
import { seasonPass } from './seasonPass';

registerScreens([
  popup(BattlePassCmd, BattlePassViewMediator, (tab) => new BattlePassView(seasonPass, tab)),
  popup(OpenWeaponPassCmd, BattlePassViewMediator, (tab) => new BattlePassView(huntPass, tab)),
  page([501701, 310050301], (pass: BountyPass) => new BattlePassAwardViewMediator(new BattlePassAwardView(pass))),
  page([501702, 310050302], (pass: BountyPass) => new BattlePassQuestsViewMediator(new BattlePassQuestsView(pass))),
]);
