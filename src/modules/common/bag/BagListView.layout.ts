import { node } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Box', { var: 'gridBox', left: 40, right: 40, top: 274, bottom: 142 }),
]);
