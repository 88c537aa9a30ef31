import { page, popup, registerScreens } from '@/view';
import {
  CollectionActiveCmd,
  CollectionCmd,
  CollectionExpCmd,
  CollectionRecycleResultCmd,
  CollectionStarCmd,
  CollectionStarUpgradeCmd,
} from '../commands';
import { CollectionBagView } from './bag/CollectionBagView';
import { CollectionBagViewMediator } from './bag/CollectionBagViewMediator';
import { CollectionRecycleResultView } from './bag/CollectionRecycleResultView';
import { CollectionRecycleResultViewMediator } from './bag/CollectionRecycleResultViewMediator';
import { CollectionResolveView } from './bag/CollectionResolveView';
import { CollectionResolveViewMediator } from './bag/CollectionResolveViewMediator';
import { CollectionView } from './CollectionView';
import { CollectionViewMediator } from './CollectionViewMediator';
import { CollectionExpView } from './level/CollectionExpView';
import { CollectionExpViewMediator } from './level/CollectionExpViewMediator';
import { CollectionInfoView } from './list/CollectionInfoView';
import { CollectionInfoViewMediator } from './list/CollectionInfoViewMediator';
import { CollectionActiveView } from './star/CollectionActiveView';
import { CollectionActiveViewMediator } from './star/CollectionActiveViewMediator';
import { CollectionStarUpgradeView } from './star/CollectionStarUpgradeView';
import { CollectionStarUpgradeViewMediator } from './star/CollectionStarUpgradeViewMediator';
import { CollectionStarView } from './star/CollectionStarView';
import { CollectionStarViewMediator } from './star/CollectionStarViewMediator';

registerScreens([
  popup(CollectionCmd, CollectionViewMediator, (tab) => new CollectionView(tab)),
  popup(CollectionExpCmd, CollectionExpViewMediator, () => new CollectionExpView()),
  popup(CollectionStarCmd, CollectionStarViewMediator, (antique) => new CollectionStarView(antique)),
  popup(
    CollectionStarUpgradeCmd,
    CollectionStarUpgradeViewMediator,
    ({ antique, recruitExp }) => new CollectionStarUpgradeView(antique, recruitExp),
  ),
  popup(CollectionActiveCmd, CollectionActiveViewMediator, (antique) => new CollectionActiveView(antique)),
  popup(
    CollectionRecycleResultCmd,
    CollectionRecycleResultViewMediator,
    (awards) => new CollectionRecycleResultView(awards),
  ),
  page(1500101, () => new CollectionInfoViewMediator(new CollectionInfoView())),
  page(1500103, () => new CollectionBagViewMediator(new CollectionBagView())),
  page(1500104, () => new CollectionResolveViewMediator(new CollectionResolveView())),
]);
