import { list, popupFrame } from '@/component/layout';

export default popupFrame({ title: '彩蛋獎勵', mark: '蛋', height: 860 }, [
  list({ var: 'stageList', x: 26, y: 84, width: 620, height: 740, spaceY: 10 }),
]);
