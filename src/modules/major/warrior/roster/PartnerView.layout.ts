import { bottomBar, fullFrame, node, tabBar, titleBar } from '@/component/layout';

export default fullFrame({}, [
  node('Image', { skin: 'ui/kit/ridge.png', left: 0, right: 0, bottom: 106, height: 300 }),
  titleBar({ title: '夥伴', mark: '俠' }, [tabBar({ x: 400, right: 18, y: 22 })]),
  node('Sprite', { var: 'infoView', left: 0, right: 0, top: 0, bottom: 0 }),
  // The navigation bar, which lies on it, leaves while a popup is open.
  bottomBar([]),
]);
