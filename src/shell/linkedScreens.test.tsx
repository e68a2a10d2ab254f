import { createOperator } from '../../operator/createOperator';
import { openPage, pageIds, stopTimers } from '../../test/openPage';

const operator = createOperator();

/** Every parameter that a screen may ask for, with a text that means nothing to it. */
const nonsense: Record<string, unknown> = new Proxy(
  {},
  {
    get: () => '../%E0&<b>',
    getOwnPropertyDescriptor: () => ({ configurable: true, enumerable: true, value: '../%E0&<b>' }),
  },
);

beforeEach(stopTimers);

/** As links may open them. */
describe.each([
  ['with nothing', {}],
  ['with nonsense', nonsense],
])('%s', (_, params) => {
  test.each(pageIds)('%s opens', async (id) => void (await openPage(operator, id, params, true)));
});
