import { GameData } from '@/model/meta/GameData';
import { guarded, popup, registerScreens } from '@/view';
import { OpenTreasureCmd, OpenTreasureFragmentCmd, OpenTreasureThreadCmd } from '../commands';
import { OpenTreasureFragmentView } from './OpenTreasureFragmentView';
import { OpenTreasureFragmentViewMediator } from './OpenTreasureFragmentViewMediator';
import { OpenTreasureThreadView } from './OpenTreasureThreadView';
import { OpenTreasureThreadViewMediator } from './OpenTreasureThreadViewMediator';
import { OpenTreasureView } from './OpenTreasureView';
import { OpenTreasureViewMediator } from './OpenTreasureViewMediator';

registerScreens([
  guarded(
    // A piece that the player has seen in its place meanwhile doesn't fly there any more.
    ({ context: place }, open) =>
      (!place || GameData.openTreasureData.fragmentMap[place]?.showFragment === false) && open(),
    popup(OpenTreasureCmd, OpenTreasureViewMediator, (place) => new OpenTreasureView(place)),
  ),
  popup(
    OpenTreasureFragmentCmd,
    OpenTreasureFragmentViewMediator,
    ({ fragment, place }) => new OpenTreasureFragmentView(fragment, place),
  ),
  popup(OpenTreasureThreadCmd, OpenTreasureThreadViewMediator, (fragment) => new OpenTreasureThreadView(fragment)),
]);
