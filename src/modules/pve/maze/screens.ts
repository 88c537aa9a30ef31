import { popup, registerScreens } from '@/view';
import { MazeEntryCmd, MazeFeatureListCmd, MazeNextLevelCmd, MazePassCmd, MazeResultCmd } from '../commands';
import { MazeEntryView } from './MazeEntryView';
import { MazeEntryViewMediator } from './MazeEntryViewMediator';
import { MazeFeatureListView } from './MazeFeatureListView';
import { MazeFeatureListViewMediator } from './MazeFeatureListViewMediator';
import { MazeNextLevelView } from './MazeNextLevelView';
import { MazeNextLevelViewMediator } from './MazeNextLevelViewMediator';
import { MazePassView } from './MazePassView';
import { MazePassViewMediator } from './MazePassViewMediator';
import { MazeResultView } from './MazeResultView';
import { MazeResultViewMediator } from './MazeResultViewMediator';

registerScreens([
  popup(MazeEntryCmd, MazeEntryViewMediator, (maze) => new MazeEntryView(maze)),
  popup(MazeFeatureListCmd, MazeFeatureListViewMediator, () => new MazeFeatureListView()),
  popup(MazeNextLevelCmd, MazeNextLevelViewMediator, (context) => new MazeNextLevelView(context)),
  popup(MazePassCmd, MazePassViewMediator, (maze) => new MazePassView(maze)),
  popup(MazeResultCmd, MazeResultViewMediator, (result) => new MazeResultView(result)),
]);
