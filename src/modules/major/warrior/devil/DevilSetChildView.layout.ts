import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '魄晶', mark: '魄' })]);
