import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Tag, Tags } from '../../components/base/Tag';
import { Card } from '../../components/cards/Card';
import { width } from '../../components/kit/sizes';
import { room } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { NoDataView } from '../../components/states/NoDataView';
import { BaseUrl } from '../../core/api/hosts';
import { ExpertListUrl } from '../../core/api/mainPaths';
import { useNavigator } from '../../core/screen/contexts';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { param } from '../../core/screen/params';
import { asWebAddress } from '../../core/util/read';
import { readExperts, type ExpertItem } from './expertList';

const title = 'Mirel达人';

/** The experts of whatever list a link names. */
export const LinkedExpertsScreen = defineScreen({
  params: { url: param.text() },
  model: (context, { url }) => {
    const address = asWebAddress(url);
    const experts = new Loader(context, { ask: (api) => api.get(address ?? ''), read: readExperts });
    if (!address) experts.set([]);
    return { experts, start: () => void (address && experts.load()) };
  },
  view: ({ model }) => (
    <LoadFrame loader={model.experts} title={title}>
      {(experts) => <Experts experts={experts} />}
    </LoadFrame>
  ),
});

export const ExpertsScreen = defineScreen({
  model: (context) => new Loader(context, { ask: (api) => api.get(BaseUrl + ExpertListUrl), read: readExperts }),
  view: ({ model }) => (
    <LoadFrame loader={model} title={title}>
      {(experts) => <Experts experts={experts} head=" 达人带你去旅行" />}
    </LoadFrame>
  ),
});

function Experts({ experts, head }: { experts: ExpertItem[]; head?: string }) {
  const navigator = useNavigator();
  if (experts.length === 0) return <NoDataView />;
  return (
    <Scroll contentContainerStyle={styles.list}>
      {head ? (
        <AppText size="title" style={styles.head}>
          {head}
        </AppText>
      ) : null}
      {experts.map((expert) => (
        <Card
          key={expert.id}
          flush
          bare
          style={head ? styles.half : styles.third}
          onPress={() => navigator.push('daRenDetail', { id: expert.id })}
        >
          <Picture source={expert.picture} style={styles.picture} />
          <View style={styles.words}>
            <AppText size="body" bold numberOfLines={1}>
              {expert.name}
            </AppText>
            <AppText size="note" tone="accentText" numberOfLines={1}>
              {expert.about}
            </AppText>
            {expert.tags.length > 0 ? (
              <Tags>
                {expert.tags.map((tag, index) => (
                  <Tag key={index} look="grey">
                    {tag}
                  </Tag>
                ))}
              </Tags>
            ) : null}
          </View>
        </Card>
      ))}
    </Scroll>
  );
}

const columnWidth = (columns: number) => Math.floor((width - room.m * 2 - room.s * (columns - 1)) / columns);

const styles = StyleSheet.create({
  list: { padding: room.m, flexDirection: 'row', flexWrap: 'wrap', gap: room.s },
  head: { width: '100%', marginBottom: room.xs },
  half: { width: columnWidth(2) },
  third: { width: columnWidth(3) },
  picture: { width: '100%', aspectRatio: 1.2 },
  words: { padding: room.m, gap: room.xs },
});
