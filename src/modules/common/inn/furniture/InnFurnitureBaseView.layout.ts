import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '傢俱', mark: '棧' })]);
