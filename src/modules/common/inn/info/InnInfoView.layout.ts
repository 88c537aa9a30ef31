import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '客棧資訊', mark: '棧' })]);
