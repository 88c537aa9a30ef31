import { label, node, popupFrame } from '@/component/layout';
import { seal } from '@/component/layout/tokens';

export default popupFrame({ title: '裝備連鎖', mark: '靈', height: 980 }, [
  node('Box', { var: 'tabBox', x: 24, y: 56 }),
  node('Box', { var: 'pageBox', x: 24, y: 118, width: 624, height: 812 }),
  label({
    var: 'theirsLabel',
    text: '隊友招募的夥伴無法選擇啟靈技能',
    left: 0,
    right: 0,
    y: 928,
    height: 28,
    align: 'center',
    fontSize: 22,
    color: seal[500],
  }),
]);
