import { node, smallButton } from '@/component/layout';

export default node('View', { width: 182, height: 68 }, [
  smallButton({ var: 'button', labelSize: 26, x: 2, y: 2, width: 178, height: 60 }),
]);
