import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '仙盟戰排行', mark: '榜' })]);
