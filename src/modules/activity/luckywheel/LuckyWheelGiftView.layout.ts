import { activityPage, backButton, bottomBar, node } from '@/component/layout';

const page = activityPage({ height: 836 }, [node('Box', { var: 'goodsBox', x: 10, y: 16, width: 672, height: 804 })]);
Object.assign(page.props ?? {}, { top: 0, bottom: 0 });

export default node('View', { width: 720 }, [page, bottomBar([backButton()])]);
