/*
 * Serves fixed text pages below the web address. Each key of the table is the rest of a path and
 * each value the content that sitePage renders.
 */
import { at } from '../kernel/addresses';
import { sitePage, type Page } from '../kernel/sitePage';
import type { Operator } from '../operator';

/**
 * A page is a title, a subtitle and then any number of heading and text pairs.
 */
const pages: Record<string, Page> = {
  about: [
    'Quilo',
    '自在生活，会员相伴',
    ['会员，让好生活更省', '我们为会员挑选好物、酒店和旅行，把省下的钱还给每一位会员。'],
    ['严选好物', '商城里的每一件商品都经过试用和比价，七天内不满意可以退。'],
    ['专属管家', '每位会员都有自己的管家，下单、出行、售后，一句话就能找到人。'],
  ],
  credit: [
    '京东金条',
    '先购物，再分期',
    ['怎样申请', '登录京东金融，用本人身份证和银行卡完成认证，额度一般几分钟就能看到。'],
    ['怎样还款', '可以分 3、6 或 12 期，每月在约定的日子自动扣款，提前还清不另收费。'],
    ['请量力而行', '利率和额度以申请页为准。借款前，请先确认自己能按时还清。'],
  ],
  exchange: [
    'Dovi币兑换',
    '每月 25 日和 26 日开放',
    ['可以换什么', 'Dovi币可以兑换Pexo。其他日子，可以在积分商城换好礼，或者订线路时抵团费。'],
    ['怎样兑换', '开放当天回到本页，用会员手机号登录，填写数量后提交。'],
  ],
  // Whatever the store.
  'download/': ['下载 Quilo', '会员价购物、订酒店、去旅行', ['安装新版本', '在手机的应用商店搜索“Quilo”，点击安装或更新即可。']],
};

/** The sites of the operator and its partners, as far as the app leads there. */
export function sitePages(op: Operator): void {
  // The page is rendered when it is asked for, not at registration.
  for (const [name, page] of Object.entries(pages)) op.onPage('GET', at.web + name, () => sitePage(page));
}
