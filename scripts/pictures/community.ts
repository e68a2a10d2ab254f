import { rect } from '../../operator/pictures/shapes';
import { group, ink, paint, type Pictures } from './art';
import { mark } from './brand';

export const community: Pictures = {
  'imgs/community/helper.png': {
    width: 40,
    height: 40,
    body: rect(0, 0, 40, 40, paint('orange')) + group(20, 21, 0.25, mark(ink.white, ink.orange)),
  },
};
