import { popupFrame, scrollPanel, well } from '@/component/layout';

export default popupFrame({ title: '全部獎勵', mark: '基', width: 692, height: 900 }, [
  well({ x: 22, top: 54, width: 648, bottom: 26 }),
  scrollPanel({ var: 'dayPanel', x: 22, y: 68, width: 648, height: 804 }),
]);
