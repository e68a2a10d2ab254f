/** Cities that tours may start from, each behind the initials of its sound. */
const domestic =
  'AS鞍山 BJ北京 BD保定 BT包头 CD成都 CQ重庆 CS长沙 CC长春 CZ常州 DL大连 DLI大理 DG东莞 FZ福州 FS佛山 GZ广州 GY贵阳 GL桂林 HZ杭州 HEB哈尔滨 HF合肥 HK海口 HHHT呼和浩特 HZ惠州 JN济南 JX嘉兴 JH金华 KM昆明 LZ兰州 LY洛阳 LJ丽江 LS拉萨 MY绵阳 NJ南京 NB宁波 NN南宁 NC南昌 NT南通 QD青岛 QZ泉州 SH上海 SZ深圳 SZ苏州 SY沈阳 SJZ石家庄 SY三亚 SX绍兴 TJ天津 TY太原 TS唐山 WH武汉 WX无锡 WZ温州 WLMQ乌鲁木齐 XA西安 XM厦门 XN西宁 XZ徐州 YC银川 YT烟台 YZ扬州 YC宜昌 ZZ郑州 ZH珠海 ZJ镇江';
const abroad =
  'BL巴黎 DJ东京 DB大阪 FLKF法兰克福 JLP吉隆坡 LD伦敦 LSJ洛杉矶 MG曼谷 MEB墨尔本 NY纽约 SE首尔 XN悉尼 XJP新加坡 WGH温哥华';

interface City {
  name: string;
  initials: string;
}

const read = (list: string): City[] =>
  list.split(' ').map((entry) => {
    // The greedy letters take the whole prefix, so "HHHT呼和浩特" splits into "HHHT" and "呼和浩特".
    // Entries are parted by single spaces and need capitals directly followed by a name, because
    // half reads the first initial of each one.
    const [, initials = '', name = ''] = /^([A-Z]+)(.+)$/.exec(entry) ?? [];
    return { name, initials };
  });

/** By first letter, as the picker lists them. */
function half(list: string, hot: string[]) {
  const cities = read(list);
  // Letters come from the entries themselves, so the picker gets no column without cities.
  const letters = [...new Set(cities.map(({ initials }) => initials[0]!))].sort();
  return {
    hotLeave: hot.map((city_name) => ({ city_name })),
    item: {
      column: letters,
      item: letters.map((header) => ({
        header,
        children: cities
          .filter(({ initials }) => initials.startsWith(header))
          .map(({ name }) => ({ city_name: name, area_name: name })),
      })),
    },
  };
}

/**
 * The hot cities are written by hand and not checked against the lists, so a renamed city has to
 * be changed in both places.
 */
export const cityList = () => ({
  gn: half(domestic, ['北京', '上海', '杭州', '广州', '成都', '深圳', '西安', '武汉']),
  gw: half(abroad, ['东京', '首尔', '曼谷', '新加坡']),
});

/** By name or by initials. */
export const findCities = (text: string) =>
  [...read(domestic), ...read(abroad)].filter(
    ({ name, initials }) => name.includes(text) || initials.startsWith(text.toUpperCase()),
  );
