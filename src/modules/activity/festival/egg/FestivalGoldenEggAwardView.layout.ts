import { list, popupFrame } from '@/component/layout';

export default popupFrame({ title: '彩蛋獎勵', mark: '蛋', height: 984 }, [
  list({ var: 'stageList', x: 26, y: 60, width: 620, height: 890, spaceY: 10 }),
]);
