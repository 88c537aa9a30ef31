import { popup, registerScreens } from '@/view';
import { OpenTreasureCmd, OpenTreasureFragmentCmd, OpenTreasureThreadCmd } from '../commands';
import { OpenTreasureFragmentView } from './OpenTreasureFragmentView';
import { OpenTreasureFragmentViewMediator } from './OpenTreasureFragmentViewMediator';
import { OpenTreasureThreadView } from './OpenTreasureThreadView';
import { OpenTreasureThreadViewMediator } from './OpenTreasureThreadViewMediator';
import { OpenTreasureView } from './OpenTreasureView';
import { OpenTreasureViewMediator } from './OpenTreasureViewMediator';

registerScreens([
  popup(OpenTreasureCmd, OpenTreasureViewMediator, (place) => new OpenTreasureView(place)),
  popup(
    OpenTreasureFragmentCmd,
    OpenTreasureFragmentViewMediator,
    ({ fragment, place }) => new OpenTreasureFragmentView(fragment, place),
  ),
  popup(OpenTreasureThreadCmd, OpenTreasureThreadViewMediator, (fragment) => new OpenTreasureThreadView(fragment)),
]);
