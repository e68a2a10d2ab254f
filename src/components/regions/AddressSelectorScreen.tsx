/*
 * Opens the address selector as a page built from route parameters. The model splits those
 * parameters: the callback stays with finish, and the rest passes as a preset into the selector's
 * props. A completed choice runs finish, which tells the caller and then leaves the page.
 */
import { StyleSheet, View } from 'react-native';

import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { NavBar } from '../bars/NavBar';
import { color } from '../kit/theme';
import { AddressSelector } from './AddressSelector';
import type { Region, Regions } from './regionLevels';

/** The selector as a page of its own, which closes with the choice. */
export const AddressSelectorScreen = defineScreen({
  params: {
    onAddressSelected: param.callback<(regions: Regions) => void>(),
    province: param.record<Region>(),
    city: param.record<Region>(),
    area: param.record<Region>(),
    town: param.record<Region>(),
    maxLevel: param.number(),
  },
  model: ({ navigator }, { onAddressSelected, ...preset }) => ({
    preset,
    finish(regions: Regions) {
      // The callback is optional; without one the page still closes.
      onAddressSelected?.(regions);
      navigator.pop();
    },
  }),
  view: ({ model }) => (
    <View style={styles.page}>
      <NavBar title="选择地区" />
      <AddressSelector {...model.preset} onAddressSelected={model.finish} />
    </View>
  ),
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.card } });
