import { useEffect, useState } from 'react';

import type { Services } from '../services';
import { useNavigator, useServices } from './contexts';
import { createScreenContext, type ScreenContext } from './screenContext';

/**
 * The model of a view, made when the view opens. Its `start` runs after the first drawing, or `load` where it has no
 * `start`; what it began ends when the view closes. For another tab or record give the view another `key`.
 */
export function useModel<Model extends object>(create: (context: ScreenContext, services: Services) => Model): Model {
  const services = useServices();
  const navigator = useNavigator();
  const [{ life, model }] = useState(() => {
    const context = createScreenContext(services, navigator);
    return { life: context.life, model: create(context, services) };
  });
  useEffect(() => {
    const { start, load } = model as { start?: unknown; load?: unknown };
    const begin = start ?? load;
    if (typeof begin === 'function') begin.call(model);
    return () => life.end();
  }, [life, model]);
  return model;
}
