import { each, pictures, upTo } from '../../../art/pictures';
import * as growth from './growth';
import * as squares from './squares';

const SMALL = 124;

export default pictures({
  files: {
    'festival/snowman/stage_*.png': each((stage) => growth.snowStage(stage), upTo(6)),
    'festival/snowman/small_*.png': each((stage) => growth.snowStage(stage, SMALL), upTo(6)),
    'festival/snowman/snow_man_bg.png': growth.snowMound,
    'festival/tree/stage_*.png': each((stage) => growth.treeStage(stage), upTo(6)),
    'festival/tree/small_*.png': each((stage) => growth.treeStage(stage, SMALL), upTo(6)),
    'festival/tree/tree_bg.png': growth.treeMound,
    'ui/bg/festival/snowman.jpg': () => squares.snowField(),
    'ui/bg/festival/tree.jpg': () => squares.treeGarden(),
    'ui/festival/tree_dew.png': growth.dew,
  },
});
