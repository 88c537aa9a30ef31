/*
 * Lists the flyers of the air war: five common ones, and 11 and 12, which serve as bosses. Hit
 * points stand in airwarEnemyLineup, so the same moth can have 7 in one line-up and 16 in another.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { FLYER } from '../art/flyers';

export default sheet<RowOf<'airwarEnemy'>>(
  [
    { id: 1, name: '墨蛾', assets: FLYER.moth, scale: 0.8, morale: 7 },
    { id: 2, name: '燈魂', assets: FLYER.lantern, scale: 0.8, morale: 8 },
    { id: 3, name: '銜骨鴉', assets: FLYER.crow, scale: 0.86, morale: 9 },
    { id: 4, name: '斷線鳶', assets: FLYER.kite, scale: 0.9, morale: 10 },
    { id: 5, name: '獨眼霧', assets: FLYER.eye, scale: 0.9, morale: 12 },
    { id: 11, name: '千面雲', assets: FLYER.cloud, scale: 1.4, morale: 60 },
    { id: 12, name: '覆海墨鵬', assets: FLYER.roc, scale: 1.4, morale: 60 },
  ],
  { assets: 'assets' },
);
