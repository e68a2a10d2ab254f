import { useState, type ReactNode } from 'react';

import { RoomCard } from '../../hotel/shared/detail/RoomCard';
import { SoldOutNote } from '../../hotel/shared/detail/SoldOutNote';

type Props<Room> = {
  rooms: readonly Room[];
  about: (room: Room) => { picture: string; name: string; desc: string; price: ReactNode };
  /** `PlanRow`s. */
  plans: (room: Room) => ReactNode;
};

/** Kinds of rooms. One at a time shows its plans, the first to begin with. */
export function RoomAccordion<Room>({ rooms, about, plans }: Props<Room>) {
  const [current, setCurrent] = useState(0);
  if (rooms.length === 0) return <SoldOutNote />;
  return rooms.map((room, index) => (
    <RoomCard key={index} {...about(room)} isOpen={index === current} onToggle={() => setCurrent(index === current ? -1 : index)}>
      {plans(room)}
    </RoomCard>
  ));
}
