import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '漁夫', mark: '漁' })]);
