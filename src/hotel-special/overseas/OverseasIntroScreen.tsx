import { StyleSheet } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { Card } from '../../components/cards/Card';
import { ServerHtml } from '../../components/html/ServerHtml';
import { room } from '../../components/kit/theme';
import { UnderlineScrollTabBar } from '../../components/tabs/tabBars';
import { TabView } from '../../components/tabs/TabView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asRecords, asText } from '../../core/util/read';

const tabs = ['酒店介绍', '设施/服务'];
const tabNames = tabs.map((name) => ({ name }));

const readFacilities = (value: unknown) =>
  asRecords(value).map(({ NameChn, FacDesc }) => ({ name: asText(NameChn), note: asText(FacDesc) }));

/** What a hotel abroad says about itself, as its page has handed it over. */
export const OverseasIntroScreen = defineScreen({
  params: {
    introEditor: param.text(),
    facility: readFacilities,
    hotelPlicy: param.text(),
    arrivalTime: param.text(),
    departureTime: param.text(),
    renovationDate: param.text(),
  },
  model: (_context, params) => params,
  view: ({ model: { introEditor, facility, hotelPlicy, arrivalTime, departureTime, renovationDate } }) => {
    const times = [
      ['入住时间', arrivalTime],
      ['离店时间', departureTime],
      ['装修时间', renovationDate],
    ].filter(([, text]) => text);
    const intro = (
      <>
        <Card>
          <AppText size="body">{introEditor}</AppText>
        </Card>
        {times.length || hotelPlicy ? (
          <Card title="酒店政策">
            {times.map(([label, text]) => (
              <AppText key={label} size="note" tone="soft">{`${label}：${text}`}</AppText>
            ))}
            {hotelPlicy ? <ServerHtml html={hotelPlicy} /> : null}
          </Card>
        ) : null}
      </>
    );
    const facilities = (
      <Card style={styles.facilities}>
        {facility.map(({ name, note }) => (
          <AppText key={name} size="body" style={styles.facility}>
            {name}
            {note ? <AppText size="note" tone="danger">{` (${note})`}</AppText> : null}
          </AppText>
        ))}
      </Card>
    );
    return (
      <Page title="酒店介绍、设施、政策">
        <TabView
          tabs={tabs}
          renderBar={(bar) => <UnderlineScrollTabBar {...bar} tabNames={tabNames} tabNamesNum={tabs.length} />}
          renderPage={(index) => <Scroll>{index === 0 ? intro : facilities}</Scroll>}
        />
      </Page>
    );
  },
});

const styles = StyleSheet.create({
  facilities: { flexDirection: 'row', flexWrap: 'wrap', rowGap: room.m },
  facility: { width: '50%', paddingRight: room.s },
});
