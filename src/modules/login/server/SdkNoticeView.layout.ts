import { iconButton, node } from '@/component/layout';

export default node('View', {}, [
  node('Image', { var: 'picture' }),
  iconButton('close', { var: 'closeBtn', visible: false }),
]);
