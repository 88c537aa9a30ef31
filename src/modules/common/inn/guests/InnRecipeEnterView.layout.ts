import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '客人與食譜', mark: '棧' })]);
