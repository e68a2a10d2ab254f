import { createOperator } from '../../operator/createOperator';
import { openings } from '../../test/openings';
import { openPage, pageIds, stopTimers } from '../../test/openPage';
import { createTestApp } from '../../test/testApp';

const operator = createOperator();
const usual: Record<string, object> = openings(createTestApp({ operator }));

beforeEach(stopTimers);

/** Members' pages ask a visitor to log in. */
test.each(pageIds)('%s opens for a visitor', async (id) => {
  const { stack } = await openPage(operator, id, usual[id] ?? {}, false);
  expect([id, 'login']).toContain(stack.top.id);
});
