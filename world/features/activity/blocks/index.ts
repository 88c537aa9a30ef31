// What the rules of any activity are built from. The world's README has an example of each.
export { Ladder, type Rung } from './Ladder';
export { givePoints, giveQuests } from './quests';
export { Ranking } from './Ranking';
export { activity, always, areaActivity, regionActivity, type Season, type Timed } from './Timed';
export { ShopWares, type Ware, Wares } from './Wares';
