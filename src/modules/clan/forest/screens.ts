import { replaceScene } from '@/component/scene/replaceScene';
import { forestOf } from '@/model/meta/clan/ClanForest';
import { guarded, page, registerScreens, scene } from '@/view';
import { ClanForestSceneCmd } from '../commands';
import { forMembers, ownClan } from '../members';
import { ClanForestSceneView } from './ClanForestSceneView';
import { ClanForestSceneViewMediator } from './ClanForestSceneViewMediator';
import { ClanForestView } from './ClanForestView';
import { ClanForestViewMediator } from './ClanForestViewMediator';

const forest = () => forestOf(ownClan());

registerScreens([
  page(70010404, () => new ClanForestViewMediator(new ClanForestView(forest()))),
  forMembers(
    guarded(
      replaceScene,
      scene(ClanForestSceneCmd, ClanForestSceneViewMediator, () => new ClanForestSceneView(forest())),
    ),
  ),
]);
