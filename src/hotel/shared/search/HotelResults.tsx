import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { Outdated } from '../../../components/lists/Outdated';
import { PagedList } from '../../../components/lists/PagedList';
import { TurningSides } from '../../../components/map/TurningSides';
import { NoHotels } from './NoHotels';
import type { HotelItem } from './hotelItem';
import type { HotelSearch } from './HotelSearch';
import { HotelsOnMap } from './HotelsOnMap';

type Props<Row> = {
  search: Pick<HotelSearch<Row, object>, 'pager' | 'isMap' | 'clear'>;
  renderRow: (hotel: Row) => ReactElement;
};

function Rows<Row>({ search, renderRow }: Props<Row>) {
  return <PagedList pager={search.pager} empty={<NoHotels onClear={search.clear} />} renderRow={renderRow} />;
}

/** The hotels that a search has found. */
export const HotelResults = observer(Rows) as typeof Rows;

/** The same, with the map on their back. */
export const MappedResults = observer(function MappedResults({
  onHotel,
  most,
  ...props
}: Props<HotelItem> & { onHotel: (hotel: HotelItem) => void; most?: number }) {
  const { pager, isMap } = props.search;
  const list = <HotelResults {...props} />;
  // Without hotels there is nothing to see on the map; the list tells why.
  return (
    <TurningSides
      isTurned={isMap}
      front={list}
      back={
        pager.rows.length ? (
          <Outdated isOutdated={pager.isOutdated} style={styles.side}>
            <HotelsOnMap hotels={pager.rows} most={most} onHotel={onHotel} />
          </Outdated>
        ) : (
          list
        )
      }
    />
  );
});

const styles = StyleSheet.create({ side: { flex: 1 } });
