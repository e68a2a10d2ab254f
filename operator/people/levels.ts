/** What members rise through; a member's `rank` is the place in this list. */
export const levels = [
  { name: '普通会员', color: '#6E6E6E', explain: ['注册即可成为普通会员'] },
  { name: '白银会员', color: '#12789F', explain: ['开通精英卡即可成为白银会员', '每年可用 6 个印章兑换周边短途线路'] },
  { name: '黄金会员', color: '#8F5F00', explain: ['一年内出行 3 次或累计消费满 8000 元', '可兑换国内线路，酒店另享 9 折'] },
  { name: '铂金会员', color: '#7450C4', explain: ['一年内出行 6 次或累计消费满 20000 元', '可兑换周边国家线路，专属管家服务'] },
  { name: '黑金会员', color: '#2B2420', explain: ['受邀加入', '可兑换全部线路，同行一人免费'] },
];

export const levelName = (rank: number) => (levels[rank] ?? levels[0]!).name;
