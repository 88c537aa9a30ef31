import { activityPage, node } from '@/component/layout';

export default activityPage({ height: 836 }, [node('Box', { var: 'goodsBox', x: 10, y: 16, width: 672, height: 804 })]);
