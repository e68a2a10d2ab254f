import { StyleSheet, View } from 'react-native';

import { color } from '../../components/kit/theme';
import { PlaceContext } from '../../core/screen/contexts';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { VersionDialog } from '../later';
import { BundleUpdateDialog } from '../update/BundleUpdateDialog';
import { MainPageModel } from './MainPageModel';
import { TabBar } from './TabBar';
import { TabScreen } from './TabScreen';
import { tabs } from './tabs';

export const MainPage = defineScreen({
  params: { personalCenterNum: param.number() },
  model: (context, params, services) => new MainPageModel(context, params, services),
  view: ({ model }) => {
    const { version, update } = model;
    const { opened, selectedTab } = model.tabs;
    return (
      <View style={styles.page}>
        <View style={styles.screens}>
          {tabs
            .filter(({ mainTab }) => opened.includes(mainTab))
            .map((tab) => (
              <TabScreen key={tab.mainTab} tab={tab} selected={tab.mainTab === selectedTab} shell={model} />
            ))}
        </View>
        <TabBar model={model.tabs} />
        <PlaceContext value={model.everywhere}>
          {version.info ? <VersionDialog model={version} info={version.info} /> : null}
          <BundleUpdateDialog model={update} />
        </PlaceContext>
      </View>
    );
  },
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.card },
  screens: { flex: 1, overflow: 'hidden' },
});
