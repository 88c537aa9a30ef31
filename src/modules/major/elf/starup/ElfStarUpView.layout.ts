import { button, gold, node, onPaper, skin, title, veil } from '@/component/layout';
import { aboveGrowthPaper, growthPaper, HEAD, rimmed, ruleButton } from '../layoutParts';

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/elf_star_bg.jpg', x: 0, bottom: aboveGrowthPaper.bottom - 60, width: 720, height: 960 }),
  // Its own point is where the spirit stands.
  node('Box', { var: 'tableView', x: 360, bottom: aboveGrowthPaper.bottom + 162, width: 0, height: 0 }, [
    node('Image', { var: 'toView', skin: 'ui/kit/arrow.png', x: -18, y: -130, width: 36, height: 64 }),
  ]),
  node('Box', { var: 'gainView', centerX: 0, bottom: aboveGrowthPaper.bottom + 6, width: 440, height: 38 }, [
    veil({ x: 0, y: 0, width: 440, height: 38 }),
    node('Box', { var: 'gainBox', x: 12, y: 0, width: 416, height: 38 }),
  ]),
  title({ var: 'awakenLabel', fontSize: 32, ...rimmed, color: gold[100], x: 24, y: HEAD + 20, height: 44 }),
  ruleButton(),
  growthPaper([
    node('Box', { var: 'sidesBox', x: 26, y: 26, width: 640, height: 104 }, [
      skin('riseArrow', { var: 'riseView', x: 305, y: 41 }),
    ]),
    node('Box', { var: 'costBox', x: 36, y: 144, width: 390, height: 114 }),
    button({ var: 'upgradeBtn', pays: true, x: 442, y: 156 }),
    button({ var: 'openAwakenBtn', label: '開啟覺醒', centerX: 0, y: 156 }),
    title({ var: 'maxLabel', color: onPaper.warn, centerX: 0, y: 174, height: 40 }),
  ]),
]);
