import { button, heading, node, popupFrame, veil } from '@/component/layout';

export default popupFrame({ title: '排名提升', mark: '捷', height: 570 }, [
  node('Image', { skin: 'ui/bg/arena_tier.png', x: 24, y: 56, width: 624, height: 210 }),
  node('Sprite', { var: 'badgeBox', x: 194, y: 172 }),
  veil({ x: 300, y: 102, width: 270, height: 118 }),
  node('Box', { var: 'rankBox', x: 318, y: 116, width: 240, height: 46 }),
  node('Box', { var: 'oldRankBox', x: 318, y: 166, width: 240, height: 40 }),
  heading({ text: '獲得獎勵', x: 0, y: 290, width: 672 }),
  node('Box', { var: 'awardBox', x: 84, y: 344, width: 504, height: 88 }),
  button({ var: 'okBtn', label: '確定', centerX: 0, y: 458 }),
]);
