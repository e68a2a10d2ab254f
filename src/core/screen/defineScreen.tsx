// A screen whose code was edited begins anew, with a new model.
// @refresh reset
import { observer } from 'mobx-react-lite';
import type { ComponentType, ReactNode } from 'react';

import type { Services } from '../services';
import { readParams, type ParamSchema, type ParamValues } from './params';
import type { ScreenContext } from './screenContext';
import { useModel } from './useModel';

export type ScreenProps = { params: object };
export type ScreenComponent = ComponentType<ScreenProps>;

type Definition<Schema extends ParamSchema, Model> = {
  params?: Schema;
  /** A page that only shows has none. The services as a whole are for the tab shell, which frames other screens. */
  model?: (context: ScreenContext, params: ParamValues<Schema>, services: Services) => Model;
  view: (props: { model: Model }) => ReactNode;
};

/**
 * Puts a model and its view together as a screen. The model is made when the screen opens; its
 * `start`, or `load`, runs after the first drawing; its `life` ends when the screen closes.
 */
export function defineScreen<Schema extends ParamSchema, Model extends object>({
  params,
  model = () => ({}) as Model,
  view,
}: Definition<Schema, Model>): ScreenComponent {
  const View = observer(view);

  return function Screen(props: ScreenProps) {
    const given = () => readParams(params ?? ({} as Schema), props.params);
    return <View model={useModel((context, services) => model(context, given(), services))} />;
  };
}
