import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '家具', mark: '棧' })]);
