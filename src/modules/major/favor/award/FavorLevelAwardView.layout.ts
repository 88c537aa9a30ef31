import { list, popupFrame } from '@/component/layout';

export default popupFrame({ title: '好感獎勵', mark: '情', height: 900 }, [
  list({ var: 'listView', x: 28, y: 62, width: 616, height: 804, spaceY: 8, margin: '2,2,2,2' }),
]);
