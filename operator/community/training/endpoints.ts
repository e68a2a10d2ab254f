import {
  ClickLike,
  Download,
  MaterislIndex,
  MaterislIndexLogin,
  TrainingCourseNewUrl,
  TrainingDetailUrl,
  TrainingUniversity,
} from '../../../src/core/api/mainRootPaths';
import { at } from '../../kernel/addresses';
import type { Call } from '../../kernel/call';
import { ok, Refusal } from '../../kernel/replies';
import type { State } from '../../kernel/state';
import type { Operator } from '../../operator';
import { classes, training, type Lesson } from './articles';
import { materials, subTypes } from './Material';

/** A picture of the lesson, with the name of its class. */
const cover = ({ picture, classId }: Lesson, size: string) =>
  `/pictures/banner/${picture}.svg?text=${encodeURIComponent(classes.find(({ id }) => id === classId)!.name)}&size=${size}`;

const row = (lesson: Lesson, state: State) => ({
  aid: lesson.id,
  coverImg: cover(lesson, '444x336'),
  title: lesson.title,
  createTime: state.clock.day(-lesson.daysAgo),
});

/** The end of an address: `…/10/2` asks for the second ten. */
function page<T>(rows: T[], call: Call) {
  const [size = 10, number = 1] = call.segments.slice(-2).map(Number);
  return { list: call.page(rows, size, number), totalPage: Math.ceil(rows.length / size) };
}

function circlePage(call: Call, state: State) {
  const all = state.get(materials);
  const { list, totalPage } = page(all.of(Number(call.segments[0])), call);
  return ok({
    data: {
      subTypeList: subTypes,
      articleList: {
        totalPage,
        list: list.map((one) => ({
          aid: one.id,
          pic: `/pictures/avatar/${encodeURIComponent(one.author)}.svg`,
          nickName: one.author,
          createTime: state.clock.format(state.clock.now() - one.hoursAgo * 3_600_000).slice(5, 16),
          title: one.text,
          coverImg: one.picture,
          coverImgWidth: 690,
          coverImgHeight: 460,
          clickLike: all.isLiked(one, call.member) ? 1 : 0,
          clickLikeNum: one.likes,
          downloadNum: one.downloads,
        })),
      },
    },
  });
}

export function trainingEndpoints(op: Operator): void {
  op.on('GET', at.mainRoot + TrainingCourseNewUrl, (call, state) => {
    const { list, totalPage } = page(training, call);
    return ok({
      data: {
        banners: {
          url: '/pictures/banner/laptop-1.svg?text=培训大学|每天十分钟，越分享越轻松&size=750x210',
          aid: training[0]!.id,
        },
        subList: [
          { aid: training[4]!.id, type: 0, iconUrl: '/pictures/banner/phone-2.svg?text=热门&size=222x110' },
          { aid: 0, type: 1, iconUrl: '/pictures/banner/perfume-3.svg?text=大咖&size=222x110' },
          { aid: 0, type: 2, iconUrl: '/pictures/banner/bag-4.svg?text=指南&size=222x110' },
        ],
        articleList: { list: list.map((lesson) => row(lesson, state)), totalPage },
      },
    });
  });

  op.on('GET', at.mainRoot + TrainingUniversity, (call, state) => {
    const { list } = page(
      training.filter(({ classId }) => String(classId) === call.segments[0]),
      call,
    );
    return ok({ data: { list: list.map((lesson) => row(lesson, state)) } });
  });

  op.on('GET', at.mainRoot + TrainingDetailUrl, (call, state) => {
    const lesson = training.find(({ id }) => String(id) === call.segments[0]);
    if (!lesson) throw new Refusal('文章不存在或已删除');
    const text = lesson.text.map((words) => (words.startsWith('#') ? `<h3>${words.slice(1)}</h3>` : `<p>${words}</p>`)).join('');
    const picture = `<img src="${cover(lesson, '750x420')}">`;
    return ok({ data: { title: lesson.title, createTime: state.clock.day(-lesson.daysAgo), content: picture + text } });
  });

  op.on('GET', at.mainRoot + MaterislIndex, circlePage);
  op.onMember('GET', at.mainRoot + MaterislIndexLogin, circlePage);
  op.onMember('POST', at.mainRoot + ClickLike, (call, state) => {
    const all = state.get(materials);
    return ok({ msg: all.toggleLike(all.find(call.text('aid')), call.member) ? '点赞成功' : '已取消点赞' });
  });
  op.on('POST', at.mainRoot + Download, (call, state) => {
    state.get(materials).find(call.text('aid')).downloads += 1;
    return ok();
  });
}
