import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '禦魂養成', mark: '魂' })]);
