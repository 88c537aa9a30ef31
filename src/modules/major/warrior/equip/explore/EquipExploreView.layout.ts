import {
  backButton,
  bottomBar,
  fullFrame,
  label,
  list,
  node,
  onDark,
  skin,
  tabBar,
  titleBar,
} from '@/component/layout';
import { staminaBar } from './layoutParts';

const PAPER = 106 + 668;

export default fullFrame({}, [
  node('Box', { var: 'sceneBox', left: 0, right: 0, top: 76, bottom: PAPER }),
  skin('page', { left: 0, right: 0, bottom: 0, height: PAPER }),
  tabBar({ x: 26, width: 668, bottom: PAPER, hScrollBarSkin: '' }),
  list({ var: 'placeList', x: 26, width: 668, height: 648, bottom: 110, spaceY: 8 }),
  titleBar({ title: '江湖遊歷', mark: '遊' }, [staminaBar({ right: 20, y: 18 })]),
  bottomBar([
    backButton(),
    label({ text: '尋得足夠的材料，探索便會提前結束', color: onDark.soft, x: 116, y: 40, height: 36 }),
  ]),
]);
