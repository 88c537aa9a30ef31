import { backButton, bottomBar, button, iconButton, list, node, titleBar, veil } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', width: 720, height: 1580, bottom: 0 }),
  veil({ left: 0, right: 0, top: 84, bottom: 106 }),
  node('Box', { var: 'filterBox', x: 20, top: 102 }),
  list({
    var: 'partnerList',
    x: 0,
    width: 720,
    top: 166,
    bottom: 110,
    repeatX: 4,
    spaceX: 9,
    spaceY: 18,
    margin: '12,14,14,14',
  }),
  titleBar({ title: '夥伴招募', mark: '俠' }, [
    node('Box', { var: 'tokenBox', right: 84, y: 20, width: 178, height: 44 }),
    iconButton('rule', { var: 'ruleBtn', right: 24, y: 20, width: 44, height: 44 }),
  ]),
  bottomBar([backButton(), button({ var: 'fosterBtn', label: '前往強化', centerX: 0, y: 16 })]),
]);
