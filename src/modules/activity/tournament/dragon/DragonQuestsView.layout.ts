/*
 * Lays out the popup of tiers and quests. Both lists take the same place, so the view must show
 * one at a time; the var names become the view's fields through Named.
 */
import { list, node, popupFrame, rowHead, tabBar } from '@/component/layout';

export default popupFrame({ title: '潛龍獎勵', mark: '賞', height: 1080 }, [
  tabBar({ x: 36, y: 54, width: 420 }),
  node('Box', { x: 24, y: 124, width: 624, height: 56 }, [
    rowHead({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Sprite', { var: 'noteBox', x: 20, y: 4, width: 584, height: 48 }),
  ]),
  list({ var: 'awardList', x: 22, y: 188, width: 628, height: 862, spaceY: 8, margin: '2,2,2,2' }),
  list({ var: 'questsList', x: 22, y: 188, width: 628, height: 862, spaceY: 8, margin: '2,2,2,2' }),
]);
