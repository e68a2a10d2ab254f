/*
 * Describes three regions without the abroad flag, so their booking terms show the passport
 * section with its title but no lines. Some words here steer the code. The tag 无购物 takes the
 * shopping stop out of the last day, the category 自由行 rules out coins, and the first tag is shown
 * as the discount on the main host's rows. Change such words only together with the code that
 * compares them.
 */
import type { Region } from './region';

/**
 * Stands first in the regions list, so its places are numbered 101 to 104 and its provinces 151 to
 * 153, and its cities are grouped by province in the menu. A new place belongs at the end: put
 * before 黄山, it would take the number 104 and push 黄山 to 105.
 */
export const nearby: Region = {
  name: '周边游',
  supplier: '江南慢游旅行社',
  code: 'JN',
  places: {
    杭州: {
      province: '浙江',
      scene: 'lake',
      sights: [
        ['西湖', '清晨六点坐手摇船，湖上只有我们。'],
        ['龙井村', '在茶农家里炒一锅茶，带走自己的那一包。'],
      ],
      food: '龙井虾仁与片儿川',
      stay: '西湖边云舍酒店',
    },
    乌镇: {
      province: '浙江',
      scene: 'town',
      sights: [
        ['西栅', '等游客散去，灯亮起来的水乡才是自己的。'],
        ['蓝印花布工坊', '孩子可以染一块手帕。'],
      ],
      food: '白水鱼与定胜糕',
      stay: '西栅水边民宿',
    },
    上海: {
      province: '上海',
      scene: 'city',
      sights: [
        ['外滩夜游', '坐船看两岸灯光，约 50 分钟。'],
        ['武康路', '梧桐树下慢慢走，向导讲老房子的故事。'],
      ],
      food: '生煎与葱油拌面',
      stay: '外滩江景酒店',
    },
    黄山: {
      province: '安徽',
      scene: 'mountain',
      sights: [
        ['光明顶', '住山上一晚，不用赶早就能看日出。'],
        ['宏村', '月沼边写生的学生比游客还多。'],
      ],
      food: '臭鳜鱼与毛豆腐',
      stay: '黄山北海宾馆',
    },
  },
  trips: [
    {
      name: '杭州 3 天 2 晚',
      caption: '西湖边住两晚',
      category: '自由行',
      route: ['杭州'],
      days: 3,
      price: 1280,
      tags: ['湖边酒店', '高铁票'],
      themes: ['古城', '美食'],
    },
    {
      name: '乌镇水乡 2 日',
      caption: '夜宿西栅，等灯亮起来',
      category: '跟团游',
      route: ['乌镇'],
      days: 2,
      price: 680,
      tags: ['夜宿景区', '无购物'],
      themes: ['古城'],
    },
    {
      name: '上海亲子乐园 3 日',
      caption: '两天乐园门票，接送机',
      category: '亲子游',
      route: ['上海'],
      days: 3,
      price: 2080,
      tags: ['快速通道', '亲子房'],
      themes: ['亲子'],
    },
    {
      name: '黄山·宏村 4 日',
      caption: '山上住一晚，看云海日出',
      category: '跟团游',
      route: ['黄山'],
      days: 4,
      price: 1760,
      tags: ['山顶住宿', '16 人团'],
      themes: ['摄影', '温泉'],
    },
  ],
};

/**
 * The variant of the first trip gives what comes on top, not totals: 5 days and 1 make the 6 in
 * its name, and 2380 and 520 make 2900. The wish for a number of days reads only the trip's own 5,
 * so "6天" does not find it.
 */
export const south: Region = {
  name: '海南广西',
  supplier: '椰风海岸假期',
  code: 'HN',
  places: {
    三亚: {
      province: '海南',
      scene: 'sea',
      sights: [
        ['亚龙湾', '把半天留给沙滩，酒店有免费的儿童泳池。'],
        ['蜈支洲岛', '浮潜约 40 分钟，教练一对一。'],
      ],
      food: '椰子鸡与海鲜大排档',
      stay: '亚龙湾海景度假酒店',
    },
    桂林: {
      province: '广西',
      scene: 'lake',
      sights: [
        ['漓江竹筏', '从杨堤到九马画山，二十元背面的风景就在这里。'],
        ['龙脊梯田', '住在山顶的瑶寨，早上云从脚下升起来。'],
      ],
      food: '桂林米粉与啤酒鱼',
      stay: '阳朔遇龙河畔客栈',
    },
  },
  trips: [
    {
      name: '三亚 5 天 4 晚',
      caption: '一线海景房，蜈支洲岛浮潜',
      category: '自由行',
      route: ['三亚'],
      days: 5,
      price: 2380,
      tags: ['海景阳台', '免费接机'],
      themes: ['海岛'],
      variants: [['加住一晚 6 日', 1, 520]],
    },
    {
      name: '三亚亲子海洋 6 日',
      caption: '水族馆过一夜，教练带孩子浮潜',
      category: '亲子游',
      route: ['三亚'],
      days: 6,
      price: 3680,
      tags: ['亲子房', '儿童餐'],
      themes: ['海岛', '亲子'],
    },
    {
      name: '桂林·阳朔 5 日',
      caption: '漓江竹筏，遇龙河边住三晚',
      category: '跟团游',
      route: ['桂林'],
      days: 5,
      price: 1980,
      tags: ['无购物', '河畔客栈'],
      themes: ['摄影'],
    },
  ],
};

/**
 * With one place, the menu shows the same single tile under both hot and city. 澳门 is in the trip's
 * name but not in its route, so only the keyword leads there.
 */
export const harbours: Region = {
  name: '港澳台',
  supplier: '紫荆假期',
  code: 'GA',
  places: {
    香港: {
      province: '香港',
      scene: 'city',
      sights: [
        ['太平山顶', '坐缆车上山，蓝色时刻只有二十分钟。'],
        ['长洲岛', '渡轮四十分钟，换一个没有高楼的下午。'],
      ],
      food: '车仔面与丝袜奶茶',
      stay: '尖沙咀海景酒店',
    },
  },
  trips: [
    {
      name: '香港·澳门 4 日',
      caption: '太平山夜景，坐船去长洲',
      category: '自由行',
      route: ['香港'],
      days: 4,
      price: 2260,
      tags: ['船票', '市中心酒店'],
      themes: ['美食', '亲子'],
    },
  ],
};
