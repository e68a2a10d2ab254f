import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { Page } from '../../components/bars/Page';
import { Icon } from '../../components/base/Icon';
import { Card } from '../../components/cards/Card';
import { PersonRow } from '../../components/cards/PersonRow';
import { FailedPart } from '../../components/states/FailedPart';
import { defineScreen } from '../../core/screen/defineScreen';
import type { Channel } from './channels';
import { MessageCentreModel } from './MessageCentreModel';

export const MessageCentreScreen = defineScreen({
  model: (context) => new MessageCentreModel(context),
  view: ({ model }) => (
    <Page title="Vesk消息">
      <Scroll>
        <FailedPart part={model.digest} name="最新消息" />
        {model.channels.map((channel) => (
          <Card key={channel.title} flush>
            <PersonRow
              name={channel.title}
              avatar={<Mark channel={channel} />}
              badge={model.countOf(channel)}
              notes={[model.textOf(channel)]}
              end={<Icon name="chevron-right" size={16} tone="mark" />}
              onPress={() => model.open(channel)}
            />
          </Card>
        ))}
      </Scroll>
    </Page>
  ),
});

function Mark({ channel }: { channel: Channel }) {
  return (
    <LinearGradient colors={channel.colors} start={[0, 0]} end={[1, 1]} style={styles.mark}>
      <Icon name={channel.icon} size={24} tone="white" />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  mark: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
