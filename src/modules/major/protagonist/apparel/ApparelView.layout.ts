import { backButton, bottomBar, button, iconButton, node, panel, tabBar, titleBar } from '@/component/layout';

const PAPER = 168;
/** Above the bar at the foot. */
const FOOT = 120;

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/form_bg.jpg', width: 720, height: 1580, bottom: 0 }),
  node('Box', { var: 'showBox', left: 0, right: 0, top: 330, bottom: FOOT + PAPER - 4 }),
  node('Box', { var: 'roleBox', x: 580, width: 0, height: 0, bottom: FOOT + PAPER + 34 }),
  node('Box', { var: 'tabView', x: 0, y: 84, width: 720, height: 256 }),
  tabBar({ var: 'subTypeList', x: 40, width: 480, bottom: FOOT + PAPER - 4 }),
  node('Box', { x: 14, width: 692, bottom: FOOT, height: PAPER }, [
    panel({ x: 0, y: 0, width: 692, height: PAPER }),
    node('Box', { var: 'propertyBox', x: 36, y: 28, width: 620, height: 112 }),
  ]),
  titleBar({ title: '外觀', mark: '裳' }, [tabBar({ x: 400, right: 18, y: 22 })]),
  bottomBar([
    backButton(),
    iconButton('rule', { var: 'tipBtn', x: 122, y: 30 }),
    button({ var: 'activeLightBtn', kind: 'secondary', label: '進階', x: 240, bottom: 12 }),
    button({ var: 'changeLightBtn', kind: 'secondary', label: '光效', x: 240, bottom: 12 }),
    button({ var: 'changeBtn', pays: true, x: 478, bottom: 12 }),
  ]),
]);
