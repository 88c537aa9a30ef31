import { backButton, bottomBar, button, list, node, titleBar } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/pve_scene_award.jpg', width: 720, height: 1580 }),
  list({ var: 'routeList', x: 0, width: 720, top: 84, bottom: 106, margin: '24,0,12,0' }),
  titleBar({ title: '通關獎勵', mark: '途' }),
  bottomBar([
    backButton(),
    button({ var: 'pathBtn', kind: 'secondary', label: '繼續主線', x: 230, y: 18 }),
    button({ var: 'receiveBtn', label: '一鍵領取', x: 474, y: 18 }),
  ]),
]);
