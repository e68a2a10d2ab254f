/*
 * Draws a list with as many plain rows as the address asks for, so that mounted rows and memory
 * can be compared between lengths. The measuring script finds the list and its rows by their test
 * ids, which therefore have to stay as they are.
 */
import '@expo/metro-runtime';
import { AppRegistry, View } from 'react-native';

import { AppText } from '../../../src/components/base/AppText';
import { List } from '../../../src/components/base/List';

type Row = { id: number; title: string; price: number };

/**
 * With ?rows=100 this is 100; without the parameter, Number(null) gives 0 and the list is empty.
 */
const count = Number(new URLSearchParams(window.location.search).get('rows'));
const rows: Row[] = Array.from({ length: count }, (_, id) => ({ id, title: `Row ${id}`, price: id * 100 }));

function RowsPage() {
  return (
    <View style={{ flex: 1 }}>
      <List<Row>
        testID="list"
        data={rows}
        keyExtractor={(row) => String(row.id)}
        renderItem={({ item }) => (
          <View testID="row" style={{ height: 80 }}>
            <AppText>{item.title}</AppText>
            <AppText>{item.price}</AppText>
          </View>
        )}
      />
    </View>
  );
}

AppRegistry.registerComponent('rows', () => RowsPage);
AppRegistry.runApplication('rows', { rootTag: document.getElementById('root') });
