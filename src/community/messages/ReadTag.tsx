import { Tag } from '../../components/base/Tag';

export const ReadTag = ({ isRead }: { isRead: boolean }) => (
  <Tag look={isRead ? 'grey' : 'amber'}>{isRead ? '已读' : '未读'}</Tag>
);
