import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '神兵坊', mark: '兵' })]);
