/*
 * Lays out the bag of soul equipment: an altar with a wheel above, and a sheet of paper below with
 * the filters and the grid. The note at the bottom tells that locked and forged pieces are not
 * used as material.
 */
import { backButton, bottomBar, fullFrame, label, node, onDark, titleBar } from '@/component/layout';
import { paperBox } from '../layoutParts';

/**
 * Height of the paper. The altar and the wheel's area are anchored to it, at 1008 and 1038 from
 * the bottom.
 */
const PAPER = 918;

/** The altar takes the stage's spare height. */
export default fullFrame({}, [
  node('Box', { left: 0, right: 0, height: 760, bottom: PAPER + 90 }, [
    node('Image', { skin: 'ui/bg/soul_altar.jpg', width: 720, height: 760 }),
  ]),
  node('Box', { left: 0, right: 0, top: 84, bottom: PAPER + 120 }, [
    node('Box', { var: 'wheelBox', width: 0, height: 0, centerX: 0, centerY: -6 }),
  ]),
  paperBox({ height: PAPER }, [
    node('Box', { var: 'filterBox', x: 20, y: 18 }),
    node('Box', { var: 'gridBox', left: 16, right: 16, top: 84, bottom: 8 }),
    node('Box', { var: 'comboBox', x: 514, y: 20 }),
  ]),
  titleBar({ title: '禦魂囊', mark: '魂' }),
  bottomBar([
    backButton(),
    label({ text: '已鎖定和已神鑄的禦魂不會被當作材料', color: onDark.soft, right: 28, y: 40, height: 36 }),
  ]),
]);
