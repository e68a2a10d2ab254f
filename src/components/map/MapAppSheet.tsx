import { ChoiceSheet } from '../filters/ChoiceSheet';
import type { MapApp } from './mapLinks';
import { turn2MapApp } from './turn2MapApp';

const apps: { app: MapApp; name: string }[] = [
  { app: 'gaode', name: '高德地图' },
  { app: 'baidu', name: '百度地图' },
  { app: 'qq', name: '腾讯地图' },
];

export type Destination = { name: string; lat: number; lon: number };

type Props = { place: Destination; visible: boolean; onClose: () => void };

/** Hands a place to one of the phone's map apps. */
export function MapAppSheet({ place, visible, onClose }: Props) {
  return (
    <ChoiceSheet
      title="选择地图"
      visible={visible}
      options={apps}
      nameOf={({ name }) => name}
      isChosen={() => false}
      onPick={({ app }) => {
        onClose();
        void turn2MapApp(place.lon, place.lat, app, place.name);
      }}
      onClose={onClose}
    />
  );
}
