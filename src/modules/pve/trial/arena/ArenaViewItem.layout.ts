import { node, smallButton } from '@/component/layout';

export default node('View', { width: 664, height: 88 }, [
  smallButton({ var: 'attackBtn', pays: true, right: 18, y: 18 }),
]);
