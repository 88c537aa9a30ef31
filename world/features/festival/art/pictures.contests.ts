import { pictures } from '../../../art/pictures';
import * as growth from './growth';
import * as squares from './squares';

const SMALL = 124;

export default pictures({
  files: {
    'festival/snowman/stage_*.png': (stage) => growth.snowStage(stage),
    'festival/snowman/small_*.png': (stage) => growth.snowStage(stage, SMALL),
    'festival/snowman/snow_man_bg.png': growth.snowMound,
    'festival/tree/stage_*.png': (stage) => growth.treeStage(stage),
    'festival/tree/small_*.png': (stage) => growth.treeStage(stage, SMALL),
    'festival/tree/tree_bg.png': growth.treeMound,
    'ui/bg/festival/snowman.jpg': () => squares.snowField(),
    'ui/bg/festival/tree.jpg': () => squares.treeGarden(),
    'ui/festival/tree_dew.png': growth.dew,
  },
});
