import { node, veil } from '@/component/layout';

/** Below the dragon fish, wherever the stage has it, and between team mates and buttons. */
export default node('View', { right: 16, centerY: -311, height: 46, width: 372, mouseEnabled: false, visible: false }, [
  veil({ left: 0, right: 0, top: 0, bottom: 0 }),
  node('Box', { var: 'timeBox', left: 8, right: 8, top: 6, bottom: 6 }),
]);
