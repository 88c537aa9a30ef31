import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '仙盟福利', mark: '盟' })]);
