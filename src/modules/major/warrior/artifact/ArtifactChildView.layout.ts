import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '仙器', mark: '仙' })]);
