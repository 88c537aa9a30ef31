import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '排行榜', mark: '榜' })]);
