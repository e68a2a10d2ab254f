import { render, screen } from '@testing-library/react-native';
import { FlatList, Text, type ViewToken } from 'react-native';

import { List } from './List';

test('a list whose rows do not fill the window asks for more', () => {
  const ask = jest.fn();
  render(<List data={['a', 'b', 'c']} renderItem={({ item }) => <Text>{item}</Text>} onEndReached={ask} />);
  const see = (...rows: number[]) => {
    const viewableItems = rows.map((index): ViewToken => ({ index, isViewable: true, item: '', key: '' }));
    screen.UNSAFE_getByType(FlatList).props.onViewableItemsChanged!({ viewableItems, changed: [] });
  };
  see(0, 1);
  expect(ask).not.toHaveBeenCalled();
  see(0, 1, 2);
  expect(ask).toHaveBeenCalledTimes(1);
});
