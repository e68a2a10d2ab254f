import { configure } from 'mobx';

import { Emitter } from './events/Emitter';
import { Stack } from './navigation/Stack';
import { Alerts } from './overlay/Alerts';
import { HUD } from './overlay/HUD';
import { LoadingStore } from './overlay/LoadingStore';
import { OverlayStore } from './overlay/OverlayStore';
import { createApi, type Api } from './request/api';
import { createRequest } from './request/client';
import { Interactions } from './request/Interactions';
import { AppStore } from './session/AppStore';
import { PurchaseNotes } from './session/PurchaseNotes';
import { Session } from './session/Session';
import type { DeviceStore } from './storage/deviceStore';
import { RecordStore } from './storage/RecordStore';
import { StorageUtil } from './storage/StorageUtil';

/** All that lives as long as the app. Screens are handed the few of these that they need. */
export type Services = {
  events: Emitter;
  stack: Stack;
  HUD: HUD;
  loading: LoadingStore;
  alerts: Alerts;
  overlays: OverlayStore;
  interactions: Interactions;
  api: Api;
  appStore: AppStore;
  session: Session;
  purchases: PurchaseNotes;
  records: RecordStore;
  storage: StorageUtil;
  /** Whether a route id has a screen; links may name anything. */
  hasScreen: (id: string) => boolean;
};

type World = { hasScreen?: (id: string) => boolean; device: DeviceStore; fetch?: typeof fetch; now?: () => number };

export function createServices({ device, hasScreen = () => false, fetch = globalThis.fetch, now = Date.now }: World): Services {
  // Models change their own fields after an await as plainly as before it; React batches the drawing.
  configure({ enforceActions: 'never' });

  const events = new Emitter();
  const stack = new Stack();
  const interactions = new Interactions();
  const storage = new StorageUtil(device);
  const records = new RecordStore(device, now);

  const request = createRequest({
    fetch: (...args) => fetch(...args),
    now,
    idle: () => interactions.idle(),
    onExpired: (token) => session.expire(token),
    onNetworkError: () => {
      appStore.netErrorVisible = true;
    },
  });
  const ask: typeof request = async (spec) => {
    const outcome = await request(spec);
    if (outcome.kind === 'reply') appStore.catchUp();
    return outcome;
  };
  const api = createApi(ask, () => appStore);
  const appStore: AppStore = new AppStore({
    api,
    events,
    storage,
    onMemberChange: () => session.forgetMemberData(),
    onOtherMember: () => stack.beginAnew(),
  });
  const session = new Session({ appStore, events, records, storage });

  return {
    events,
    stack,
    HUD: new HUD(),
    loading: new LoadingStore(),
    alerts: new Alerts(),
    overlays: new OverlayStore(),
    interactions,
    api,
    appStore,
    session,
    purchases: new PurchaseNotes(records, now),
    records,
    storage,
    hasScreen,
  };
}
