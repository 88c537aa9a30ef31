/*
 * Registers the team work page and its pack popup on import. The page has the number 3100813,
 * which the samples open as a feature; the popup answers to CircleTeamWorkGiftCmd.
 */
import { page, popup, registerScreens } from '@/view';
import { CircleTeamWorkGiftCmd } from '../../commands';
import { CircleTeamWorkGiftView } from './CircleTeamWorkGiftView';
import { CircleTeamWorkGiftViewMediator } from './CircleTeamWorkGiftViewMediator';
import { CircleTeamWorkView } from './CircleTeamWorkView';
import { CircleTeamWorkViewMediator } from './CircleTeamWorkViewMediator';

registerScreens([
  page(3100813, () => new CircleTeamWorkViewMediator(new CircleTeamWorkView())),
  popup(CircleTeamWorkGiftCmd, CircleTeamWorkGiftViewMediator, () => new CircleTeamWorkGiftView()),
]);
