import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '農夫', mark: '農' })]);
