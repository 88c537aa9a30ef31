import { button, heading, node, panel, skin } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/clan_skill_bg.jpg', width: 720, height: 1580, bottom: 0 }),
  node('Box', { left: 0, right: 0, top: 84, bottom: 502 }, [
    node('Box', { width: 680, height: 680, centerX: 0, centerY: 0 }, [
      node('Image', { skin: 'clan/skill/garden.png', width: 680, height: 680 }),
      node('Image', {
        var: 'pointerImg',
        skin: 'clan/skill/pointer.png',
        x: 340,
        y: 340,
        width: 400,
        height: 120,
        anchorX: 0.5,
        anchorY: 0.5,
      }),
      node('Image', {
        var: 'haloImg',
        skin: 'clan/skill/halo.png',
        x: 340,
        y: 340,
        width: 600,
        height: 600,
        anchorX: 0.5,
        anchorY: 0.5,
        alpha: 0,
        mouseEnabled: false,
      }),
      node('Sprite', { var: 'nodeLayer', x: 340, y: 340 }),
    ]),
    node('Button', { var: 'ruleBtn', skin: 'ui/kit/rule.png', right: 20, y: 20 }),
  ]),
  node('Box', { x: 14, bottom: 122, width: 692, height: 380 }, [
    panel({ x: 0, y: 0, width: 692, height: 380 }),
    heading({ text: '仙盟技能', x: 0, y: 24, width: 692 }),
    skin('well', { x: 28, y: 70, width: 636, height: 150 }),
    node('Sprite', { var: 'attrBox', x: 56, y: 82 }),
    node('Box', { var: 'costBox', x: 0, y: 230, width: 692, height: 40 }),
    button({ var: 'learnBtn', label: '學 習', pays: true, x: 236, y: 276 }),
    node('Sprite', { var: 'ceilView', x: 346, y: 296 }),
  ]),
]);
