import { list, posterFrame } from '@/component/layout';

export default posterFrame(
  { title: '儲值推薦', mark: '薦', poster: 'ui/bg/poster/recommend.png', posterHeight: 250, height: 850 },
  [list({ var: 'recommendList', x: 22, y: 274, width: 628, height: 548, spaceY: 8, margin: '2,2,2,2' })],
);
