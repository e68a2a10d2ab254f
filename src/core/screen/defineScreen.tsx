// A screen whose code was edited begins anew, with a new model.
// @refresh reset
import { observer } from 'mobx-react-lite';
import type { ComponentType, ReactNode } from 'react';

import type { NoParams } from '../navigation/routeParams';
import type { Services } from '../services';
import { readParams, type ParamSchema, type ParamValues } from './params';
import type { ScreenContext } from './screenContext';
import { useModel } from './useModel';

export type ScreenProps = { params: object };
/** `reads` is there for the types alone: the names of the parameters that the screen reads. */
export type ScreenComponent<Names extends string = string> = ComponentType<ScreenProps> & { reads?: Names };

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
export function defineScreen<Model extends object, Schema extends ParamSchema = NoParams>({
  params,
  model = () => ({}) as Model,
  view,
}: Definition<Schema, Model>): ScreenComponent<keyof Schema & string> {
  const View = observer(view);

  return function Screen(props: ScreenProps) {
    const given = () => readParams(params ?? ({} as Schema), props.params);
    return <View model={useModel((context, services) => model(context, given(), services))} />;
  };
}
