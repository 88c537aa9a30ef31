import { node, skin, smallButton } from '@/component/layout';

const all = { left: 0, right: 0, top: 0, bottom: 0 };

export default node('View', { width: 196, height: 226 }, [
  node('Box', { var: 'card', ...all }, [
    skin('wareCard', { var: 'ground', ...all }),
    skin('wareLight', { var: 'light', ...all }),
    node('Box', { var: 'noteBox', right: 22, y: 0, height: 46 }),
    node('Box', { var: 'stateBox', centerX: 0, bottom: 16, width: 116, height: 50 }, [
      smallButton({ var: 'button', x: 0, y: 0, height: 46 }),
    ]),
  ]),
  skin('levelTag', { var: 'captionGround', left: 0, right: 0, bottom: 0, height: 30 }),
  node('Box', { var: 'captionBox' }),
]);
