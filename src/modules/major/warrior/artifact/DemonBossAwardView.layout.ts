import { heading, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '獎勵預覽', mark: '賞', height: 440 }, [
  heading({ text: '首殺及強攻獎勵', x: 24, y: 84, width: 624 }),
  node('Box', { var: 'firstAwardBox', centerX: 0, y: 120, height: 92 }),
  node('Box', { var: 'normalBox', x: 24, y: 254, width: 624 }, [
    heading({ text: '擊殺獎勵', x: 0, y: 0, width: 624 }),
    node('Box', { var: 'normalAwardBox', centerX: 0, y: 36, height: 92 }),
  ]),
]);
