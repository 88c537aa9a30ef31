import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '獵人', mark: '獵' })]);
