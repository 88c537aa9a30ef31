import { activityPage, node } from '@/component/layout';

export default activityPage({ height: 826 }, [node('Box', { var: 'packBox', left: 0, right: 0, top: 14, bottom: 14 })]);
