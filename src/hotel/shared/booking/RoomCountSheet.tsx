/*
 * Offers the room counts from 1 to `most` and marks the current one; visibility and both callbacks
 * go through to `ChoiceSheet` unchanged.
 */
import { ChoiceSheet } from '../../../components/filters/ChoiceSheet';

type Props = { visible: boolean; count: number; most?: number; onPick: (count: number) => void; onClose: () => void };

/** How many rooms a booking is for. */
export const RoomCountSheet = ({ count, most = 10, ...sheet }: Props) => (
  <ChoiceSheet
    title="房间数"
    options={Array.from({ length: most }, (_, index) => index + 1)}
    nameOf={(rooms) => `${rooms}间`}
    isChosen={(rooms) => rooms === count}
    {...sheet}
  />
);
