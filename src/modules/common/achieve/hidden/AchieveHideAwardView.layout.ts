/*
 * Lays out the picture, the floating players, the stage awards and the award of all servers,
 * leaving empty boxes that the view fills. The picture is 1580 high and centred, so a stage of
 * 1280 cuts 150 from its top and its bottom. In areaBox the two text lines end at x 500, which
 * leaves the right side to the award cell.
 */
import { backButton, bottomBar, button, iconButton, node, panel, row, title, titleBar } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/achieve_hide_bg.jpg', x: 0, centerY: 0, width: 720, height: 1580 }),
  node('Box', { var: 'playerBox', x: 0, centerY: -194, width: 720, height: 780 }),
  titleBar({ title: '階段獎勵', mark: '隱' }, [iconButton('rule', { var: 'ruleBtn', right: 20, y: 14 })]),
  node('Box', { x: 14, width: 692, bottom: 122, height: 290 }, [
    panel({ x: 0, y: 0, width: 692, height: 290 }),
    node('Box', { var: 'stageBox', x: 30, y: 28, width: 632, height: 110 }),
    node('Box', { var: 'areaBox', x: 28, y: 154, width: 636, height: 108 }, [
      row({ var: 'areaGround', left: 0, right: 0, top: 0, bottom: 0 }),
      title({ text: '跨服獎勵', fontSize: 30, x: 28, height: 108 }),
      node('Box', { var: 'playerCountBox', x: 200, y: 20, width: 300, height: 34 }),
      node('Box', { var: 'achieveCountBox', x: 200, y: 54, width: 300, height: 34 }),
    ]),
  ]),
  bottomBar([backButton(), button({ var: 'receiveAllBtn', label: '一鍵領取', right: 20, y: 20, height: 70 })]),
]);
