import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../../components/base/Scroll';
import { NavBar } from '../../../components/bars/NavBar';
import { PageFoot } from '../../../components/bars/PageFoot';
import { AppText } from '../../../components/base/AppText';
import { Icon } from '../../../components/base/Icon';
import { Picture } from '../../../components/base/Picture';
import { PrimaryButton } from '../../../components/base/PrimaryButton';
import { Touch } from '../../../components/base/Touch';
import { ServerHtml } from '../../../components/html/ServerHtml';
import { fill } from '../../../components/kit/fill';
import { pictures } from '../../../components/kit/pictures';
import { color, corner, room } from '../../../components/kit/theme';
import { ShareSheet, weChatTargets } from '../../../components/share/ShareSheet';
import { LoadFrame } from '../../../components/states/LoadFrame';
import { defineScreen } from '../../../core/screen/defineScreen';
import { param } from '../../../core/screen/params';
import { Article } from '../../shared/Article';
import { MessageDetailModel, type MessageDetail } from './MessageDetailModel';

export const MessageDetailScreen = defineScreen({
  params: { id: param.text() },
  model: (context, { id }) => new MessageDetailModel(context, id),
  view: ({ model }) => (
    <>
      <LoadFrame
        loader={model.detail}
        bar={
          <NavBar
            title="Vesk消息"
            rightElment={
              <Touch accessibilityLabel="分享" hitSlop={8} style={styles.share} onPress={model.askWhere}>
                <Icon name="share-2" />
              </Touch>
            }
          />
        }
      >
        {(detail) => (
          <>
            {detail.offersUpdate ? <UpdateNotice detail={detail} onUpdate={model.update} /> : <Article {...detail} />}
            {detail.product ? (
              <PageFoot>
                <PrimaryButton title="立即购买" onPress={() => model.buy(detail)} />
              </PageFoot>
            ) : null}
          </>
        )}
      </LoadFrame>
      <ShareSheet visible={model.isSharing} onClose={model.closeSheet} targets={weChatTargets(model.share)} />
    </>
  ),
});

/** What is new in a version, and the way to it. */
function UpdateNotice({ detail, onUpdate }: { detail: MessageDetail; onUpdate: () => void }) {
  return (
    <View style={styles.notice}>
      <Picture source={pictures.versionBg} style={fill} />
      <View style={styles.card}>
        <AppText size="title" style={styles.title}>
          {detail.title}
        </AppText>
        <Scroll flush>
          <ServerHtml html={detail.html} scripts />
          <PrimaryButton title="更新" style={styles.update} onPress={onUpdate} />
        </Scroll>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  share: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  notice: { flex: 1, justifyContent: 'center', padding: room.l },
  card: { maxHeight: '88%', padding: room.xl, borderRadius: corner.card, backgroundColor: color.card },
  title: { marginBottom: room.l, textAlign: 'center' },
  update: { marginTop: room.xl, alignSelf: 'center', minWidth: 160 },
});
