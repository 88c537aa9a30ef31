import { node, posterFrame, well } from '@/component/layout';

export default posterFrame({ title: '貴賓通行證', mark: '賓', posterHeight: 340, height: 820 }, [
  node('Box', { var: 'hintBox', x: 44, y: 390, width: 584, height: 50 }),
  well({ centerX: 0, y: 458, width: 312, height: 312 }),
  node('Image', { var: 'code', centerX: 0, y: 474, width: 280, height: 280 }),
]);
