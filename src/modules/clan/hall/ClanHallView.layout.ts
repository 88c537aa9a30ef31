import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '仙盟大殿', mark: '盟' })]);
