import { node } from '@/component/layout';

export default node('View', { width: 720 }, [
  node('Box', { var: 'gridBox', left: 36, right: 36, top: 274, bottom: 142 }),
]);
