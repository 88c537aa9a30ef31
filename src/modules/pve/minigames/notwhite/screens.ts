/*
 * Registers the white tiles on import, with one view for two mediators. The command in play brings
 * the template itself; the one before the login brings only an id, which is looked up here.
 */
import { GameConfig } from '@/conf/GameConfig';
import { popup, registerScreens } from '@/view';
import { NotWhiteCmd, PreNotWhiteCmd } from '../../commands';
import { NotWhiteView } from './NotWhiteView';
import { NotWhiteViewMediator } from './NotWhiteViewMediator';
import { PreNotWhiteViewMediator } from './PreNotWhiteViewMediator';

registerScreens([
  popup(NotWhiteCmd, NotWhiteViewMediator, (template) => new NotWhiteView(template)),
  popup(PreNotWhiteCmd, PreNotWhiteViewMediator, (id) => new NotWhiteView(GameConfig.getSmallGameTemplate(id))),
]);
